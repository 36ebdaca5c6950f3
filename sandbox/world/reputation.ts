import { subMonths } from 'date-fns';
import { round, sum } from '#core/common/values/values';
import { NegoStatus } from '#core/common/work/nego-status';
import { isShortNotice, startOf, termsOf, type Job, type Terms, workedHours } from './jobs';
import { hoursOf } from './pay';
import type { Candidate, Customer } from './people';
import { reviewsOf } from './reviews';
import { isHired, isMissed, type Hired } from './work/days';
import type { World } from './world';

/** From before the world began. */
const earlierRating = 4.6;
const goodScore = 4;
const kinds = [
  'scoreQuality',
  'scorePunctuality',
  'scoreCustomerFriendly',
  'scoreProfessionalism',
  'scoreMotivation',
] as const;

/** What customers think of a candidate, in stars; 0 is nothing yet. A warning weighs as much as a day with one star. */
export function scoreOf(candidate: Candidate, world: World): number {
  const warnings = world.jobs.ofCandidate(candidate).filter(({ hire }) => hire?.isWarned);
  return average([...reviewsOf(candidate, world).map(({ score }) => score), ...warnings.map(() => 1)]);
}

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
    .filter((nego) => jobs.isOver(workedHours(nego)) && !isMissed(nego));
}

export const pastWorkOf = (candidate: Candidate, world: World): Terms[] =>
  pastDaysOf(candidate, world).map(workedHours);

/** Whom companies are promised where nobody is asked before there is a contract. */
export function isProven(candidate: Candidate, world: World): boolean {
  const lately = subMonths(world.clock.now(), 6);
  return (
    pastDaysOf(candidate, world).some((nego) => startOf(termsOf(nego)) > lately) &&
    !cancelledBy(candidate, world).length
  );
}

/** Whom they are promised when somebody falls out. */
export function isFitToStandIn(candidate: Candidate, { subfunction }: Job, world: World): boolean {
  const functions = [
    ...pastDaysOf(candidate, world).map(({ job }) => job.subfunction.function.id),
    ...reviewsOf(candidate, world).map(({ functionId }) => functionId),
  ];
  return (
    functions.includes(subfunction.function.id) &&
    !cancelledBy(candidate, world).some((nego) => isShortNotice(termsOf(nego), nego.since)) &&
    scoreOf(candidate, world) >= goodScore
  );
}

const cancelledBy = (candidate: Candidate, { jobs }: World) =>
  jobs.ofCandidate(candidate).filter(({ status }) => status === NegoStatus.CancelledByCandidate);

export const minutesOf = (work: readonly Terms[]): number => sum(work, (terms) => Math.round(hoursOf(terms) * 60));

/** What candidates think of a customer. */
export function ratingOf(customer: Customer, { jobs }: World): number {
  const scores = jobs.ofCustomer(customer).flatMap(({ hire }) => hire?.byCandidate?.score ?? []);
  return average(customer.isNewcomer ? scores : [earlierRating, ...scores]);
}

const average = (scores: readonly number[]): number => (scores.length ? round(sum(scores) / scores.length, 1) : 0);
