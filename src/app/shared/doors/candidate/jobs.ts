import { Door } from '#core/navigation/door';
import type { CandidateCancellation } from '#shared/work/cancellation/cancel-contract-nav-data';

export const changedShift = new Door<{ readonly negoId: number; readonly deleting: boolean }>(
  'candidate/jobs/changed-shift?negoId&deleting',
);
/** Asks whether the candidate will come to the first job for a customer. */
export const jobReminder = new Door<{ readonly negotiationId: number }>('candidate/jobs/reminder');
/** Asks why, and cancels work that the candidate has accepted. */
export const cancelAcceptedJob = new Door<CandidateCancellation>('candidate/jobs/cancel-contract');
