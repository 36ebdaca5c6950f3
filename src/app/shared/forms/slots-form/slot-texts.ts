import { minutesToTime, timeToMinutes } from '#core/common/dates/time-texts';
import { minutesPerDay, type TimeSlot } from '#domain/time-slots/time-slot';

/** A slot as its fields show it. */
export interface SlotTexts {
  readonly from: string;
  readonly to: string;
  readonly break: string;
  readonly id: number | null;
}

export function toSlotTexts(slot: Partial<TimeSlot>): SlotTexts {
  const [from, to, pause] = [slot.from, slot.to, slot.break].map((minutes) => minutesToTime(minutes ?? 0));
  return { from, to, break: pause, id: slot.id ?? null };
}

/** An hour after the last slot, for two hours. */
export function nextSlotTexts(last: SlotTexts | undefined): SlotTexts {
  return toSlotTexts({
    from: timeToMinutes(last?.to || '08:00') + 60,
    to: timeToMinutes(last?.to || '17:00') + 180,
  });
}

export function isComplete({ from, to, break: pause }: SlotTexts): boolean {
  return [from, to, pause].every((time) => time.length === 5);
}

export function toTimeSlot({ from, to, break: pause, id }: SlotTexts): TimeSlot {
  const times = { from: timeToMinutes(from), to: timeToMinutes(to), break: timeToMinutes(pause) };
  return id === null ? times : { ...times, id };
}

/** Finds the day of each slot by the order: people fill in their day from start to end. */
export function placeOverMidnight(slots: readonly TimeSlot[], nightUntil = 0): TimeSlot[] {
  let isNextDay = slots.length > 0 && slots[0].from + minutesPerDay < nightUntil;
  let previousStop = 0;
  return slots.map((slot) => {
    const dayStart = isNextDay || slot.from < previousStop ? minutesPerDay : 0;
    const from = slot.from + dayStart;
    let to = slot.to + dayStart;
    if (to < from) {
      to += minutesPerDay;
      isNextDay = true;
    }
    previousStop = to;
    return { ...slot, from, to };
  });
}
