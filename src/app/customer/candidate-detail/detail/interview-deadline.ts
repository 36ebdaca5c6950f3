import { localDateTime } from '#core/common/dates/clock-times';
import { sortedByDay } from '#core/common/dates/dates';
import { firstStart } from '#core/common/dates/shift-timing';
import type { Shift } from '#core/models/shift';

const earlyHours = 8 * 60;

/** Until when an interview makes sense: the start of the last shift, or 8 hours before it when it begins early. */
export function interviewDeadline(shifts: readonly Shift[]): Date | undefined {
  const last = sortedByDay(shifts).at(-1);
  if (!last) return undefined;
  const start = firstStart([...last.parts]);
  return localDateTime(last.at, start < earlyHours ? start - earlyHours : start);
}
