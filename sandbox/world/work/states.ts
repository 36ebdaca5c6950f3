import type { NegoStatus } from '#core/common/work/nego-status';
import { partsHaveTooShortBreak } from '#domain/jobs/shift-checks';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import { termsOf, type Hours, type Negotiation, type Prospect } from '../jobs';
import type { World } from '../world';

/** Refuses unless there are some and all are in one of these states. `undefined` is a mere invite. */
export function demand(negotiations: readonly Prospect[], ...statuses: readonly (NegoStatus | undefined)[]): void {
  if (!negotiations.length || negotiations.some(({ status }) => !statuses.includes(status)))
    throw new Refusal(refusals.settled);
}

export function demandBeforeStart(negotiations: readonly Prospect[], { jobs }: World): void {
  if (negotiations.some((nego) => jobs.hasBegun(termsOf(nego)))) throw new Refusal(refusals.begun);
}

/** Nobody works, or is paid, twice at the same time. */
export function demandSeparateParts(parts: Hours['parts'] = []): void {
  if (partsHaveTooShortBreak(parts, 0)) throw new Refusal(refusals.hoursOverlap);
}

/** What a company plans: nobody can be found for hours that have begun. */
export function demandPlan(days: readonly Hours[], { jobs }: World): void {
  for (const { parts } of days) demandSeparateParts(parts);
  if (days.some((day) => jobs.hasBegun(day))) throw new Refusal(refusals.futureMoment);
}

export function move(world: World, negotiations: readonly Negotiation[], status: NegoStatus): void {
  for (const nego of negotiations)
    Object.assign(nego, { status, since: world.clock.now(), isCertificateUnchecked: false });
}
