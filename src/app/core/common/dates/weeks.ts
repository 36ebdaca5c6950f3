import { addDays, getISOWeek, getISOWeekYear, startOfISOWeek } from 'date-fns';

export interface IsoWeek {
  year: number;
  week: number;
  /** "202605": sorts in the order of time. */
  yearAndWeek: string;
}

export function getWeekNrISO8601(date: Date): IsoWeek {
  const year = getISOWeekYear(date);
  const week = getISOWeek(date);
  return { year, week, yearAndWeek: `${year}${String(week).padStart(2, '0')}` };
}

/** Week 5 of 2026 is 202605. */
export function getWeekAndYearISO8601(date: Date): number {
  return Number(getWeekNrISO8601(date).yearAndWeek);
}

export function getISOWeekDays(week: number, year: number): { monday: Date; sunday: Date } {
  // 4 January always lies in week 1
  const monday = mondayOfTheWeek(new Date(year, 0, 4 + (week - 1) * 7));
  return { monday, sunday: addDays(monday, 6) };
}

/** Midnight of the Monday on or before the date. */
export function mondayOfTheWeek(date: Date): Date {
  return startOfISOWeek(date);
}

/** Midnight of the Monday after this week. */
export function nextWeekMonday(): Date {
  return addDays(mondayOfTheWeek(new Date()), 7);
}

/** The date itself on a Sunday. */
export function nextSunday(date: Date): Date {
  return addDays(date, (7 - date.getDay()) % 7);
}

/** The date itself on a Saturday. */
export function nextSaturday(date: Date): Date {
  return addDays(date, 6 - date.getDay());
}

export function isSunday(weekday: number): boolean {
  return weekday === 0;
}

export function isMonday(weekday: number): boolean {
  return weekday === 1;
}

export function isSaturday(weekday: number): boolean {
  return weekday === 6;
}

export function isWeekday(weekday: number): boolean {
  return weekday >= 1 && weekday <= 5;
}
