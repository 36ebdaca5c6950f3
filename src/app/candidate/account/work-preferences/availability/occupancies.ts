import { addDays, isSameDay, startOfDay } from 'date-fns';
import { AvailabilityState } from '#core/common/work/candidate-kinds';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import type { Occupancy } from '#domain/profile/occupancies';

interface DayAvailability {
  readonly at: Date;
  readonly type: AvailabilityState;
  /** Only for a day that was stored before. */
  readonly id?: number;
  readonly candidate?: number;
  readonly timeslots: readonly { readonly from: number; readonly to: number }[];
}

/** Days without a gap. */
export interface AvailabilityPeriod {
  readonly startat: Date;
  readonly endat: Date;
}

export const usualHours: readonly ShiftPart[] = [
  { start: 480, stop: 720 },
  { start: 780, stop: 1020 },
];
const wholeDay = { from: 0, to: 1425 };

export function buildPeriods(days: readonly Date[]): AvailabilityPeriod[] {
  const periods: AvailabilityPeriod[] = [];
  for (const day of days.map((one) => startOfDay(one)).sort((one, other) => one.getTime() - other.getTime())) {
    const last = periods.at(-1);
    if (last && isSameDay(addDays(last.endat, 1), day)) periods[periods.length - 1] = { ...last, endat: day };
    else periods.push({ startat: day, endat: day });
  }
  return periods;
}

/** What is sent for the days: their hours, or that the candidate can't come at all. */
export function toAvailabilities(
  days: readonly Date[],
  type: AvailabilityState,
  hours: readonly (readonly ShiftPart[])[],
  [stored]: readonly Occupancy[],
): DayAvailability[] {
  return days.map((at, index) => ({
    at,
    type,
    ...(stored && { id: stored.id, candidate: stored.candidate }),
    timeslots:
      type === AvailabilityState.available
        ? hours[index].map(({ start, stop }) => ({ from: start, to: stop }))
        : [wholeDay],
  }));
}
