import type { ApiReview } from '#api/core/models/reviews';
import { termsOf } from './jobs';
import type { Candidate, Person } from './people';
import type { World } from './world';

/** What customers say of a candidate: with the hours of a job, or in a review of its own. */
export function reviewsOf(candidate: Candidate, world: World, reader: Person = candidate): ApiReview[] {
  const { qualities, reviews } = world.dossiers.candidate(candidate.id);
  const traitsOf = (review: number) =>
    qualities.filter(({ reviewId }) => reviewId === review).flatMap(({ traits }) => traits);
  const afterJobs = world.jobs.ofCandidate(candidate).flatMap((nego): ApiReview[] => {
    const { id, job, hire } = nego;
    if (!hire?.byCustomer || (hire.isReviewHidden && reader !== candidate)) return [];
    const { at } = termsOf(nego);
    const { score, feedback, score1, score2, score3, score4, score5 } = hire.byCustomer;
    return [
      {
        id,
        negotiationId: id,
        customerId: job.customer.id,
        functionId: job.subfunction.function.id,
        companyName: job.customer.company.name,
        type: 'Customer',
        workedAt: at,
        createdAt: at,
        traits: traitsOf(id),
        score,
        feedback,
        scoreQuality: score1,
        scorePunctuality: score2,
        scoreCustomerFriendly: score3,
        scoreProfessionalism: score4,
        scoreMotivation: score5,
      },
    ];
  });
  return [...reviews.map((one) => ({ ...one, traits: [...one.traits, ...traitsOf(one.id)] })), ...afterJobs];
}
