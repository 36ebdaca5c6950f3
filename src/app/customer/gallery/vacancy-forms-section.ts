import { JsonPipe } from '@angular/common';
import { Component, inject, signal } from '@angular/core';
import { defer, delay, of, throwError } from 'rxjs';
import { Button } from '#design-system/button/button';
import { Specimen } from '#design-system/gallery/specimen';
import { BaseJobApiService } from '#domain/master-data/base-job-api-service';
import { InterimJobApiService } from '#domain/master-data/interim-job-api-service';
import { ReferenceService } from '#domain/master-data/reference-service';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { InterimJobStateService } from '#domain/vacancies/job-states/interim-job-state-service';
import { JobCreateMotiveComponent } from '../job-create/motive/job-create-motive-component';
import { JobCreateCandidateRequirementComponent } from '../job-create/requirements/job-create-candidate-requirement-component';

const named = (...names: string[]) => names.map((name, index) => ({ id: index + 1, name }));
const plain = { needsReason: false, needsReasonDetail: false, needsReasonReplacementInfo: false, reasons: [] };
const motives = [
  { ...plain, id: 3, name: 'Veranstaltung' },
  {
    id: 2,
    name: 'Vertretung einer vorübergehend abwesenden Person',
    needsReason: true,
    needsReasonDetail: true,
    needsReasonReplacementInfo: true,
    reasons: named('Krankheit', 'Urlaub'),
  },
];

/** The first request after "Fail" gets no answer. */
class Answers {
  fails = false;

  readonly give = <T>(answer: T) =>
    defer(() => {
      const { fails } = this;
      this.fails = false;
      return fails ? throwError(() => new Error('offline')) : of(answer).pipe(delay(200));
    });
}

@Component({
  selector: 'brx-vacancy-forms-section',
  imports: [Button, JobCreateCandidateRequirementComponent, JobCreateMotiveComponent, JsonPipe, Specimen],
  providers: [
    Answers,
    {
      provide: ReferenceService,
      useFactory: ({ give } = inject(Answers)) => ({
        getLanguages: () => give(named('Deutsch', 'Französisch', 'Niederländisch')),
        getSoftware: () => give(named('Tabellenkalkulation & Buchhaltung', 'Kasse')),
        getProgrammingLanguages: () => give([]),
        getEducationCategories: () =>
          give([
            { id: 1, name: 'Gastgewerbe', subcategories: named('Küche', 'Service') },
            { id: 9, name: 'Wirtschafts- und Sozialwissenschaften', subcategories: [] },
          ]),
      }),
    },
    {
      provide: BaseJobApiService,
      useFactory: ({ give } = inject(Answers)) => ({ getEducations: () => give(named('Abitur', 'Bachelor')) }),
    },
    {
      provide: InterimJobApiService,
      useFactory: ({ give } = inject(Answers)) => ({ getMotives: () => give(motives) }),
    },
  ],
  template: `
    <div>
      <bxs-button class="outline small" (click)="show('empty')">Empty</bxs-button>
      <bxs-button class="outline small" (click)="show('full')">Full</bxs-button>
      <bxs-button class="outline small" (click)="show('failing')">Fail</bxs-button>
    </div>
    @for (state of states(); track state) {
      <bxs-specimen name="What candidates must bring" stacked>
        <brx-job-create-candidate-requirement needsLanguage (valuesChanged)="requirements.set($event)" />
        <output>{{ requirements() | json }}</output>
      </bxs-specimen>
      <bxs-specimen name="Why a temp is needed" stacked>
        <brx-job-create-motive (valuesChanged)="motive.set($event)" />
        <output>{{ motive() | json }}</output>
      </bxs-specimen>
    }
  `,
  styles: `
    output {
      overflow-wrap: anywhere;
    }
  `,
})
export class VacancyFormsSection {
  private readonly answers = inject(Answers);
  private readonly baseJob = inject(BaseJobStateService);
  private readonly interimJob = inject(InterimJobStateService);
  readonly states = signal<readonly object[]>([]);
  readonly requirements = signal<unknown>(null);
  readonly motive = signal<unknown>(null);

  constructor() {
    this.show('empty');
  }

  show(state: 'empty' | 'full' | 'failing'): void {
    this.baseJob.clean();
    this.interimJob.clean();
    this.answers.fails = state === 'failing';
    if (state === 'full') {
      this.baseJob.updateJobProperties({
        languages: [{ id: 1, level: 'E' }],
        software: [{ id: 1, level: 'B' }],
        educationId: 2,
        educationFields: [{ category: 1, subcategory: 2 }],
        vehicles: [{ vehicle: 'C', required: true }],
      });
      const replacement = { initials: 'JADU', function: 'Koch', expectedReturnDate: '2030-01-31' };
      this.interimJob.updateJobProperties({
        motive: { motiveId: 2, reason: { id: 1 }, reasonDetail: 'Küche', replacement },
      });
    }
    this.states.set([{}]);
  }
}
