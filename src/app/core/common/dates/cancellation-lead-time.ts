import { localDateTime, msToMin } from './clock-times';
import { Country } from '../places/country';
import { diffInDays } from './dates';

/**
 * Whether a candidate who cancels now does so early enough: 3 calendar days in France, else 72 hours before the
 * work begins, wherever the phone is.
 */
export function isFarEnoughAhead(now: Date, day: Date, startMinutes: number, country: Country): boolean {
  if (country === Country.France) return diffInDays(now, day) >= 3;
  return msToMin(localDateTime(day, startMinutes).getTime() - now.getTime()) / 60 >= 72;
}
