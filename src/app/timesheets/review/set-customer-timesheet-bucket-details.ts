/*
 * Loads a customer's timesheet into the shared bucket, from which the review screens read. The
 * order matters: the bucket is emptied first, planned hours precede worked ones, and the loaded
 * mark comes last.
 */
import type { CustomerTimesheet } from './customer-timesheet-service';
import { markDisputed } from './fill-from-dispute';
import { areSameAccounts } from './same-accounts';
import type { SharedTimesheetBucketService } from './shared-timesheet-bucket-service';
import type { DayAccount } from './timesheet-records';

/** Opens a day that a candidate has handed in. One that was answered before can only be read. */
export function setCustomerTimesheetBucketDetails(
  bucket: SharedTimesheetBucketService,
  sheet: CustomerTimesheet,
): void {
  const { contract, slots, remark, worked, dispute, expenses, bonus = 0, approvedAt } = sheet;
  // A worked flag of false makes this differ from a plan that counts as worked, whatever the slots
  // are.
  const declared: DayAccount = { slots, hasWorked: worked, counterPartyRemark: remark };

  bucket.resetBucket();
  bucket.setTimesheetId(sheet.id);
  bucket.setReadonly(!!approvedAt || !!dispute);
  bucket.setApprovedAt(approvedAt);
  bucket.setUser(sheet.profileDetail);
  // Must precede setWorkedHours, which silently does nothing while there is no plan.
  bucket.setPlannedHours(contract.day);
  bucket.setOtherAccount(declared);
  // A customer who contradicts "I didn't work" starts from the plan.
  if (!worked && !approvedAt) bucket.setWorkedHours({ slots: contract.day.slots });
  else if (remark || !areSameAccounts(declared, contract.day)) bucket.setWorkedHours(declared);
  // Replaces whatever account was set above, as the customer's own answer is what a disputed day
  // shows.
  if (dispute)
    bucket.setWorkedHours({
      slots: dispute.slots,
      hasWorked: dispute.worked,
      remark: dispute.comment,
      notWorkedReason: dispute.notWorkedReason,
    });
  bucket.setCandidateDidWork(worked);
  bucket.setCandidateSaysTheyDidNotWork(!worked);
  bucket.setExpenses(dispute ? expenses.map((expense) => markDisputed(expense, dispute)) : expenses);
  bucket.setBonus(bonus);
  bucket.setCandidateReviewDetails({
    candidateId: contract.candidateId,
    functionId: sheet.enrichedSubFunction.functionId,
  });
  // Takes the snapshot that hasInput compares with. Setting the tip or expenses after it would
  // make loaded data look like unsaved input.
  bucket.markLoaded();
}
