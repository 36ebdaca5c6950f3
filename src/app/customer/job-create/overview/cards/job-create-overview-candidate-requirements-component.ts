import { Component, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { RequirementSummaryComponent } from '#customer/job-create/requirements/requirement-summary-component';
import { StepperStepName } from '#customer/job-create/vacancy-steps/stepper-step';
import { OverviewSection } from '../overview-section';

/** What freelancers have to bring. */
@Component({
  selector: 'brx-job-create-overview-candidate-requirements',
  imports: [OverviewSection, RequirementSummaryComponent, TranslatePipe],
  template: `
    <brx-overview-section
      [heading]="'CreateJob.candidateRequirement.title' | translate"
      [link]="'CreateJob.Edit' | translate"
      (edit)="edit.emit(step)"
    >
      <brx-requirement-summary />
    </brx-overview-section>
  `,
})
export class JobCreateOverviewCandidateRequirementsComponent {
  readonly edit = output<StepperStepName>();
  protected readonly step = StepperStepName.CandidateRequirements;
}
