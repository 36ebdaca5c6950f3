import { differenceInCalendarMonths } from 'date-fns';
import { type DateValue, parseApiDate } from '#core/common/dates/dates';

/** A flexible contract can be asked for again in the month after next. */
export function mayRequestFlexibleContract(requestedAt: DateValue | null | undefined, now = new Date()): boolean {
  return !requestedAt || differenceInCalendarMonths(now, parseApiDate(requestedAt)) > 1;
}
