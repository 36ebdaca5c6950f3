import { minuteInterval } from '#core/common/dates/clock-times';
import type { DateValue } from '#core/common/dates/dates';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { formatTimeRange } from '#core/common/dates/time-texts';
import { sum } from '#core/common/values/values';

/** A stretch of work in minutes from the day's midnight. One that runs past midnight stops above 1440. */
export interface TimeSlot {
  readonly from: number;
  readonly to: number;
  /** Unpaid minutes inside the slot. */
  readonly break?: number | null;
  /** Only once the backend knows the slot. */
  readonly id?: number;
}

/** A slot as requests carry it. */
export interface TimeSlotRequest {
  readonly from: number;
  readonly to: number;
  readonly break: number | null;
}

export const minutesPerDay = 24 * 60;

/** On a certain day these are the minutes that really pass, even in the nights when the clocks change. */
function timeSlotDuration({ from, to, break: pause }: TimeSlot, at?: DateValue): number {
  const stop = to < from ? to + minutesPerDay : to;
  return (at === undefined ? stop - from : minuteInterval(at, from, stop)) - (pause ?? 0);
}

/** The same as part of a shift. */
export function toShiftPart({ from: start, to: stop, break: pause }: TimeSlot): ShiftPart {
  return { start, stop, ...(pause && { break: pause }) };
}

/** Slots of a backend that writes a night as 22:00 to 06:00 of the same day. */
export function placeStops<Slot extends TimeSlot>(slots: readonly Slot[]): Slot[] {
  return slots.map((slot) => (slot.to < slot.from ? { ...slot, to: slot.to + minutesPerDay } : slot));
}

/** The minutes worked on a day. */
export function sumSlotDurations(slots: readonly TimeSlot[], at?: DateValue): number {
  return sum(slots, (slot) => timeSlotDuration(slot, at));
}
function getSlotBreak({ break: pause }: TimeSlot): number | undefined {
  return pause || undefined;
}
export function formatTimeSlots(slots: readonly TimeSlot[], separator = ' - '): string {
  return slots.map(({ from, to }) => formatTimeRange(from, to)).join(separator);
}

export function sortSlotsByStart<Slot extends TimeSlot>(slots: readonly Slot[]): Slot[] {
  return [...slots].sort((first, second) => first.from - second.from);
}

/** A break of 0 is no break. */
export function isSameSlot(first: TimeSlot, second: TimeSlot): boolean {
  return first.from === second.from && first.to === second.to && getSlotBreak(first) === getSlotBreak(second);
}

export function areSameSlots(first: readonly TimeSlot[], second: readonly TimeSlot[]): boolean {
  return first.length === second.length && first.every((slot, index) => isSameSlot(slot, second[index]));
}

export function toSlotRequests(slots: readonly TimeSlot[] | null | undefined): TimeSlotRequest[] {
  return (slots ?? []).map((slot) => ({ from: slot.from, to: slot.to, break: getSlotBreak(slot) ?? null }));
}
