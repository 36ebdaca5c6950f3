import type { ApiNewReview, ApiReview } from '#api/core/models/reviews';
import { parseApiDate } from '#core/common/dates/dates';
import type { ValueOf } from '#core/common/values/value-of';

/** What a customer gives stars for, in the order in which it is asked. */
export const ReviewTrait = {
  Quality: 'quality',
  Punctuality: 'punctuality',
  CustomerFriendly: 'customerFriendly',
  Professionalism: 'professionalism',
  Motivation: 'motivation',
} as const;
export type ReviewTrait = ValueOf<typeof ReviewTrait>;

/** A review as the form has it. */
export interface CandidateReview {
  /** One to five stars; a trait that nobody rated is missing. */
  readonly ratings: Readonly<Partial<Record<ReviewTrait, number>>>;
  readonly comment: string | null;
}

export interface CandidateReviewEntry extends Omit<ApiReview, 'workedAt' | 'createdAt' | 'traits' | 'companyName'> {
  readonly workedAt?: Date;
  readonly createdAt?: Date;
  readonly traitIds: readonly number[];
  readonly companyName: string | null;
}

export function toCandidateReviewRequest(
  customerId: number,
  functionId: number,
  { ratings, comment }: CandidateReview,
): ApiNewReview {
  return {
    customerId,
    functionId,
    at: new Date().toISOString().slice(0, 10),
    scoreQuality: ratings.quality,
    scorePunctuality: ratings.punctuality,
    scoreCustomerFriendly: ratings.customerFriendly,
    scoreProfessionalism: ratings.professionalism,
    scoreMotivation: ratings.motivation,
    feedback: comment || null,
    traitIds: [],
  };
}

type StoredScores = Pick<ApiReview, 'feedback' | `score${Capitalize<ReviewTrait>}`>;

export function toCandidateReview(stored: StoredScores): CandidateReview {
  return {
    ratings: {
      quality: stored.scoreQuality ?? undefined,
      punctuality: stored.scorePunctuality ?? undefined,
      customerFriendly: stored.scoreCustomerFriendly ?? undefined,
      professionalism: stored.scoreProfessionalism ?? undefined,
      motivation: stored.scoreMotivation ?? undefined,
    },
    comment: stored.feedback || null,
  };
}

export const hasSameStars = (one: CandidateReview, other: CandidateReview): boolean =>
  Object.values(ReviewTrait).every((trait) => one.ratings[trait] === other.ratings[trait]);

export function toCandidateReviewEntries(stored: readonly ApiReview[]): CandidateReviewEntry[] {
  return stored.map(({ traits, workedAt, createdAt, companyName, ...review }) => ({
    ...review,
    workedAt: workedAt ? parseApiDate(workedAt) : undefined,
    createdAt: createdAt ? parseApiDate(createdAt) : undefined,
    traitIds: traits,
    companyName: companyName ?? null,
  }));
}
