/** A stretch of work in minutes from the day's midnight. One that runs past midnight stops above 1440. */
export interface TimeSlot {
  readonly from: number;
  readonly to: number;
  /** Unpaid minutes inside the slot. */
  readonly break?: number | null;
  /** Only once the backend knows the slot. */
  readonly id?: number;
}

export function timeSlotDuration({ from, to, break: pause }: TimeSlot): number {
  return to - from - (pause ?? 0) + (to < from ? 1440 : 0);
}

/** The minutes worked on a day. */
export function sumSlotDurations(slots: readonly TimeSlot[]): number {
  return slots.reduce((sum, slot) => sum + timeSlotDuration(slot), 0);
}
export { sumSlotDurations as timeSlotsDuration };

export function getSlotBreak({ break: pause }: TimeSlot): number | undefined {
  return pause || undefined;
}
export { getSlotBreak as timeSlotBreak };
