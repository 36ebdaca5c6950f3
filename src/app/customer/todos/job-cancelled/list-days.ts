import { getDaySlashMonthFrom } from '../../../core/common/dates';

/** "5/3", "5/3 & 6/3", "5/3, 6/3 & 7/3". */
export function listDays(dates: readonly string[]): string {
  const days = dates.map(getDaySlashMonthFrom);
  const last = days.pop() ?? '';
  return days.length ? `${days.join(', ')} & ${last}` : last;
}
