import { inject, Injectable, signal } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import type { ApiEducationCategory } from '#api/core/models/references';
import type { ApiNamed } from '#api/core/models/shared';
import { BaseJobApiService } from '#domain/master-data/base-job-api-service';
import { ReferenceService } from '#domain/master-data/reference-service';

export interface Lists {
  readonly languages: readonly ApiNamed[];
  readonly educations: readonly ApiNamed[];
  readonly educationFields: readonly ApiEducationCategory[];
  readonly software: readonly ApiNamed[];
  readonly programmingLanguages: readonly ApiNamed[];
}

/** What customers choose requirements from. One list that fails takes nothing from the others. */
@Injectable()
export class RequirementLists {
  private readonly references = inject(ReferenceService);
  private readonly jobs = inject(BaseJobApiService);

  readonly lists = signal<Partial<Lists>>({});
  readonly loading = signal(false);
  readonly failed = signal(false);

  private readonly requests: { readonly [Name in keyof Lists]: () => Observable<Lists[Name]> } = {
    languages: () => this.references.getLanguages(),
    educations: () => this.jobs.getEducations(),
    educationFields: () => this.references.getEducationCategories(),
    software: () => this.references.getSoftware(),
    programmingLanguages: () => this.references.getProgrammingLanguages(),
  };

  /** Asks for what is not there yet. */
  async load(): Promise<void> {
    this.loading.set(true);
    const names = Object.keys(this.requests) as (keyof Lists)[];
    const missing = names.filter((name) => !this.lists()[name]);
    const results = await Promise.allSettled(missing.map((name) => this.read(name)));
    this.failed.set(results.some(({ status }) => status === 'rejected'));
    this.loading.set(false);
  }

  private async read(name: keyof Lists): Promise<void> {
    const list = await firstValueFrom<Lists[keyof Lists]>(this.requests[name]());
    this.lists.update((lists) => ({ ...lists, [name]: list }));
  }
}
