import type { TimeSlot } from '../../../domain/time-slots/time-slot';
import { toTimeOfDay } from '../../../shared/formats/time-pipe';

/** "08:00 – 12:00, 18:00 – 20:00", in the order of the day. */
export function hoursOf(slots: readonly TimeSlot[]): string {
  return [...slots]
    .sort((one, other) => one.from - other.from)
    .map(({ from, to }) => `${toTimeOfDay(from)} – ${toTimeOfDay(to)}`)
    .join(', ');
}
