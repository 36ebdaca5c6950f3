import { startOfDay } from 'date-fns';
import { addDays, isSameDay } from '#core/common/dates/dates';

/** Times are minutes of the day. */
export interface InterviewTimes {
  readonly start: number;
  readonly end: number;
}

/** The candidate needs some hours to see the invitation. */
const interviewBlockHrs = 3;
const openingTime = 8 * 60;
export const lastStart = 23 * 60 + 45;
const quarter = 15;
const shortest = quarter;
const longest = 60;

/** On any day but today an interview can start at any time. */
export function earliestStart(day: Date, now: Date): number {
  if (!isSameDay(day, now)) return 0;
  return (now.getHours() + interviewBlockHrs) * 60 + Math.ceil(now.getMinutes() / quarter) * quarter;
}

/** Late in the evening nothing is left of today. */
export function firstDay(now: Date): Date {
  const today = startOfDay(now);
  return earliestStart(today, now) > lastStart ? addDays(today, 1) : today;
}

export function firstTimes(day: Date, now: Date): InterviewTimes {
  const start = isSameDay(day, now) ? earliestStart(day, now) : openingTime;
  return { start, end: start + shortest };
}

/** A new start drags the end along. */
export function withFittingEnd({ start, end }: InterviewTimes): InterviewTimes {
  return { start, end: Math.min(Math.max(end, start + shortest), start + longest) };
}

export function isTooLong({ start, end }: InterviewTimes): boolean {
  return end - start > longest;
}

/** The hours that a clock shows from one time to another. */
export function calcAllowedHours(first: number, last: number): number[] {
  const from = Math.floor(first / 60);
  const count = Math.max(0, Math.floor(last / 60) - from + 1);
  return Array.from({ length: count }, (_, index) => (from + index) % 24);
}
