import {
  addDays,
  addMonths,
  addWeeks,
  differenceInCalendarISOWeeks,
  endOfMonth,
  isSameDay,
  startOfDay,
  startOfISOWeek,
  startOfMonth,
} from 'date-fns';

/** What the calendar shows at once: a whole month, or a number of weeks from Monday to Sunday. */
export class CalendarPage {
  readonly last: Date;

  private constructor(
    readonly first: Date,
    readonly weeks: number,
  ) {
    this.last = weeks ? addDays(first, weeks * 7 - 1) : startOfDay(endOfMonth(first));
  }

  /** Without a number of weeks it is the month that holds the day. */
  static with(day: Date, weeks = 0): CalendarPage {
    return new CalendarPage(weeks ? startOfISOWeek(day) : startOfMonth(day), weeks);
  }

  /** One list a week. A month always fills six, so that nothing below it moves when the page turns. */
  get rows(): Date[][] {
    const monday = startOfISOWeek(this.first);
    return Array.from({ length: this.weeks || 6 }, (_, week) =>
      Array.from({ length: 7 }, (_, day) => addDays(monday, week * 7 + day)),
    );
  }

  has(day: Date): boolean {
    return startOfDay(day) >= this.first && startOfDay(day) <= this.last;
  }

  turn(pages: number): CalendarPage {
    return this.weeks
      ? new CalendarPage(addWeeks(this.first, pages * this.weeks), this.weeks)
      : new CalendarPage(addMonths(this.first, pages), 0);
  }

  /** The page where turning on from here comes upon the day. */
  turnTo(day: Date): CalendarPage {
    if (!this.weeks) return CalendarPage.with(day);
    return this.turn(Math.floor(differenceInCalendarISOWeeks(day, this.first) / this.weeks));
  }
}

/** Chooses the day, or lets go of it when it was chosen. */
export function toggleDay(days: readonly Date[], day: Date): Date[] {
  const others = days.filter((other) => !isSameDay(other, day));
  return (others.length < days.length ? others : [...days, day]).sort((a, b) => a.getTime() - b.getTime());
}

/** The first tap gives the start, the second the end; a tap before the start, or after a full range, starts anew. */
export function extendRange(range: readonly Date[], day: Date): Date[] {
  const [start, end] = range;
  return start && !end && startOfDay(start) <= startOfDay(day) ? [start, day] : [day];
}
