import { Component } from '@angular/core';
import { CustomerDiscount } from '#shared/money/discounts/customer-discount';
import { TimesheetBucketStep } from './timesheet-bucket-step';

/** Codes that take something off the invoice. */
@Component({
  selector: 'brx-timesheet-discounts',
  imports: [CustomerDiscount],
  template: `
    <brx-customer-discount
      [usedAmount]="bucket.timesheetCredit()"
      (discountsChanged)="bucket.setDiscountIds(idsOf($event))"
    />
  `,
})
export class Discounts extends TimesheetBucketStep {
  protected readonly idsOf = (discounts: readonly { readonly id: number }[]) => discounts.map(({ id }) => id);
}
