import type { Observable } from 'rxjs';
import { toSlotRequests } from '#domain/time-slots/time-slot';
import type { TimesheetInvoice } from '#shared/money/invoice/timesheet-invoice';
import type { DayAccount, TimesheetExpense } from '../timesheet-records';
import { toExpenseDisputes } from '../to-customer-dispute';
import type { SharedPricingService } from './shared-pricing-service';

/** A customer's answer, for as long as it can still change. */
export interface TimesheetPricingChange {
  readonly timesheetId?: number;
  readonly bonus: number;
  /** Other hours than the planned ones. */
  readonly disputedHours?: DayAccount;
  /** Those that the customer won't pay. */
  readonly expenses: readonly TimesheetExpense[];
  readonly discountIds: readonly number[];
}

/** What the answer would cost. */
export function askPrice(pricing: SharedPricingService, change: TimesheetPricingChange): Observable<TimesheetInvoice> {
  const { timesheetId, bonus, disputedHours, expenses, discountIds } = change;
  if (!disputedHours && !expenses.length) return pricing.getTimesheetPricing(timesheetId!, bonus, discountIds);
  return pricing.getTimesheetDisputedPricing(timesheetId!, {
    comment: disputedHours?.remark,
    slots: disputedHours ? toSlotRequests(disputedHours.slots) : null,
    bonus,
    expenses: toExpenseDisputes(expenses),
    discountIds,
  });
}
