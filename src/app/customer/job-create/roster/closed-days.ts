import type { ApiOpeningHours } from '#api/core/models/customers';
import { addDays, type DateValue, parseApiDate } from '#core/common/dates/dates';
import { type WeekDay, weekDaysFromMonday, weekDaysFromSunday } from '#core/common/dates/weekdays';

/** Days of the week on which nobody can work: the period has none, or the place is closed. */
export function closedDays(from: DateValue, to: DateValue, openingHours?: ApiOpeningHours): WeekDay[] {
  const [first, last] = [parseApiDate(from), parseApiDate(to)];
  const days = weekDaysFromMonday.map((_, distance) => addDays(first, distance)).filter((day) => day <= last);
  const inPeriod = new Set<WeekDay>(days.map((day) => weekDaysFromSunday[day.getDay()]));
  return weekDaysFromMonday.filter((day) => !inPeriod.has(day) || (openingHours && !openingHours[day]));
}
