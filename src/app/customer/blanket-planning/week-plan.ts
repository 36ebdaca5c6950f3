import type { ApiPlanningAvailability } from '#api/core/models/blanket-work';
import type { ApiOpeningHours } from '#api/core/models/customers';
import { addDays, type DateValue, diffInDays, isSameDay, parseApiDate } from '#core/common/dates/dates';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { type WeekDay, weekDaysFromMonday } from '#core/common/dates/weekdays';
import { minutesPerDay } from '#domain/time-slots/time-slot';

/** One day of the week that is planned, and what speaks for or against work on it. */
export interface PlannableDay {
  readonly name: WeekDay;
  readonly date: Date;
  readonly open?: ApiOpeningHours[WeekDay];
  /** The hours in which the candidate can come. Nothing when it is the whole day. */
  readonly free?: readonly ShiftPart[];
  readonly obstacle?: 'outsideContract' | 'closed' | 'unavailable';
}

interface Circumstances {
  readonly contract: { readonly from: DateValue; readonly to: DateValue };
  readonly openingHours?: ApiOpeningHours;
  readonly availabilities: readonly ApiPlanningAvailability[];
}

export function daysToPlan(monday: Date, { contract, openingHours, availabilities }: Circumstances): PlannableDay[] {
  return weekDaysFromMonday.map((name, distance) => {
    const date = addDays(monday, distance);
    const open = openingHours?.[name];
    const known = availabilities.find(({ at }) => isSameDay(parseApiDate(at), date));
    const isInContract =
      diffInDays(parseApiDate(contract.from), date) >= 0 && diffInDays(date, parseApiDate(contract.to)) >= 0;
    if (!isInContract) return { name, date, open, obstacle: 'outsideContract' };
    if (openingHours && !open) return { name, date, open, obstacle: 'closed' };
    if (known?.unavailable === 'Unavailable') return { name, date, open, obstacle: 'unavailable' };
    return { name, date, open, ...(known?.unavailable && { free: gapsBetween(known.unavailableParts) }) };
  });
}

/** What is left of the day. */
export function gapsBetween(parts: readonly ShiftPart[]): ShiftPart[] {
  const taken = [...parts].sort((first, second) => first.start - second.start);
  const gaps: ShiftPart[] = [];
  let end = 0;
  for (const { start, stop } of [...taken, { start: minutesPerDay, stop: minutesPerDay }]) {
    if (start > end) gaps.push({ start: end, stop: start });
    end = Math.max(end, stop);
  }
  return gaps;
}
