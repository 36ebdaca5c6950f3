import { diffInDays, parseApiDate } from '#core/common/dates/dates';
import { NegoStatus } from '#core/common/work/nego-status';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import type { Job } from '#domain/jobs/job';

export interface CandidateCancellation {
  readonly model: CandidateJobDetails;
  /** Every shift that is still to come, not just this one. */
  readonly fullJobCancel?: boolean;
}

export interface CustomerCancellation {
  /** One shift of somebody, or several. */
  readonly negoId: number | readonly number[];
  readonly model?: Job;
}

/** What is cancelled, and so by whom. */
export type CancelContractNavData = CandidateCancellation | CustomerCancellation;

/** Of a whole job, the accepted shifts that are still to come after today. */
export function idsToCancel({ model, fullJobCancel }: CandidateCancellation): number[] {
  if (!fullJobCancel) return [model.id];
  return model.shifts
    .filter(({ status, at }) => status === NegoStatus.Accepted && diffInDays(new Date(), parseApiDate(at)) > 0)
    .map(({ id }) => id);
}
