import { minutesPerDay, sortSlotsByStart, type TimeSlot } from './time-slot';

const noonOfNextDay = 1.5 * minutesPerDay;

export function hasSlotWithSameStartAndEnd(slots: readonly TimeSlot[]): boolean {
  return slots.some(({ from, to }) => from === to);
}

/** Whether the work of a night goes on after noon. */
export function passesNoonAfterMidnight(
  slots: readonly TimeSlot[],
  canGoOverMidnight: boolean,
  canPassNoonAfterMidnight: boolean,
): boolean {
  if (!canGoOverMidnight || canPassNoonAfterMidnight) return false;
  return (
    slots.some(({ from, to }) => to > minutesPerDay || to < from) &&
    slots.some(({ from, to }) => from >= noonOfNextDay || to > noonOfNextDay)
  );
}

/** Slots that only touch don't overlap. */
export function hasOverlappingSlots(slots: readonly TimeSlot[]): boolean {
  const spans = sortSlotsByStart(slots).map(({ from, to }) => ({ from, to: to < from ? to + minutesPerDay : to }));
  return spans.some(({ from }, index) => spans.slice(0, index).some(({ to }) => from < to));
}

/** Whether a break leaves nothing to work. */
export function isBreakTooLong({ from, to, break: pause }: TimeSlot): boolean {
  const length = to > from ? to - from : to + minutesPerDay - from;
  return !!pause && pause >= length;
}
