import { isSameISOWeek, min, startOfDay } from 'date-fns';
import { mondayOfTheWeek } from '#core/common/dates/weeks';

/**
 * Which day of a week to show first: the asked one if there is something, else the next with something. A week that is
 * over and empty begins with its Monday.
 */
export function getFirstVacancyForWeek(asked: Date, planned: readonly Date[], today = new Date()): Date {
  const inWeek = planned.filter((day) => isSameISOWeek(day, asked));
  if (!inWeek.length) return mondayOfTheWeek(today) <= asked ? asked : mondayOfTheWeek(asked);
  const toCome = inWeek.filter((day) => startOfDay(day) >= startOfDay(asked));
  return toCome.length ? min(toCome) : asked;
}
