import { type DateValue, diffInDays, parseApiDate } from '#core/common/dates/dates';
import type { ValueOf } from '#core/common/values/value-of';

export const InvoiceExpiryType = { Normal: 'N', WithInThreeDays: 'O', Expired: 'R' } as const;
export type InvoiceExpiryType = ValueOf<typeof InvoiceExpiryType>;

/** How many days are left, or have passed since. An invoice that is due today counts as expired. */
export function judgeDueDate(duedate: DateValue, today: Date): { dueDays: number; alertType: InvoiceExpiryType } {
  const days = diffInDays(today, parseApiDate(duedate));
  if (days > 3) return { dueDays: days, alertType: InvoiceExpiryType.Normal };
  if (days > 0) return { dueDays: days, alertType: InvoiceExpiryType.WithInThreeDays };
  return { dueDays: Math.abs(days), alertType: InvoiceExpiryType.Expired };
}
