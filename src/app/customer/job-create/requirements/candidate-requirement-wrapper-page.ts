import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { JobStep } from '../wizard/job-step';
import { JobStepPage } from '../wizard/job-step-page';
import { JobCreateCandidateRequirementComponent } from './job-create-candidate-requirement-component';

@Component({
  selector: 'brx-candidate-requirement-wrapper',
  imports: [JobCreateCandidateRequirementComponent, JobStep, TranslatePipe],
  template: `
    <brx-job-step [page]="this" [heading]="'CreateJob.candidateRequirement.title' | translate">
      <brx-job-create-candidate-requirement />
    </brx-job-step>
  `,
})
export class CandidateRequirementWrapperPage extends JobStepPage {
  override readonly screenName = 'Job-candidate-requirement';
}
