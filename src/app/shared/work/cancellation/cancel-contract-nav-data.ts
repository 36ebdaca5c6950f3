import type { CandidateJobDetails, CandidateJobShift } from '#domain/jobs/candidate-job-details';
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
  readonly model?: Job;
}

/** What is cancelled, and so by whom. */
export type CancelContractNavData = CandidateCancellation | CustomerCancellation;

/** Of a whole job, every agreed shift that has not begun. */
export function shiftsToCancel({ model, fullJobCancel }: CandidateCancellation): readonly CandidateJobShift[] {
  return model.shifts.filter((shift) => (fullJobCancel ? isAgreed(shift) && shift.expiry > 0 : shift.id === model.id));
}
