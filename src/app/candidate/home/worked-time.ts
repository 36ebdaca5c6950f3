import { differenceInCalendarDays } from 'date-fns';
import { parseApiDate } from '#core/common/dates/dates';

interface ClockedShift {
  readonly at: string;
  readonly newparts: readonly { readonly start: number }[];
}

/** Seconds since the shift began, by the clock on the wall. */
export function workedSeconds({ at, newparts }: ClockedShift, now = new Date()): number {
  const clock = now.getHours() * 3600 + now.getMinutes() * 60 + now.getSeconds();
  const days = differenceInCalendarDays(now, parseApiDate(at)) > 0 ? 1 : 0;
  return days * 86_400 + clock - newparts[0].start * 60;
}
