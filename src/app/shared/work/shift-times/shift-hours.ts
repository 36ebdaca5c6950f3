import type { DateValue } from '#core/common/dates/dates';
import { firstStart, lastStop, type ShiftPart } from '#core/common/dates/shift-timing';
import { minutesPerDay } from '#domain/time-slots/time-slot';

/** What the editor of a shift's hours reads and writes. */
export interface EditableShift {
  /** In the nights when the clocks change, an hour more or less is worked. */
  readonly at?: DateValue;
  /** Older records carry the list as JSON. */
  parts: ShiftPart[] | string;
  /** One stretch of work, stored as the two parts around its break. */
  hasbreak: boolean;
  /** Hours that need no break. */
  readonly maxshift?: number;
  readonly minbreak?: number;
}

/** The hours as people see them: a break lies inside the one part. */
export interface ShiftHours {
  parts: ShiftPart[];
  break: number;
  hasbreak: boolean;
  readonly maxshift: number;
  minbreak: number;
  /** The parts as they came. */
  readonly given: ShiftPart[];
}

export function toShiftHours(shift: EditableShift): ShiftHours {
  const parts = typeof shift.parts === 'string' ? (JSON.parse(shift.parts) as ShiftPart[]) : shift.parts;
  const { hasbreak, maxshift, minbreak } = shift;
  const hours = { parts, break: 0, hasbreak, maxshift: maxshift || 6, minbreak: minbreak ?? 15, given: parts };
  const [first] = parts;
  if (parts.length === 1 && first.break) {
    const { start, stop, break: pause } = first;
    return { ...hours, parts: [{ start, stop }], break: pause, hasbreak: true };
  }
  // Only a single break fits into one part. With several, each stretch of work stays a part.
  if (!hasbreak || parts.length !== 2) return hours;
  const whole = { start: firstStart(parts), stop: lastStop(parts) };
  return { ...hours, parts: [whole], break: parts[1].start - parts[0].stop };
}

/** The two parts around a break in the middle. */
export function splitByBreak({ start, stop }: ShiftPart, pause: number): ShiftPart[] {
  const breakStart = start + Math.round((stop - start) / 2) - Math.round(pause / 2);
  return [
    { start, stop: breakStart },
    { start: breakStart + pause, stop },
  ];
}

/** The two parts around the break: where it was before, as long as nobody changes start, end or break. */
export function partsAroundBreak({ parts: [whole], break: pause, given }: ShiftHours): ShiftPart[] {
  const isUnchanged =
    given.length === 2 &&
    firstStart(given) === whole.start &&
    lastStop(given) === whole.stop &&
    given[1].start - given[0].stop === pause;
  return isUnchanged ? given : splitByBreak(whole, pause);
}

/** Whether work remains before and after the break. */
export function hasRoomForBreak(part: ShiftPart, pause: number): boolean {
  return splitByBreak(part, pause).every(({ start, stop }) => start < stop);
}

/**
 * Sets a start or stop to a time on the clock, on the day that makes sense: a night that began late began after midnight,
 * while a plan can be moved to the morning before. Tells whether that changed anything.
 */
export function changeTime(
  parts: readonly ShiftPart[],
  index: number,
  field: 'start' | 'stop',
  clockTime: number,
  isPlan = true,
): boolean {
  const part = parts[index];
  const beginsLate = !isPlan && !index && clockTime < part.start && clockTime + minutesPerDay < part.stop;
  const earliest = field === 'stop' ? part.start : beginsLate ? minutesPerDay : index && parts[index - 1].stop;
  const time = clockTime < earliest ? clockTime + minutesPerDay : clockTime;
  if (time === part[field]) return false;
  if (field === 'start') part.stop = stopAfter(time, part.stop);
  part[field] = time;
  return true;
}

function stopAfter(start: number, stop: number): number {
  if (stop < start) return stop + minutesPerDay;
  const dayBefore = stop - minutesPerDay;
  return dayBefore > 0 && dayBefore >= start ? dayBefore : stop;
}

/** Puts parts on the next day, or back from it, after others have moved. */
export function settleDays(parts: readonly ShiftPart[]): void {
  parts.forEach((part, index) => {
    if (part.start > minutesPerDay && part.stop < part.start) part.stop += minutesPerDay;
    if (!index || part.start - parts[index - 1].stop <= minutesPerDay) return;
    if (part.start > minutesPerDay) part.start -= minutesPerDay;
    if (part.stop > minutesPerDay) part.stop -= minutesPerDay;
  });
}

/** Minutes out of "09:30", "9h30", "9u30", "930" or "9"; undefined for anything else. */
export function readClockTime(text: string): number | undefined {
  const [, hours, minutes = 0] = /^(\d{1,2})[:.hu]?([0-5]\d)?$/.exec(text.trim()) ?? [];
  const total = Number(hours) * 60 + Number(minutes);
  return total < minutesPerDay ? total : undefined;
}

/** As for a time on the clock, but "30" are minutes. */
export function readLength(text: string): number | undefined {
  return /^\d{1,2}$/.test(text.trim()) ? Number(text) : readClockTime(text);
}
