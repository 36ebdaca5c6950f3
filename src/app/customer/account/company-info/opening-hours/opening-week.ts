import type { ApiOpeningHours } from '#api/core/models/customers';
import { type WeekDay, weekDaysFromMonday } from '#core/common/dates/weekdays';
import type { LabelledHours } from '#shared/forms/time-ranges/multi-time-range-component';

/** Days that stay open keep their hours. Those of a new day are left to the form. */
export function keepHours(days: readonly WeekDay[], before: readonly LabelledHours[]): readonly LabelledHours[] {
  return days.map((label) => before.find((entry) => entry.label === label) ?? { label, parts: [] });
}

/** As the backend keeps it: each day with its hours, or closed. */
export function toWeek(hours: readonly LabelledHours[]): ApiOpeningHours {
  const days = weekDaysFromMonday.map((day) => {
    const [range] = hours.find(({ label }) => label === day)?.parts ?? [];
    return [day, range ? { start: range.start, stop: range.stop } : null];
  });
  return Object.fromEntries(days) as ApiOpeningHours;
}
