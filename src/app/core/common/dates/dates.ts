import { addHours, differenceInCalendarDays, isSameDay, startOfDay } from 'date-fns';

export { addDays, addHours, addMinutes, addSeconds, isSameDay } from 'date-fns';

/** A date, a timestamp in milliseconds, or a text from the backend. */
export type DateValue = Date | number | string;

/** A text that holds only a day ("2025-3-7", "2025-03-07") means that day here, not midnight in Greenwich. */
export function parseApiDate(value: DateValue): Date {
  const day = typeof value === 'string' && /^(\d{4})-(\d{1,2})-(\d{1,2})$/.exec(value.trim());
  return day ? new Date(Number(day[1]), Number(day[2]) - 1, Number(day[3])) : new Date(value);
}

/** Earliest first. */
export function sortedByDay<One extends { readonly at?: DateValue }>(days: readonly One[]): One[] {
  const timeOf = ({ at = '' }: One) => parseApiDate(at).getTime();
  return [...days].sort((one, other) => timeOf(one) - timeOf(other));
}

export function dateTimeToDateString(value: DateValue): string {
  const { year, month, day } = dayFields(value);
  return `${year}-${month}-${day}`;
}

/** A moment for the backend. At noon it is on the same day in every zone of the app's countries and around them. */
export function toNoon(day: DateValue): string {
  return addHours(startOfDay(parseApiDate(day)), 12).toISOString();
}

/** Knows "dd/mm/yyyy" and "ddmmyy"; any other format gives the same text as `dateTimeToDateString`. */
export function dateTimeToDateFormatString(value: DateValue, format: string): string {
  const { year, month, day } = dayFields(value);
  if (format === 'dd/mm/yyyy') return `${day}/${month}/${year}`;
  if (format === 'ddmmyy') return `${day}${month}${year.slice(2, 4)}`;
  return dateTimeToDateString(value);
}

/** 5 March is "5/3". */
export function getDaySlashMonthFrom(value: DateValue): string {
  const date = parseApiDate(value);
  return `${date.getDate()}/${date.getMonth() + 1}`;
}

function dayFields(value: DateValue) {
  const date = parseApiDate(value);
  const twoDigits = (field: number) => String(field).padStart(2, '0');
  return {
    year: String(date.getFullYear()),
    month: twoDigits(date.getMonth() + 1),
    day: twoDigits(date.getDate()),
  };
}

/** The day without its clock time. */
export function fromDate(date: Date): Date {
  return startOfDay(date);
}

export function getToday(): Date {
  return startOfDay(new Date());
}

/** This very moment. */
export function getZoz(): Date {
  return new Date();
}

export function isToday(value: DateValue): boolean {
  return isSameDay(parseApiDate(value), new Date());
}

export function isPastDay(value: DateValue): boolean {
  return diffInDays(new Date(), parseApiDate(value)) < 0;
}

/** Signed, with fractions. */
export function diffInMin(first: Date, second: Date): number {
  return (second.getTime() - first.getTime()) / 60_000;
}

/** Calendar days from the first date to the second, whatever the clock says on either. */
export function diffInDays(first: Date, second: Date): number {
  return differenceInCalendarDays(second, first);
}

/** Weeks between two dates, rounded and without sign. */
export function diffInWeeks(first: Date, second: Date): number {
  return Math.round(Math.abs(diffInDays(first, second)) / 7);
}

export function getAge(birthDate: DateValue | null | undefined, today = new Date()): number {
  if (!birthDate) return 0;
  const born = parseApiDate(birthDate);
  const monthsToGo = born.getMonth() - today.getMonth();
  const birthdayToCome = monthsToGo > 0 || (monthsToGo === 0 && born.getDate() > today.getDate());
  return today.getFullYear() - born.getFullYear() - (birthdayToCome ? 1 : 0);
}

export function dateSortCallback(ascending = true): (first: Date, second: Date) => number {
  return (first, second) => (ascending ? 1 : -1) * (first.getTime() - second.getTime());
}

/** The latest year that date pickers offer. */
export function currentYearPlus(years = 10): number {
  return new Date().getFullYear() + years;
}
