import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Alert } from '#design-system/alert/alert';
import { TimesheetBucketStep } from './timesheet-bucket-step';

/** The candidate has handed the day in as not worked. */
@Component({
  selector: 'brx-candidate-says-they-did-not-work',
  imports: [Alert, TranslatePipe],
  template: `
    <bxs-alert type="info">
      {{ 'tk.timesheets.customer.saysNotWorked' | translate: { candidate: bucket.candidateBasicInfo()?.cardTitle } }}
    </bxs-alert>
  `,
})
export class CandidateSaysTheyDidNotWork extends TimesheetBucketStep {}
