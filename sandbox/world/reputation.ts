import { round } from '#core/common/values/values';
import { type Terms, workedHours } from './jobs';
import { hoursOf } from './pay';
import type { Candidate, Customer } from './people';
import { reviewsOf } from './reviews';
import { isHired } from './work/days';
import type { World } from './world';

/** From before the world began. */
const [earlierScore, earlierRating] = [4.4, 4.6];
const earlierScores = {
  scoreQuality: 5,
  scorePunctuality: 4,
  scoreCustomerFriendly: 5,
  scoreProfessionalism: 4,
  scoreMotivation: 4,
};

/** What customers think of a candidate, in stars; 0 is nothing yet. */
export function scoreOf(candidate: Candidate, world: World): number {
  const scores = reviewsOf(candidate, world).map(({ score }) => score);
  return average(hasNoPast(candidate, world) ? scores : [earlierScore, ...scores]);
}

/** The same for each of the five things that they rate. */
export function scoresOf(candidate: Candidate, world: World): number[] {
  const reviews = reviewsOf(candidate, world);
  return (Object.keys(earlierScores) as (keyof typeof earlierScores)[]).map((kind) => {
    const scores = reviews.flatMap((review) => review[kind] ?? []);
    return average(hasNoPast(candidate, world) ? scores : [earlierScores[kind], ...scores]);
  });
}

const hasNoPast = (candidate: Candidate, world: World) =>
  candidate.isNewcomer || candidate.isUnrated || !pastWorkOf(candidate, world).length;

/** The hours of all shifts that are over. */
export function pastWorkOf(candidate: Candidate, { jobs }: World): Terms[] {
  return jobs
    .ofCandidate(candidate)
    .filter(isHired)
    .map(workedHours)
    .filter((terms) => jobs.isOver(terms));
}

export const minutesOf = (work: readonly Terms[]): number =>
  work.reduce((sum, terms) => sum + Math.round(hoursOf(terms) * 60), 0);

/** What candidates think of a customer. */
export function ratingOf(customer: Customer, { jobs }: World): number {
  const scores = jobs.ofCustomer(customer).flatMap(({ hire }) => hire?.byCandidate?.score ?? []);
  return average([earlierRating, ...scores]);
}

const average = (scores: readonly number[]): number =>
  scores.length ? round(scores.reduce((sum, score) => sum + score, 0) / scores.length, 1) : 0;
