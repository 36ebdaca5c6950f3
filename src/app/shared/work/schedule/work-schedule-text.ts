import { formatTimeRange } from '#core/common/dates/time-texts';
import { getSlotBreak, sumSlotDurations, type TimeSlot } from '#domain/time-slots/time-slot';

export interface WorkScheduleDay {
  readonly at: Date | string;
  readonly slots: readonly TimeSlot[];
}

export interface WorkScheduleLine {
  /** "09:00 – 17:00" */
  readonly hours: string;
  /** Minutes. */
  readonly pause?: number;
}

/** The slots of the first day. The other days have the same. */
export function workScheduleDaysText(days: readonly WorkScheduleDay[]): WorkScheduleLine[] {
  return (days[0]?.slots ?? []).map((slot) => ({
    hours: formatTimeRange(slot.from, slot.to),
    pause: getSlotBreak(slot),
  }));
}

/** Minutes of work on the first day. */
export function workScheduleDuration(days: readonly WorkScheduleDay[]): number {
  return sumSlotDurations(days[0]?.slots ?? []);
}
