import type { DateValue } from './dates';
import { parseApiDate } from './dates';

/** Times of day are minutes after midnight; those above 1440 lie on a following day. */

export const TimeZone = { Brussels: 'Europe/Brussels' } as const;

const msPerMinute = 60_000;
const msPerDay = 24 * 60 * msPerMinute;

export function minToMs(minutes: number): number {
  return minutes * msPerMinute;
}

export function msToMin(milliseconds: number): number {
  return milliseconds / msPerMinute;
}

/** The time of day on this device's clock. */
export function getMinutes(date: Date): number {
  return date.getHours() * 60 + date.getMinutes();
}

/** The same day with this device's clock at the given time of day. */
export function setMinutes(date: Date, minutes: number): Date {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate(), 0, minutes);
}

/** The timestamp at which this device's clock shows the given time of day. */
export function getTime(date: DateValue, minutes: number | string): number {
  return setMinutes(parseApiDate(date), Number(minutes)).getTime();
}

/** The moment at which the clocks of the zone show the given time of day. */
export function localDateTime(date: DateValue, minutes: number, zone: string = TimeZone.Brussels): Date {
  const on = parseApiDate(date);
  return new Date(momentOf(Date.UTC(on.getFullYear(), on.getMonth(), on.getDate(), 0, minutes), zone));
}

/** What the clocks of the zone show now, in minutes from midnight of a day: on the next day 1440 and more. */
export function minutesInto(date: DateValue, now = new Date(), zone: string = TimeZone.Brussels): number {
  const on = parseApiDate(date);
  return msToMin(clockOf(now.getTime(), zone) - Date.UTC(on.getFullYear(), on.getMonth(), on.getDate()));
}

/** Minutes that really pass between two times of day: one hour more or less when the clocks change. */
export function minuteInterval(date: DateValue, start: number, stop: number, zone: string = TimeZone.Brussels): number {
  return msToMin(localDateTime(date, stop, zone).getTime() - localDateTime(date, start, zone).getTime());
}

export function hourInterval(date: DateValue, start: number, stop: number): number {
  return minuteInterval(date, start, stop) / 60;
}

/** The time of day (0 to 1439) that the clocks of the zone show some minutes after the start. */
export function addIntervalMinute(
  date: DateValue,
  start: number,
  add: number,
  zone: string = TimeZone.Brussels,
): number {
  const end = localDateTime(date, start, zone).getTime() + minToMs(add);
  return msToMin(clockOf(end, zone) % msPerDay);
}

/** Milliseconds between two dates whose clock times are meant in the zone. */
export function getDiff(first: Date, second: Date, zone: string = TimeZone.Brussels): number {
  const [from, to] = [first, second].map((date) =>
    momentOf(date.getTime() - date.getTimezoneOffset() * msPerMinute, zone),
  );
  return to - from;
}

/**
 * The moment at which the zone's clocks show a time, both in milliseconds, the clock time written as if it were UTC.
 * A time that a clock change repeats means the second one; one that it skips lies as long after the change as it says.
 */
function momentOf(clock: number, zone: string): number {
  const [before, after] = [clock - msPerDay, clock + msPerDay].map((near) => offsetAt(near, zone));
  const onNewTime = clock - after;
  return offsetAt(onNewTime, zone) === after ? onNewTime : clock - before;
}

function offsetAt(moment: number, zone: string): number {
  return clockOf(moment, zone) - Math.floor(moment / 1000) * 1000;
}

const formats = new Map<string, Intl.DateTimeFormat>();

function clockOf(moment: number, zone: string): number {
  let format = formats.get(zone);
  if (!format) {
    format = new Intl.DateTimeFormat('en-GB', {
      timeZone: zone,
      hourCycle: 'h23',
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
    formats.set(zone, format);
  }
  const fields: Record<string, number> = {};
  for (const { type, value } of format.formatToParts(moment)) fields[type] = Number(value);
  const { year, month, day, hour, minute, second } = fields;
  return Date.UTC(year, month - 1, day, hour, minute, second);
}
