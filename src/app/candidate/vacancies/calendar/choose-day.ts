import { isSameISOWeek, max, min, startOfToday } from 'date-fns';

/**
 * The day to show: the one that the candidate chose, for as long as its week shows; else the first that has something,
 * or the first of the week. Never one that is over.
 */
export function chooseDay(chosen: Date, shown: Date, marked: readonly Date[], today = startOfToday()): Date {
  const isShown = (day: Date) => isSameISOWeek(day, shown);
  const inWeek = marked.filter(isShown);
  const day = isShown(chosen) ? chosen : inWeek.length ? min(inWeek) : shown;
  return isShown(today) ? max([day, today]) : day;
}
