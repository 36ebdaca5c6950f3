import type { SharedTimesheetBucketService } from './shared-timesheet-bucket-service';
import type { WithProfileDetail } from './timesheet-card';
import type { CandidateTimesheet, DayAccount, TimesheetDispute, TimesheetExpense } from './timesheet-records';

export type Disputed = WithProfileDetail<CandidateTimesheet> & { readonly dispute: TimesheetDispute };

/**
 * Opens a day that the customer remembers otherwise. At first it holds the customer's account. A candidate who disagrees
 * starts from their own, or the hours that they object to would go out as theirs.
 */
export function fillFromDispute(bucket: SharedTimesheetBucketService, sheet: Disputed, disagrees: boolean): void {
  const { id, dispute, contract, slots, remark, worked: hasWorked, expenses, profileDetail } = sheet;
  const { comment, notWorkedReason } = dispute;
  const own: DayAccount = { slots, remark, hasWorked };
  const theirs: DayAccount = {
    slots: dispute.slots,
    hasWorked: dispute.worked,
    notWorkedReason,
    counterPartyRemark: comment || undefined,
  };
  const [worked, other] = disagrees ? [own, theirs] : [theirs, own];

  bucket.resetBucket();
  bucket.setTimesheetId(id);
  bucket.setReadonly(!disagrees);
  bucket.setUser(profileDetail);
  bucket.setPlannedHours(contract.day);
  bucket.setWorkedHours(worked);
  bucket.setOtherAccount(other);
  bucket.setExpenses(expenses.map((expense) => markDisputed(expense, dispute)));
  bucket.markLoaded();
}

export function markDisputed(expense: TimesheetExpense, { expenses }: TimesheetDispute): TimesheetExpense {
  const objection = expenses.find(({ timeRegistrationExpenseId }) => timeRegistrationExpenseId === expense.id);
  return objection ? { ...expense, dispute: { isDisputed: true, disputeReason: objection.comment } } : expense;
}
