import { inject, Injectable } from '@angular/core';
import { AppController } from '#core/pages/app-controller';
import { JobDraft } from '#domain/jobs/job-draft';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';

/** The branch of the company for which people work. */
@Injectable({ providedIn: 'root' })
export class CompanyUnits {
  private readonly app = inject(AppController);
  private readonly draft = inject(JobDraft);
  private readonly selector = inject(BrxSelectorService);

  get hasChoice(): boolean {
    return this.app.customer.companyunits.length > 1;
  }

  nameOf(unit: number | undefined): string {
    const found = this.app.customer.companyunits.filter(({ companyunit }) => companyunit === unit);
    return found.length === 1 ? (found[0].name ?? '') : '';
  }

  async choose(): Promise<void> {
    const units = this.app.customer.companyunits.map(({ name, companyunit: id }) => ({ name, id }));
    const title = this.app._('CreateJob.companyunit');
    const { choice } = await this.selector.open(title, units, this.draft.job().companyunit, { translateName: false });
    if (choice) this.draft.change((job) => (job.companyunit = choice.id));
  }
}
