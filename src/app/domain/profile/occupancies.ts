import { type DateValue, isSameDay, parseApiDate } from '#core/common/dates/dates';
import type { AvailabilityState } from '#core/common/work/candidate-kinds';

/** Hours in which a candidate can work, or a day on which they can't, as the backend stores it. */
export interface Occupancy {
  readonly id: number;
  readonly at: DateValue;
  /** Minutes from midnight. */
  readonly from: number;
  readonly to: number;
  readonly type: AvailabilityState;
  readonly candidate: number;
}

export function ofDay(occupancies: readonly Occupancy[], day: Date): Occupancy[] {
  return occupancies.filter(({ at }) => isSameDay(parseApiDate(at), day)).sort((one, other) => one.from - other.from);
}
