import { addDays } from 'date-fns';
import { dateTimeToDateString, parseApiDate } from '#core/common/dates/dates';
import { weekDaysFromMonday } from '#core/common/dates/weekdays';
import type { BlanketContract } from '../blanket-vacancies';
import type { Hours } from '../jobs';
import type { Candidate } from '../people';
import type { Words } from '../places';
import type { World } from '../world';
import { hoursTaken } from './needs';

const minutesPerDay = 24 * 60;
/** Between two days of work, and how many of them a week has at most. */
const rest = 11 * 60;
const mostDays = 6;

export const tooLittleRest: Words = {
  en: 'People need 11 hours of rest between two days of work. Let the later day begin later.',
  nl: 'Mensen hebben tussen twee werkdagen 11 uur rust nodig. Laat de volgende dag later beginnen.',
  fr: 'Il faut 11 heures de repos entre deux jours de travail. Commencez plus tard le lendemain.',
  de: 'Zwischen zwei Arbeitstagen sind 11 Stunden Ruhe nötig. Lassen Sie den zweiten Tag später beginnen.',
};
const noDayOff: Words = {
  en: 'People need at least one day off a week. Take one day out.',
  nl: 'Mensen hebben minstens één vrije dag per week nodig. Haal er een dag uit.',
  fr: 'Il faut au moins un jour de repos par semaine. Retirez un jour.',
  de: 'Mindestens ein Tag pro Woche muss frei sein. Nehmen Sie einen Tag heraus.',
};

type Parts = readonly { readonly start: number; readonly stop: number }[];

/** Minutes into the next day from which people may work again, after these hours. Below 0 it is the same day. */
const restedFrom = (parts: Parts): number => Math.max(...parts.map(({ stop }) => stop)) + rest - minutesPerDay;

/**
 * What the law on rest has against the hours of a week, from Monday on. Days without work have none. Unless the Sunday
 * before is known, it is like the one of this week.
 */
export function lackOfRest(week: readonly (Parts | undefined)[], sundayBefore = week[6]): Words | undefined {
  if (week.filter((parts) => parts?.length).length > mostDays) return noDayOff;
  const isShort = [sundayBefore, ...week].some((parts, index) => {
    const next = week[index];
    if (!parts?.length || !next?.length) return false;
    return Math.min(...next.map(({ start }) => start)) < restedFrom(parts);
  });
  return isShort ? tooLittleRest : undefined;
}

/** Until when somebody rests on this day, because they work late the evening before. Below 0 they needn't. */
export function restsUntil(candidate: Candidate, day: string, world: World, except: BlanketContract): number {
  const eve = dateTimeToDateString(addDays(parseApiDate(day), -1));
  const late = hoursTaken(candidate, eve, world, except).filter(({ at }) => at === eve);
  return restedFrom(late.flatMap(({ parts }) => parts));
}

/** Whether these hours of regular work leave somebody that rest. */
export const isRested = ({ at, parts }: Hours, contract: BlanketContract, world: World): boolean =>
  Math.min(...parts.map(({ start }) => start)) >= restsUntil(contract.candidate, at, world, contract);

/** What the law has against these days in the week of this Monday. */
export function lackOfRestIn(monday: Date, days: readonly Hours[]): Words | undefined {
  const dates = weekDaysFromMonday.map((_, distance) => dateTimeToDateString(addDays(monday, distance)));
  const week = dates.map((date) => days.find(({ at }) => at === date)?.parts);
  return lackOfRest(week, []);
}
