import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { InterimJobStateService } from '#domain/vacancies/job-states/interim-job-state-service';
import type { InterimJobState } from '#domain/vacancies/job-states/job-states';
import type { Job } from '#domain/jobs/job';
import { JobStep } from '../wizard/job-step';
import { JobStepPage } from '../wizard/job-step-page';
import { JobCreateMotiveComponent, type MotiveValues } from './job-create-motive-component';

@Component({
  selector: 'brx-selectmotive',
  imports: [JobCreateMotiveComponent, JobStep, TranslatePipe],
  template: `
    <brx-job-step [page]="this" [heading]="'CreateJob.selectmotive.title' | translate">
      <brx-job-create-motive (valuesChanged)="onValuesChanged($event)" />
    </brx-job-step>
  `,
})
export class SelectMotivePageComponent extends JobStepPage {
  override readonly screenName = 'Select-Motive';
  private readonly formValid = signal(false);

  constructor() {
    super();
    // An earlier job that is taken over brings its own.
    inject(InterimJobStateService).updateJobProperties({ motive: this.motiveOfJob() });
  }

  private motiveOfJob(): InterimJobState['motive'] {
    const { motive = -1, reason, reasondetail: reasonDetail, replacement } = this.draft.job();
    if (motive < 0) return undefined;
    return { motiveId: motive, reason: reason ? { id: reason } : undefined, reasonDetail, replacement };
  }

  protected onValuesChanged({ form, isValid }: MotiveValues): void {
    this.formValid.set(isValid);
    const { motive, reason, reasonDetail } = form;
    this.draft.change((job) =>
      Object.assign(job, {
        motive: motive?.id,
        motivename: motive?.name ?? '',
        reason: reason?.id ?? null,
        reasonname: reason?.name ?? '',
        reasondetail: reasonDetail ?? '',
        replacement: {
          initials: form.replacementInfoInitials,
          function: form.replacementInfoFunction,
          expectedReturnDate: form.replacementInfoReturnDate,
        },
      } satisfies Partial<Job>),
    );
  }

  override canGoNext(): boolean {
    return this.formValid();
  }
}
