import { parseApiDate } from '#core/common/dates/dates';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { Door } from '#core/navigation/door';
import type { ShiftScore } from '#domain/jobs/hours-to-confirm';

/** A review that the company still owes somebody for a day of work. */
export interface PendingReview extends ShiftScore {
  readonly id: number;
  readonly candidate: number;
  readonly negotiation: number;
  readonly at: string;
  readonly functionname: string;
  readonly firstname: string;
  readonly lastname?: string;
  readonly aboutpicturl?: string | null;
  /** "F" for a favourite, "P" for a payroll worker. */
  readonly type?: string;
}

export type PendingReviews = RpcAnswer<{ pendingReviews?: readonly PendingReview[] }>;

export interface ReviewDay {
  readonly date: string;
  readonly reviews: readonly PendingReview[];
}

/** The oldest day first: it is the one that fades. */
export function groupByDate(reviews: readonly PendingReview[]): ReviewDay[] {
  const time = (date: string) => parseApiDate(date).getTime();
  const dates = [...new Set(reviews.map(({ at }) => at))].sort((one, other) => time(one) - time(other));
  return dates.map((date) => ({ date, reviews: reviews.filter(({ at }) => at === date) }));
}

/** The first word about a day: the form asks otherwise than for a change. */
export const givePendingReview = new Door<{ readonly id: number; readonly firstReview: true }>(
  'customer/account/reviews/pending-review-detail?id&firstReview',
);
