import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Alert } from '#design-system/alert/alert';
import { TimesheetBucketStep } from './timesheet-bucket-step';

/** The candidate has handed the day in as not worked, perhaps with a reason. */
@Component({
  selector: 'brx-candidate-says-they-did-not-work',
  imports: [Alert, TranslatePipe],
  template: `
    <bxs-alert type="info">
      {{ 'tk.timesheets.customer.saysNotWorked' | translate: { candidate: bucket.candidateBasicInfo()?.cardTitle } }}
      @if (bucket.otherAccount()?.counterPartyRemark; as reason) {
        <blockquote>{{ reason }}</blockquote>
      }
    </bxs-alert>
  `,
  styles: `
    blockquote {
      padding-left: var(--space-3);
      margin: var(--space-2) 0 0;
      overflow-wrap: anywhere;
      white-space: pre-line;
      border-left: 3px solid var(--line);
    }
  `,
})
export class CandidateSaysTheyDidNotWork extends TimesheetBucketStep {}
