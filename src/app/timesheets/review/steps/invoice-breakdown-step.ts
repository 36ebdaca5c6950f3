/*
 * Passes the state of the bucket to the price breakdown and writes the timesheet credit that comes
 * back into the bucket. While the bucket objects, the worked hours go along as disputed and the
 * discount ids stay behind.
 */
import { Component, computed } from '@angular/core';
import { InvoiceBreakdownContainer } from '../price/invoice-breakdown-container';
import { TimesheetBucketStep } from './timesheet-bucket-step';

/** What the answer costs, as it stands. */
@Component({
  selector: 'brx-invoice-breakdown-bucket',
  imports: [InvoiceBreakdownContainer],
  template: `
    <brx-invoice-breakdown-container
      class="card"
      [timesheetId]="bucket.timesheetId()"
      [bonus]="bucket.tip()"
      [disputedHours]="bucket.objects() ? bucket.dayOverview()?.worked : undefined"
      [expenses]="disputedExpenses()"
      [discountIds]="bucket.objects() ? none : bucket.discountIds()"
      (timesheetCreditChanged)="bucket.setTimesheetCredit($event)"
    />
  `,
})
export class InvoiceBreakdownStep extends TimesheetBucketStep {
  /** A dispute takes no codes. */
  protected readonly none = [];
  /**
   * Goes by the flag on each expense, without a look at bucket.objects().
   */
  protected readonly disputedExpenses = computed(() =>
    this.bucket.expenses().filter(({ dispute }) => dispute.isDisputed),
  );
}
