import type { ShiftPart } from '#core/common/dates/shift-timing';
import { joinRange, minutesToTime } from '#core/common/dates/time-texts';
import { weekDaysFromMonday, type WeekDay } from '#core/common/dates/weekdays';
import { sum } from '#core/common/values/values';
import type { RosterDay, WeeklyRoster } from './blanket-job';

type Translate = (key: string) => string;

interface Times {
  readonly from: string;
  readonly to: string;
}

/** A line of a week's summary. Without times nobody works then. */
export interface RosterRow {
  readonly title: string;
  readonly partStart?: Times;
  readonly partEnd?: Times;
  readonly break?: string;
}

/** One line for a run of equal days, such as "Mon – Fri"; else a line for each day of the week. */
export function summarizeWeeklyRoster(roster: WeeklyRoster, translate: Translate): RosterRow[] {
  const worked = weekDaysFromMonday.filter((name) => roster[name]);
  const [first, last] = [worked[0], worked[worked.length - 1]];
  if (!first || !isRunOfEqualDays(roster, worked)) return mapAllWeekDaysToRows(roster, translate);
  const [from, to] = [first, last].map((name) => shortDayName(name, translate));
  return [toRosterRow(first === last ? from : joinRange(from, to), roster[first])];
}
function isRunOfEqualDays(roster: WeeklyRoster, worked: readonly WeekDay[]): boolean {
  const length = weekDaysFromMonday.indexOf(worked[worked.length - 1]) - weekDaysFromMonday.indexOf(worked[0]) + 1;
  const timesOf = (name: WeekDay) => JSON.stringify([roster[name]?.parts, roster[name]?.hasBreak]);
  return worked.length === length && worked.every((name) => timesOf(name) === timesOf(worked[0]));
}

function mapAllWeekDaysToRows(roster: WeeklyRoster, translate: Translate): RosterRow[] {
  return weekDaysFromMonday.map((name) => toRosterRow(shortDayName(name, translate), roster[name]));
}

function toRosterRow(title: string, day: RosterDay | null | undefined): RosterRow {
  const [first, second] = day?.parts ?? [];
  if (!day || !first) return { title };
  if (!day.hasBreak) return { title, partStart: toTimes(first), ...(second && { partEnd: toTimes(second) }) };
  const partStart = toTimes({ start: first.start, stop: (second ?? first).stop });
  return { title, partStart, break: minutesToTime(breakOf(day.parts)) };
}

/** One line for each day of a roster, with the breaks inside its parts. */
export function mapRosterDaysToRows(
  days: readonly { readonly dayOfWeek: WeekDay; readonly parts: readonly ShiftPart[] }[],
  translate: Translate,
) {
  return days.map(({ dayOfWeek, parts }) => ({
    title: shortDayName(dayOfWeek, translate),
    parts: parts.map((part) => ({ ...toTimes(part), ...(part.break && { break: minutesToTime(part.break) }) })),
  }));
}

function shortDayName(name: WeekDay, translate: Translate): string {
  return translate(`${name}.short`);
}

const toTimes = ({ start, stop }: ShiftPart): Times => ({ from: minutesToTime(start), to: minutesToTime(stop) });

/** A roster has no date, so no clock changes. */
function breakOf(parts: readonly ShiftPart[]): number {
  const worked = sum(parts, ({ start, stop }) => stop - start);
  return parts[parts.length - 1].stop - parts[0].start - worked;
}
