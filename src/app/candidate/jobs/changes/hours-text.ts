import { formatTimeSlots, sortSlotsByStart, type TimeSlot } from '#domain/time-slots/time-slot';

/** "08:00 – 12:00, 18:00 – 20:00", in the order of the day. */
export function hoursText(slots: readonly TimeSlot[]): string {
  return formatTimeSlots(sortSlotsByStart(slots), ', ');
}
