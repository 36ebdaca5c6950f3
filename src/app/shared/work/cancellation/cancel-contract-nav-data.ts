import type { CandidateJobDetails, CandidateJobShift } from '#domain/jobs/candidate-job-details';
import type { CancellationDetails } from '#domain/jobs/employment-shifts';
import type { Job } from '#domain/jobs/job';
import { isAgreed } from '#domain/jobs/job-days';

export interface CandidateCancellation {
  readonly model: CandidateJobDetails;
  /** Every shift that is still to come, not just this one. */
  readonly fullJobCancel?: boolean;
}

export interface CustomerCancellation {
  /** One shift of somebody, or several. */
  readonly negoId: number | readonly number[];
  /** Which days, and whose. */
  readonly subject: string;
  /** What the customer has read of them, where some have to be paid all the same. */
  readonly costs?: CancellationDetails;
  readonly model?: Job;
}

/** What is cancelled, and so by whom. */
export type CancelContractNavData = CandidateCancellation | CustomerCancellation;

/** Of a whole job, every agreed shift that has not begun. */
export function shiftsToCancel({ model, fullJobCancel }: CandidateCancellation): readonly CandidateJobShift[] {
  return model.shifts.filter((shift) => (fullJobCancel ? isAgreed(shift) && shift.expiry > 0 : shift.id === model.id));
}
