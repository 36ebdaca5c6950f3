import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerDiscount } from '#shared/money/discounts/customer-discount';
import { TimesheetBucketStep } from './timesheet-bucket-step';

/** Codes that take something off the invoice. */
@Component({
  selector: 'brx-timesheet-discounts',
  imports: [CustomerDiscount, TranslatePipe],
  template: `
    <brx-customer-discount
      [discounts]="bucket.discounts()"
      [usedAmount]="bucket.timesheetCredit()"
      (discountsChanged)="bucket.setDiscounts($event)"
    />
    @if (bucket.objects()) {
      <p class="soft">{{ 'tk.timesheets.customer.codesOnApproval' | translate }}</p>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-2);
    }
  `,
})
export class Discounts extends TimesheetBucketStep {}
