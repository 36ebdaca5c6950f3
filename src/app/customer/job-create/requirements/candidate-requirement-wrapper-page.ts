import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { JobCreateStep } from '#domain/jobs/job-create-steps';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { JobStep } from '../wizard/job-step';
import { JobStepPage } from '../wizard/job-step-page';
import {
  JobCreateCandidateRequirementComponent,
  type CandidateRequirementValues,
} from './job-create-candidate-requirement-component';
import { requireInJob, requirementsOfJob } from './job-requirements';

@Component({
  selector: 'brx-candidate-requirement-wrapper',
  imports: [JobCreateCandidateRequirementComponent, JobStep, TranslatePipe],
  template: `
    <brx-job-step [page]="this" [heading]="'CreateJob.candidateRequirement.title' | translate">
      <brx-job-create-candidate-requirement needsLanguage (valuesChanged)="onValuesChanged($event)" />
    </brx-job-step>
  `,
})
export class CandidateRequirementWrapperPage extends JobStepPage {
  override readonly screenName = 'Job-candidate-requirement';
  private readonly isValid = signal(false);

  constructor() {
    super();
    inject(BaseJobStateService).updateJobProperties(requirementsOfJob(this.draft.job()));
  }

  /** Wrong requirements stay in the form. */
  protected onValuesChanged(values: CandidateRequirementValues): void {
    this.isValid.set(values.isValid);
    if (values.isValid) this.draft.change((job) => requireInJob(job, values));
  }

  override canGoNext(): boolean {
    return this.isValid();
  }

  override goNext(): Promise<void> {
    return this.ctrl.navigateToStep(JobCreateStep.selectDate);
  }
}
