import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Row } from '#design-system/row/row';
import { Pay } from '#shared/money/pay';
import { StepperStepName } from '#customer/job-create/vacancy-steps/stepper-step';
import { OverviewSection } from '../overview-section';

@Component({
  selector: 'brx-job-create-overview-fee-per-hour',
  imports: [OverviewSection, Pay, Row, TranslatePipe],
  template: `
    <brx-overview-section
      [heading]="'tk.createjob.overview.pricing.title' | translate"
      [link]="'tk.edit' | translate"
      (edit)="edit.emit(step)"
    >
      <div class="rows">
        <bxs-row still [name]="'tk.createjob.overview.pricing.label' | translate">
          <brx-pay end perHour [amount]="feePerHour()" />
        </bxs-row>
      </div>
    </brx-overview-section>
  `,
})
export class JobCreateOverviewFeePerHourComponent {
  readonly feePerHour = input.required<number>();
  readonly edit = output<StepperStepName>();
  protected readonly step = StepperStepName.FeePerHour;
}
