import { AvailabilityState } from '#core/common/work/candidate-kinds';
import { addDays, isSameDay } from '#core/common/dates/dates';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { mondayOfTheWeek } from '#core/common/dates/weeks';
import { type Occupancy, ofDay } from '#domain/profile/occupancies';

export const numberOfDaysInSelection = 14;

interface TimeSlot {
  readonly from: number;
  readonly to: number;
}

export interface DayAvailability {
  readonly at: Date;
  readonly type: AvailabilityState;
  readonly timeslots: readonly TimeSlot[];
}

/** The hours of a day that the candidate chose, under the day's name. */
export interface DayHours {
  readonly label: string;
  readonly parts: readonly ShiftPart[];
}

const defaultParts: readonly ShiftPart[] = [{ start: 480, stop: 1380 }];
const defaultUnavailableTimeslots: readonly TimeSlot[] = [{ from: 0, to: 1425 }];

/** Next Monday; on a Monday that of the week after. */
export function getFirstSelectableDay(today: Date): Date {
  return mondayOfTheWeek(addDays(today, 7));
}

export function getAllSelectableDays(firstDay: Date): Date[] {
  return Array.from({ length: numberOfDaysInSelection }, (_, index) => addDays(firstDay, index));
}

/** Those that the candidate hasn't taken off. */
export function getFreeDays(days: readonly Date[], told: readonly Occupancy[]): Date[] {
  return days.filter((day) => ofDay(told, day).every(({ type }) => type === AvailabilityState.available));
}

export function getToldHours(
  days: readonly Date[],
  told: readonly Occupancy[],
  nameOf: (day: Date) => string,
): DayHours[] {
  return days
    .map((day) => ({ label: nameOf(day), parts: ofDay(told, day).map(({ from, to }) => ({ start: from, stop: to })) }))
    .filter(({ parts }) => parts.length);
}

/** Days that stay chosen keep their hours. */
export function getMultiTimeRangeInput(labels: readonly string[], previous: readonly DayHours[]): DayHours[] {
  return labels.map((label) => previous.find((day) => day.label === label) ?? { label, parts: defaultParts });
}

export function toDayAvailabilities(
  days: readonly Date[],
  selectedDates: readonly Date[],
  hours: readonly DayHours[],
): DayAvailability[] {
  return days.map((at) => {
    const position = selectedDates.findIndex((date) => isSameDay(date, at));
    return position < 0
      ? { at, type: AvailabilityState.unavailable, timeslots: defaultUnavailableTimeslots }
      : { at, type: AvailabilityState.available, timeslots: getAvailabilityTimeSlots(hours[position].parts) };
  });
}

function getAvailabilityTimeSlots(parts: readonly ShiftPart[]): TimeSlot[] {
  return parts.map(({ start, stop }) => ({ from: start, to: stop }));
}

/** Those whose end doesn't lie after their start, with their day. */
export function findWrongTimeSlots(availabilities: readonly DayAvailability[]) {
  return availabilities
    .filter(({ type }) => type === AvailabilityState.available)
    .flatMap(({ at, timeslots }) => timeslots.filter(({ from, to }) => to <= from).map((slot) => ({ ...slot, at })));
}
