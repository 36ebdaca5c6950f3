import { localDateTime, minutesInto } from '#core/common/dates/clock-times';
import { HireStatus, UntouchedHireStatus } from '#core/common/work/hire-status';
import {
  firstStart,
  getShiftDuration,
  lastStop,
  type ShiftPart,
  type ShiftTiming,
} from '#core/common/dates/shift-timing';
import type { ClockOutShift } from '#domain/jobs/clock-records';

type Worked = Pick<ClockOutShift, 'at' | 'parts' | 'status' | 'nett'>;

/** Minutes after the end in which people can still clock out. */
const grace = 240;

const open: readonly HireStatus[] = [...UntouchedHireStatus, HireStatus.ClockedIn];

export function canNotClockOut({ at, parts, status }: Omit<Worked, 'nett'>, now = new Date()): boolean {
  return !open.includes(status) || minutesInto(at, now) >= lastStop([...parts]) + grace;
}

/** Whether the company has said how the shift went: then candidates have no hours to give any more. */
export const isSettled = ({ status }: Pick<Worked, 'status'>): boolean =>
  status !== HireStatus.ClockedOut && !open.includes(status);

export function shiftStarted({ at, parts }: ShiftTiming, now = new Date()): boolean {
  const minutes = minutesInto(at, now);
  return minutes >= firstStart([...parts]) && minutes < lastStop([...parts]) + grace;
}

/** Afterwards there is nothing to clock in for. */
export const isUnderWay = (shift: ShiftTiming, now = new Date()): boolean =>
  shiftStarted(shift, now) && minutesInto(shift.at, now) < lastStop([...shift.parts]);

/** Seconds that have really passed since the start, negative before it. */
export function getWorkedTime({ at, parts }: Pick<Worked, 'at' | 'parts'>, now = new Date()): number {
  return Math.round((now.getTime() - localDateTime(at, firstStart([...parts])).getTime()) / 1000);
}

/** The part of the day's pay that is earned, from 0 to 1. */
export function shareEarned(shift: Pick<Worked, 'at' | 'parts'>, workedSeconds: number): number {
  const planned = getShiftDuration(shift) * 60;
  return planned > 0 ? Math.min(Math.max(workedSeconds / planned, 0), 1) : 0;
}

/** The parts of a shift that ends now. Those that had yet to begin fall away; before the start, all stay. */
export function partsUntil(parts: readonly ShiftPart[], now: number): ShiftPart[] {
  const begun = [...parts].sort((one, other) => one.start - other.start).filter(({ start }) => start < now);
  if (!begun.length) return [...parts];
  return begun.map((part, index) => (index < begun.length - 1 ? part : { ...part, stop: now }));
}
