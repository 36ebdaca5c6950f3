import type { DateValue } from './dates';
import { parseApiDate } from './dates';
import type { ShiftPart } from './shift-timing';

export {
  getBreakDuration as breakDuration,
  getPartsDuration as partsDuration,
  getShiftDuration as shiftDuration,
} from './shift-timing';

const endOfDay = 24 * 60;

/** What the busy parts, given in order, leave of a day; a day without any gives nothing. */
export function freeIntervalsOfDay(busy: readonly ShiftPart[]): ShiftPart[] {
  if (!busy.length) return [];
  const starts = [0, ...busy.map(({ stop }) => stop)];
  const stops = [...busy.map(({ start }) => start), endOfDay];
  return starts.map((start, index) => ({ start, stop: stops[index] })).filter(({ start, stop }) => start < stop);
}

/** The first record of each moment. */
export function uniqueByAt<T extends { at: DateValue }>(records: readonly T[]): T[] {
  const seen = new Set<number>();
  return records.filter(({ at }) => {
    const moment = parseApiDate(at).getTime();
    return !seen.has(moment) && seen.add(moment);
  });
}
