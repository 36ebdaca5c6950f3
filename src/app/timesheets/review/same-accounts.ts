import { areSameSlots } from '#domain/time-slots/time-slot';
import type { DayAccount } from './timesheet-records';

/** Whether two sides say the same of a day. Without a word on it, the day was worked. */
export function areSameAccounts(first: DayAccount, second: DayAccount): boolean {
  const hasWorked = first.hasWorked ?? true;
  if (hasWorked !== (second.hasWorked ?? true)) return false;
  return !hasWorked || areSameSlots(first.slots, second.slots);
}
