import { parseApiDate } from '#core/common/dates/dates';
import type { PastJob } from '#core/models/candidate-record';
import type { ReviewCardData } from '#shared/people/reviews/review-card';

interface Viewer {
  readonly job?: { readonly function?: number; readonly sector?: number };
  /** The customer's own name, where their own reviews come before those of others. */
  readonly companyName?: string;
}

/** Past jobs with what customers wrote of them. Words come first, then the kind of work that is looked for. */
export function toReviewCards(jobs: readonly PastJob[], viewer: Viewer): ReviewCardData[] {
  return [...jobs]
    .sort((one, other) => weightOf(one, viewer) - weightOf(other, viewer))
    .map((job) => ({
      shiftDate: job.shiftdate ? parseApiDate(job.shiftdate) : null,
      functionName: job.type === 'External' ? '' : (job.functionname ?? ''),
      avatarTitle: job.companyname ?? '',
      avatarUrl: job.storypict1url ?? '',
      score: job.score ?? 0,
      feedback: job.feedback ?? '',
      hasFutureContract: !!job.hasfuturecont,
    }));
}

function weightOf({ id, sector, companyname, feedback }: PastJob, { job, companyName }: Viewer): number {
  if (feedback) return -3;
  const hasField = feedback !== undefined;
  if (job && id === job.function) return sector === job.sector ? (hasField ? -1 : -2) : 1;
  if (companyName && companyname === companyName) return hasField ? 0 : -1;
  return 2;
}
