import { joinRange } from '#core/common/dates/time-texts';
import { weekDaysFromMonday } from '#core/common/dates/weekdays';
import type { BlanketRoster } from './blanket-job';
import { summarizeWeeklyRoster, type RosterRow } from './weekly-roster';

type CardRoster =
  | { readonly type: 'fixed'; readonly rosterHours: readonly RosterRow[] }
  | (Extract<BlanketRoster, { type: 'flexible' }> & { readonly description?: string });

/** The hours of a job over a period, as its card tells them. */
export function buildRosterOverview(roster: BlanketRoster, translate: (key: string) => string): CardRoster {
  switch (roster.type) {
    case 'fixed':
      return { type: 'fixed', rosterHours: summarizeWeeklyRoster(roster, translate) };
    case 'flexible':
      return { ...roster, description: roster.unstableHoursDescription };
    default:
      throw new Error(`Unknown type of roster: ${String((roster as { type?: unknown }).type)}`);
  }
}

/** The same in words, and whether it falls into the week or the weekend. */
export function describeRoster(roster: BlanketRoster, translate: (key: string) => string) {
  if (roster.type === 'flexible') return { ...roster, description: roster.unstableHoursDescription ?? '' };
  const isWorked = weekDaysFromMonday.map((name) => Boolean(roster[name]));
  const lines = summarizeWeeklyRoster(roster, translate).filter(({ partStart }) => partStart);
  return {
    description: lines.map((row) => toLine(row, translate('shiftHours.break'))).join('\n'),
    workInWeek: isWorked.slice(0, 5).some(Boolean),
    workInWeekend: isWorked.slice(5).some(Boolean),
  };
}

function toLine({ title, partStart, partEnd, break: pause }: RosterRow, nameOfBreak: string): string {
  const hours = [partStart, partEnd].flatMap((part) => (part ? joinRange(part.from, part.to) : []));
  return `${title} ${hours.join(', ')}${pause ? ` (${nameOfBreak} ${pause})` : ''}`;
}
