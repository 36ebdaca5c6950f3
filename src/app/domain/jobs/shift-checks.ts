import type { DateValue } from '#core/common/dates/dates';
import { diffInDays, isSameDay, parseApiDate } from '#core/common/dates/dates';
import { sameHours, type ShiftPart } from '#core/common/dates/shift-timing';

/** Unless it says otherwise, a check is true when the shifts are not acceptable. */

const minutesPerDay = 24 * 60;
const noonOfNextDay = 1.5 * minutesPerDay;

interface Day {
  readonly parts: readonly ShiftPart[];
}
interface DatedDay extends Day {
  readonly at: DateValue;
}
type Days = readonly Day[];

const somePart = (days: Days, test: (part: ShiftPart) => boolean) => days.some(({ parts }) => parts.some(test));
const netLength = ({ start, stop, break: pause }: ShiftPart) => stop - start - (pause ?? 0);

export function shiftsHaveOverlappingParts(days: Days): boolean {
  return days.some(({ parts }) => partsOverlap(parts));
}

/** Parts that touch overlap, too: without a pause they are one. */
export function partsOverlap(parts: readonly ShiftPart[]): boolean {
  return sortedBy('stop', parts).some((part, index, sorted) => index > 0 && part.start <= sorted[index - 1].stop);
}

export function shiftsHaveTooShortBreak(days: Days, minimum: number): boolean {
  return Boolean(minimum) && days.some(({ parts }) => partsHaveTooShortBreak(parts, minimum));
}

/** A pause between two parts is held to the same minimum as a break inside one; no break at all is fine. */
export function partsHaveTooShortBreak(parts: readonly ShiftPart[], minimum: number): boolean {
  if (parts.some((part) => part.break && isPartBreakTooShort(part, minimum))) return true;
  return sortedBy('start', parts).some(
    ({ start }, index, sorted) => index > 0 && start - sorted[index - 1].stop < minimum,
  );
}

function isPartBreakTooShort({ break: pause }: ShiftPart, minimum: number): boolean {
  return (pause ?? -1) < minimum;
}

export function shiftsAreEmpty(days: Days): boolean {
  return !days.length || days.some(({ parts }) => !parts.length);
}

export function shiftsHaveIncompleteParts(days: readonly { parts: readonly Partial<ShiftPart>[] }[]): boolean {
  return days.some(({ parts }) =>
    parts.some(({ start, stop, break: pause }) => [start, stop, pause].some((value) => (value ?? null) === null)),
  );
}

export function shiftsHaveEmptyPart(days: Days): boolean {
  return somePart(days, ({ start, stop }) => start === stop);
}

export function shiftsHavePartShorterThan(days: Days, minimum: number): boolean {
  return somePart(days, (part) => netLength(part) < minimum);
}

export function shiftsHavePartLongerThan(days: Days, maximum: number): boolean {
  return somePart(days, (part) => netLength(part) > maximum);
}

/** True when acceptable, for hours that need no pause: each part takes time, none begins in another, and all fit into a day. */
export function hasPossibleHours({ parts }: Day): boolean {
  const isWithinDay = latestStop(parts) - earliestStart(parts) <= minutesPerDay;
  return isWithinDay && parts.every(({ start, stop }) => start < stop) && !partsHaveTooShortBreak(parts, 0);
}

export function shiftsEndAfterNextDay(days: Days): boolean {
  return somePart(days, ({ stop }) => stop > noonOfNextDay);
}

/** Whether a night's work runs into the next day's. Counted on the clock on the wall, which may skip or repeat an hour. */
export function consecutiveShiftsOverlap(days: readonly DatedDay[]): boolean {
  if (!days.length) return false;
  const firstDay = parseApiDate(days[0].at);
  return days
    .map(({ at, parts }) => {
      const midnight = diffInDays(firstDay, parseApiDate(at)) * minutesPerDay;
      return { start: midnight + earliestStart(parts), stop: midnight + latestStop(parts) };
    })
    .sort((first, second) => first.start - second.start)
    .some(({ start }, index, sorted) => index > 0 && sorted[index - 1].stop > start);
}

/** Whether two shifts fall on the same day and overlap or touch, whatever pauses they have. */
export function hasOverlappingShifts(shifts: readonly DatedDay[]): boolean {
  return shifts.some((shift, index) => shifts.slice(index + 1).some((other) => shiftsOverlapSameDay(shift, other)));
}

function shiftsOverlapSameDay(first: DatedDay, second: DatedDay): boolean {
  return (
    isSameDay(parseApiDate(first.at), parseApiDate(second.at)) &&
    earliestStart(first.parts) <= latestStop(second.parts) &&
    earliestStart(second.parts) <= latestStop(first.parts)
  );
}

export function isPeriodShorterThan(start: DateValue, end: DateValue, minimumDays: number): boolean {
  return diffInDays(parseApiDate(start), parseApiDate(end)) < minimumDays;
}

function isOutsideRange(value: number, minimum: number, maximum: number): boolean {
  return value < minimum || value > maximum;
}

/** True when acceptable: each day has the same parts as the first. */
export function allShiftDaysIdentical(days: Days): boolean {
  const [first, ...others] = days.map(({ parts }) => sortedBy('stop', parts));
  return others.every((parts) => sameHours(parts, first));
}

const sortedBy = (time: 'start' | 'stop', parts: readonly ShiftPart[]) =>
  [...parts].sort((first, second) => first[time] - second[time]);
const earliestStart = (parts: readonly ShiftPart[]) =>
  parts.length ? Math.min(...parts.map(({ start }) => start)) : 0;
const latestStop = (parts: readonly ShiftPart[]) => Math.max(0, ...parts.map(({ stop }) => stop));

/** Their names in the steps of a new vacancy. */
export {
  allShiftDaysIdentical as hasSameScheduleEachDay,
  consecutiveShiftsOverlap as hasOvernightOverlap,
  isOutsideRange as isOutsideLimits,
  shiftsAreEmpty as hasNoDays,
  shiftsEndAfterNextDay as hasNightSlotAfterLimit,
  shiftsHaveEmptyPart as hasEmptyParts,
  shiftsHaveIncompleteParts as hasIncompleteParts,
  shiftsHaveOverlappingParts as hasOverlappingParts,
  shiftsHavePartLongerThan as hasPartsLongerThan,
  shiftsHavePartShorterThan as hasPartsShorterThan,
  shiftsHaveTooShortBreak as hasInvalidBreaks,
};
