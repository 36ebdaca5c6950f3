import { round } from '#core/common/values/values';
import type { Candidate, Customer } from './people';
import { reviewsOf } from './reviews';
import type { World } from './world';

/** From before the world began. */
const [earlierScore, earlierRating] = [4.4, 4.6];

/** What customers think of a candidate, in stars; 0 is nothing yet. */
export function scoreOf(candidate: Candidate, world: World): number {
  const scores = reviewsOf(candidate, world).map(({ score }) => score);
  return average(candidate.isNewcomer || candidate.isUnrated ? scores : [earlierScore, ...scores]);
}

/** What candidates think of a customer. */
export function ratingOf(customer: Customer, { jobs }: World): number {
  const scores = jobs.ofCustomer(customer).flatMap(({ hire }) => hire?.byCandidate?.score ?? []);
  return average([earlierRating, ...scores]);
}

const average = (scores: readonly number[]): number =>
  scores.length ? round(scores.reduce((sum, score) => sum + score, 0) / scores.length, 1) : 0;
