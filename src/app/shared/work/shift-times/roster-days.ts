import type { ShiftPart } from '#core/common/dates/shift-timing';
import { weekDaysFromMonday, type WeekDay } from '#core/common/dates/weekdays';
import type { BlanketRoster, RosterDay, WeeklyRoster } from '#domain/vacancies/blanket-job';
import { toShiftHours } from './shift-hours';
import { isSame, toEditableShift } from './shift-part-form-component';

/** A day on which people work, with the breaks inside its parts. */
export interface RosterEntry {
  readonly dayOfWeek: WeekDay;
  readonly parts: readonly ShiftPart[];
}

/** For the backend, which keeps a break as the gap between two parts. Days that are as before keep theirs where it was. */
export function toFixedRoster(days: readonly RosterEntry[], before: WeeklyRoster = {}): BlanketRoster {
  const known = daysOfRoster(before);
  const entries = weekDaysFromMonday.map((name): [WeekDay, RosterDay | null] => {
    const day = days.find(({ dayOfWeek }) => dayOfWeek === name);
    if (!day) return [name, null];
    const old = known.find(({ dayOfWeek }) => dayOfWeek === name);
    if (old && isSame(old.parts, day.parts)) return [name, before[name]!];
    const { parts, hasbreak: hasBreak } = toEditableShift(day.parts);
    return [name, { parts, hasBreak }];
  });
  return { type: 'fixed', ...Object.fromEntries(entries) };
}

export function daysOfRoster(roster: WeeklyRoster): RosterEntry[] {
  return weekDaysFromMonday.flatMap((dayOfWeek) => {
    const day = roster[dayOfWeek];
    if (!day) return [];
    const { parts, break: pause } = toShiftHours({ parts: [...day.parts], hasbreak: day.hasBreak });
    return [{ dayOfWeek, parts: parts.map((part, index) => ({ ...part, break: index ? 0 : pause })) }];
  });
}
