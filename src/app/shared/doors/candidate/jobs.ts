import { Door } from '../../../core/navigation/door';

export const changedShift = new Door<{ readonly negoId: number; readonly deleting: boolean }>(
  'candidate/jobs/changed-shift',
);
/** Asks whether the candidate will come to the first job for a customer. */
export const jobReminder = new Door<{ readonly negotiationId: number }>('candidate/jobs/reminder');
