import { round, sum } from '#core/common/values/values';
import { NotWorkedHireStatus } from '#core/common/work/hire-status';
import { type Terms, workedHours } from './jobs';
import { hoursOf } from './pay';
import type { Candidate, Customer } from './people';
import { reviewsOf } from './reviews';
import { isHired, type Hired } from './work/days';
import type { World } from './world';

/** From before the world began. */
const earlierRating = 4.6;
const kinds = [
  'scoreQuality',
  'scorePunctuality',
  'scoreCustomerFriendly',
  'scoreProfessionalism',
  'scoreMotivation',
] as const;

/** What customers think of a candidate, in stars; 0 is nothing yet. */
export const scoreOf = (candidate: Candidate, world: World): number =>
  average(reviewsOf(candidate, world).map(({ score }) => score));

/** The same for each of the five things that they rate. */
export function scoresOf(candidate: Candidate, world: World): number[] {
  const reviews = reviewsOf(candidate, world);
  return kinds.map((kind) => average(reviews.flatMap((review) => review[kind] ?? [])));
}

/** All shifts that are over, but those that the candidate has missed. */
export function pastDaysOf(candidate: Candidate, { jobs }: World): Hired[] {
  return jobs
    .ofCandidate(candidate)
    .filter(isHired)
    .filter((nego) => jobs.isOver(workedHours(nego)) && !NotWorkedHireStatus.includes(nego.hire.status));
}

export const pastWorkOf = (candidate: Candidate, world: World): Terms[] =>
  pastDaysOf(candidate, world).map(workedHours);

export const minutesOf = (work: readonly Terms[]): number => sum(work, (terms) => Math.round(hoursOf(terms) * 60));

/** What candidates think of a customer. */
export function ratingOf(customer: Customer, { jobs }: World): number {
  const scores = jobs.ofCustomer(customer).flatMap(({ hire }) => hire?.byCandidate?.score ?? []);
  return average(customer.isNewcomer ? scores : [earlierRating, ...scores]);
}

const average = (scores: readonly number[]): number => (scores.length ? round(sum(scores) / scores.length, 1) : 0);
