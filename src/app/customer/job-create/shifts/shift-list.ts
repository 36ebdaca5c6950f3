import { isSameDay, parseApiDate, sortedByDay } from '#core/common/dates/dates';
import { getBreakDuration, sameParts, timesOf } from '#core/common/dates/shift-timing';
import { deepCopy } from '#core/common/values/values';
import type { JobShift } from '#core/models/job-shift';

/** A day has one shift for several people with the same hours, or one for each person. */

const isOnDayOf = (day: JobShift) => (shift: JobShift) => isSameDay(parseApiDate(shift.at), parseApiDate(day.at));

export function shiftsOfDay(shifts: readonly JobShift[], day: JobShift): JobShift[] {
  return shifts.filter(isOnDayOf(day));
}

/** The first shift of each day. */
export function firstOfEachDay(shifts: readonly JobShift[]): JobShift[] {
  return sortedByDay(shifts).filter((shift, index, sorted) => !index || !isOnDayOf(sorted[index - 1])(shift));
}

/** One shift a day, all with the hours and people of the first. */
export function withHoursOfFirst(shifts: readonly JobShift[]): JobShift[] {
  const [first] = shifts;
  const people = shiftsOfDay(shifts, first).length;
  const { parts, hasbreak } = first;
  const nr = people > 1 ? people : first.nr;
  return firstOfEachDay(shifts).map((shift) => ({ ...shift, parts: deepCopy(parts), hasbreak, nr, samehours: true }));
}

/** A shift for each person, in place of the one for all. */
export function splitShift(shifts: readonly JobShift[], shift: JobShift): JobShift[] {
  const each = Array.from({ length: shift.nr ?? 1 }, () => ({ ...deepCopy(shift), nr: 1, samehours: false }));
  return shifts.flatMap((one) => (one === shift ? each : one));
}

/** One shift for all people of that day, with the hours of the first. */
export function unsplitShift(shifts: readonly JobShift[], day: JobShift): JobShift[] {
  const people = shiftsOfDay(shifts, day);
  const merged = { ...people[0], nr: people.length, samehours: true };
  return sortedByDay([...shifts.filter((shift) => !people.includes(shift)), merged]);
}

/** One break in the middle may stand anywhere: only its length is chosen. */
export function hasSameHours(first: JobShift, second: JobShift): boolean {
  const spanOf = ({ at, parts, hasbreak }: JobShift) =>
    hasbreak ? [parts[0].start, parts.at(-1)!.stop, getBreakDuration({ at, parts })] : timesOf(parts);
  return isSameDay(parseApiDate(first.at), parseApiDate(second.at)) && sameParts(spanOf(first), spanOf(second));
}

export function isEachDaySame(shifts: readonly JobShift[]): boolean {
  const [first] = shifts;
  return shifts.every(({ parts, nr }) => nr === first.nr && sameParts(parts, first.parts));
}
