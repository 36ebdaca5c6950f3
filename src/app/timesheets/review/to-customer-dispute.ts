import type { ApiExpenseDispute } from '#api/core/models/timesheets';
import type { TimesheetDayOverview, TimesheetExpense } from './timesheet-records';
import type { CustomerDispute } from './timesheet-requests';

/** Only what the customer objects to, each with the reason: the candidate reads it. */
export const toExpenseDisputes = (expenses: readonly TimesheetExpense[]): ApiExpenseDispute[] =>
  expenses
    .filter(({ dispute }) => dispute.isDisputed)
    .map(({ id, dispute }) => ({ id, comment: dispute.disputeReason ?? '' }));

/** How the customer remembers the day. */
export function toCustomerDispute(
  expenses: readonly TimesheetExpense[],
  { planned, worked }: TimesheetDayOverview,
): CustomerDispute {
  return {
    slots: worked?.slots ?? planned.slots,
    comment: worked?.remark ?? '',
    expenses: toExpenseDisputes(expenses),
  };
}
