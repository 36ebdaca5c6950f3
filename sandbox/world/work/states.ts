import { getDaySlashMonthFrom } from '#core/common/dates/dates';
import type { NegoStatus } from '#core/common/work/nego-status';
import { partsHaveTooShortBreak } from '#domain/jobs/shift-checks';
import { Refusal } from '#sandbox/refusal';
import { about, refusals } from '#sandbox/refusals';
import { termsOf, type Hours, type Negotiation, type Prospect } from '../jobs';
import type { Words } from '../places';
import type { World } from '../world';

/** Refuses unless there are some and all are in one of these states. `undefined` is a mere invite. */
export function demand(negotiations: readonly Prospect[], ...statuses: readonly (NegoStatus | undefined)[]): void {
  if (!negotiations.length) throw new Refusal(refusals.settled);
  demandNone(
    negotiations.filter(({ status }) => !statuses.includes(status)),
    negotiations,
    refusals.settled,
  );
}

/** Refuses if some of them can't be. Of several days it says which, for people can leave them out. */
export function demandNone(barred: readonly Prospect[], all: readonly Prospect[], why: Words, details?: object): void {
  demandNoDay(barred.map(termsOf), all.map(termsOf), why, details);
}

export function demandNoDay(barred: readonly Hours[], all: readonly Hours[], why: Words, details?: object): void {
  if (barred.length) throw new Refusal(aboutDays(barred, all, why), 418, details);
}

export function aboutDays(barred: readonly Hours[], all: readonly Hours[], why: Words): Words {
  const days = barred.map(({ at }) => getDaySlashMonthFrom(at));
  return days.length < all.length ? about(days, why) : why;
}

export function demandBeforeStart(negotiations: readonly Prospect[], { jobs }: World): void {
  demandNone(
    negotiations.filter((nego) => jobs.hasBegun(termsOf(nego))),
    negotiations,
    refusals.begun,
  );
}

/** Nobody works, or is paid, twice at the same time. */
export function demandSeparateParts(parts: Hours['parts'] = []): void {
  if (partsHaveTooShortBreak(parts, 0)) throw new Refusal(refusals.hoursOverlap);
}

/** What a company plans: nobody can be found for hours that have begun. */
export function demandPlan(days: readonly Hours[], { jobs }: World): void {
  for (const { parts } of days) demandSeparateParts(parts);
  demandNoDay(
    days.filter((day) => jobs.hasBegun(day)),
    days,
    refusals.futureMoment,
  );
}

export function move(world: World, negotiations: readonly Negotiation[], status: NegoStatus): void {
  for (const nego of negotiations)
    Object.assign(nego, { status, since: world.clock.now(), isCertificateUnchecked: false });
}
