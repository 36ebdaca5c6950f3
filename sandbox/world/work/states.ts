import type { NegoStatus } from '#core/common/work/nego-status';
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

/** Nobody can be found for hours that have begun. */
export function demandFuture(days: readonly Hours[], { jobs }: World): void {
  if (days.some((day) => jobs.hasBegun(day))) throw new Refusal(refusals.futureMoment);
}

export function move(world: World, negotiations: readonly Negotiation[], status: NegoStatus): void {
  for (const nego of negotiations) Object.assign(nego, { status, since: world.clock.now() });
}
