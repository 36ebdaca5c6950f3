import { getShiftDuration, type ShiftTiming } from '#core/common/dates/shift-timing';

/** Minutes. */
const longDay = 10 * 60;
const usualDay = 7.6 * 60;
const evening = { from: 17 * 60, to: 19 * 60 };

/** Whether the employer owes a meal: on long days, and on full ones with work in the early evening. */
export function needsFood(shift: ShiftTiming): boolean {
  const minutes = getShiftDuration(shift);
  const hasEvening = shift.parts.some(({ start, stop }) => start >= evening.from && stop <= evening.to);
  return minutes > longDay || (minutes > usualDay && hasEvening);
}
