import { isSameDay, parseApiDate } from '#core/common/dates/dates';
import { weekDaysFromSunday } from '#core/common/dates/weekdays';
import type { ApiOpeningHours } from '#api/core/models/customers';

export interface DayRules {
  readonly allowSunday: boolean;
  readonly allowHoliday: boolean;
  /** Unknown when they could not be read. */
  readonly holidays?: readonly string[];
  readonly openingHours?: ApiOpeningHours;
}

/** Whether people may work on that day: by law for their age, and because the place is open. */
export function canWorkOn(day: Date, { allowSunday, allowHoliday, holidays = [], openingHours }: DayRules): boolean {
  if (day.getDay() === 0 && !allowSunday) return false;
  if (!allowHoliday && holidays.some((holiday) => isSameDay(parseApiDate(holiday), day))) return false;
  return !openingHours || openingHours[weekDaysFromSunday[day.getDay()]] !== null;
}
