import type { BlanketRoster } from './blanket-job';
import { summarizeWeeklyRoster, type RosterRow } from './weekly-roster';

export type RosterOverview =
  | { readonly type: 'fixed'; readonly rosterHours: readonly RosterRow[] }
  | (Extract<BlanketRoster, { type: 'flexible' }> & { readonly description?: string });

/** The hours of a job over a period, as its card tells them. */
export function buildRosterOverview(roster: BlanketRoster, translate: (key: string) => string): RosterOverview {
  switch (roster.type) {
    case 'fixed':
      return { type: 'fixed', rosterHours: summarizeWeeklyRoster(roster, translate) };
    case 'flexible':
      return { ...roster, description: roster.unstableHoursDescription };
    default:
      throw new Error(`Unknown type of roster: ${String((roster as { type?: unknown }).type)}`);
  }
}
