import { hoursOfMeeting } from '../meetings';
import { AvailabilityState } from '#core/common/work/candidate-kinds';
import { isFreeFor } from '../availabilities';
import { isOpenTo, overlap, type Hours, type Job } from '../jobs';
import { isBlocked, type Candidate } from '../people';
import type { Words } from '../places';
import type { World } from '../world';
import { isBusy } from './needs';

/** Why somebody can't take a shift, as the customer reads it. */
export interface Obstacle {
  /** Not allowed, at work, at an interview, or not free. */
  readonly status: 'A' | 'W' | 'M' | 'O';
  readonly reason: Words;
}

export const notAllowed: Words = {
  en: 'may not work at the moment',
  nl: 'mag op dit moment niet werken',
  fr: 'ne peut pas travailler pour le moment',
  de: 'darf zurzeit nicht arbeiten',
};
export const otherStatute: Words = {
  en: 'this job is not open to their work status',
  nl: 'deze job staat niet open voor dit statuut',
  fr: 'ce job n’est pas ouvert à son statut',
  de: 'der Job steht dieser Beschäftigungsart nicht offen',
};
export const works: Words = {
  en: 'already works at that time',
  nl: 'werkt dan al',
  fr: 'travaille déjà à ce moment',
  de: 'arbeitet dann schon',
};
const meets: Words = {
  en: 'has an interview at that time',
  nl: 'heeft dan een gesprek',
  fr: 'a un entretien à ce moment',
  de: 'hat dann ein Gespräch',
};
const away: Words = {
  en: 'is not free that day',
  nl: 'is die dag niet vrij',
  fr: 'n’est pas libre ce jour-là',
  de: 'hat an dem Tag keine Zeit',
};

const hasNotSaid: Words = {
  en: 'hasn’t said that they are free then',
  nl: 'heeft niet gezegd dat die tijd vrij is',
  fr: 'n’a pas indiqué être libre à ce moment',
  de: 'hat diese Zeit nicht als frei gemeldet',
};

export function obstacleFor(
  candidate: Candidate,
  job: Pick<Job, 'customer' | 'contract' | 'statutes'>,
  hours: Hours,
  world: World,
): Obstacle | undefined {
  if (isBlocked(candidate)) return { status: 'A', reason: notAllowed };
  if (!isOpenTo(job, candidate)) return { status: 'A', reason: otherStatute };
  if (isBusy(candidate, hours, world)) return { status: 'W', reason: works };
  const interviews = world.jobs.meetings.filter((one) => one.candidate === candidate && one.status === 'A');
  if (interviews.some((one) => overlap(hoursOfMeeting(one), hours))) return { status: 'M', reason: meets };
  if (isAway(candidate, hours, world)) return { status: 'O', reason: away };
  const { poolSettings } = world.dossiers.customer(job.customer.id);
  if (poolSettings.mandatoryAvailability && !isFreeFor(world.availabilities, candidate.id, hours))
    return { status: 'O', reason: hasNotSaid };
  return undefined;
}

/** Whether somebody has said that they can't work then. */
export function isAway({ id }: Candidate, hours: Hours, { availabilities }: World): boolean {
  return availabilities
    .filter((one) => one.candidate === id && one.type === AvailabilityState.unavailable)
    .some(({ at, from, to }) => overlap({ at, parts: [{ start: from, stop: to }] }, hours));
}
