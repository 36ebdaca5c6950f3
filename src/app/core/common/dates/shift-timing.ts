import { sum } from '#core/common/values/values';
import { getTime, minuteInterval } from './clock-times';
import { type DateValue, isSameDay, parseApiDate } from './dates';

/**
 * One slot of a shift, in minutes from the midnight of its day. It may end on the next one, at noon at the latest. A
 * break is the gap between two parts, or so many minutes inside one.
 */
export interface ShiftPart {
  /** Only once the backend knows the slot. */
  id?: number;
  start: number;
  stop: number;
  break?: number | null;
}

export interface ShiftTiming {
  readonly at: DateValue;
  readonly parts: readonly ShiftPart[];
}

/** What older records carry in place of `parts`. */
export interface OldShiftTiming {
  start: number;
  end: number;
  start2?: number;
  end2?: number;
  parts?: ShiftPart[];
}

export function sameParts(first: unknown, second: unknown): boolean {
  return JSON.stringify(first) === JSON.stringify(second);
}

/** When somebody works, whatever else the records hold: stored slots have ids of their own. */
export const timesOf = (parts: readonly ShiftPart[]): readonly (readonly number[])[] =>
  parts.map(({ start, stop, break: pause }) => [start, stop, pause ?? 0]);

export const sameHours = (first: readonly ShiftPart[], second: readonly ShiftPart[]): boolean =>
  sameParts(timesOf(first), timesOf(second));

export function isSameTiming(first: ShiftTiming, second: ShiftTiming): boolean {
  // Not every operation writes a day alike.
  const sameDay = String(first.at) === String(second.at) || isSameDay(parseApiDate(first.at), parseApiDate(second.at));
  return sameDay && sameHours(first.parts, second.parts);
}

/** Leaves the list sorted by start. */
export function firstStart(parts: ShiftPart[]): number {
  return sortByStart(parts).at(0)?.start ?? 0;
}

/** The stop of the part that starts last. Leaves the list sorted by start. */
export function lastStop(parts: ShiftPart[]): number {
  return sortByStart(parts).at(-1)?.stop ?? 0;
}

function sortByStart(parts: ShiftPart[]): ShiftPart[] {
  return parts.sort((first, second) => first.start - second.start);
}

/** Minutes worked, as they really pass. */
export function getPartsDuration(at: DateValue, parts: readonly ShiftPart[]): number {
  return sum(parts, ({ start, stop, break: pause }) => minuteInterval(at, start, stop) - (pause ?? 0));
}

export function getPartsDurationH(at: DateValue, parts: readonly ShiftPart[]): number {
  return getPartsDuration(at, parts) / 60;
}

export function getShiftDuration(shift: Partial<ShiftTiming> | null | undefined): number {
  if (shift?.at === undefined || !Array.isArray(shift.parts)) throw new Error('invalid shift');
  return getPartsDuration(shift.at, shift.parts);
}

/** Minutes between the first start and the last stop without work. */
export function getBreakDuration(shift: Partial<ShiftTiming>): number {
  if (shift.at === undefined || !shift.parts?.length) return 0;
  const { at, parts } = shift;
  return minuteInterval(at, parts[0].start, parts[parts.length - 1].stop) - getShiftDuration(shift);
}

/** Whether not all shifts have the same slots. Takes lists and their JSON texts alike. */
export function hasVariableHours(shifts: readonly { parts?: unknown }[]): boolean {
  return shifts.some(({ parts }) => !sameParts(parts, shifts[0].parts));
}

/** When somebody comes, and when they are free again. */
const spanOf = ({ at, parts }: ShiftTiming) => ({
  from: getTime(at, parts.at(0)?.start ?? 0),
  to: getTime(at, parts.at(-1)?.stop ?? 0),
});

/** Of shifts at the same time one person works only one. These are the most hours that somebody can work. */
export function forOnePerson<Shift extends ShiftTiming>(shifts: readonly Shift[]): readonly Shift[] {
  const spans = shifts.map((shift) => ({ shift, ...spanOf(shift) })).sort((one, other) => one.to - other.to);
  // With none of them, with the first that ends, with the first two …
  const best = [{ length: 0, chosen: [] as readonly Shift[] }];
  for (const [index, { shift, from, to }] of spans.entries()) {
    const before = best[spans.slice(0, index).filter((one) => one.to <= from).length];
    // Hours that are still open take no time yet.
    const length = before.length + Math.max(to - from, 1);
    best.push(length > best[index].length ? { length, chosen: [...before.chosen, shift] } : best[index]);
  }
  const { chosen } = best.at(-1)!;
  return shifts.filter((shift) => chosen.includes(shift));
}

/** What is chosen after a tap on a shift. Whoever wants to come then can't come to others at the same time. */
export function toggleShift<Shift extends ShiftTiming>(chosen: readonly Shift[], shift: Shift): readonly Shift[] {
  if (chosen.includes(shift)) return chosen.filter((one) => one !== shift);
  const { from, to } = spanOf(shift);
  const others = chosen.filter((one) => spanOf(one).to <= from || spanOf(one).from >= to);
  return [...others, shift];
}

/** What one person can earn with these shifts. */
export function mostPay<Shift extends ShiftTiming>(shifts: readonly Shift[], payOf: (shift: Shift) => number): number {
  return sum(forOnePerson(shifts), payOf);
}

/** Gives an older record its `parts`. */
export function oldToNew(shift: OldShiftTiming): void {
  const { start, end, start2, end2 } = shift;
  shift.parts = [{ start, stop: end }];
  if (start2 && end2) shift.parts.push({ start: start2, stop: end2 });
}
