import { differenceInCalendarDays, endOfISOWeek, isSameDay, isSameISOWeek, startOfDay, startOfISOWeek } from 'date-fns';

/** The start, and the end once it is chosen. */
export type DateRange = readonly Date[];

export function weekRangeOf(day: Date): Date[] {
  return [startOfISOWeek(day), startOfDay(endOfISOWeek(day))];
}

export function isSameRange(first: DateRange, second: DateRange): boolean {
  return first.length === second.length && first.every((day, index) => isSameDay(day, second[index]));
}

/** What becomes of the chosen range when the calendar reports other days; nothing while the person still picks. */
export function pickRange(chosen: DateRange, [start, end]: DateRange): Date[] | undefined {
  if (chosen.length === 2 && startsAnew(chosen, start, end)) return [start];
  if (!end) return undefined;
  if (isSameRange(chosen, [start, end])) return [start];
  return [start, isSameISOWeek(start, end) ? end : weekRangeOf(start)[1]];
}

function startsAnew([start, end]: DateRange, newStart: Date, newEnd?: Date): boolean {
  if (isSameDay(newStart, start)) return false;
  return !isSameISOWeek(newStart, end) || (!!newEnd && differenceInCalendarDays(newEnd, newStart) === 7);
}
