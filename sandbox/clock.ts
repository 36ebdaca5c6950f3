import { add, addDays, format, startOfDay, type Duration } from 'date-fns';

/** The sandbox's own time: it runs with the machine's until a test stops it or moves it on. */
export class Clock {
  private stoppedAt?: number;
  private ahead = 0;

  now(): Date {
    return new Date((this.stoppedAt ?? Date.now()) + this.ahead);
  }

  stopAt(moment: Date | string): void {
    this.stoppedAt = new Date(moment).getTime();
    this.ahead = 0;
  }

  moveOn(duration: Duration): void {
    const now = this.now();
    this.ahead += add(now, duration).getTime() - now.getTime();
  }

  /** Today is 0, tomorrow 1: `day(1)` is "2026-03-10" on 9 March. */
  day(distance = 0): string {
    return format(addDays(this.now(), distance), 'yyyy-MM-dd');
  }

  /** A time of day on a day counted from today: `at(-1, 8, 30)` is half past eight yesterday. */
  at(distance: number, hours: number, minutes = 0): Date {
    return add(startOfDay(addDays(this.now(), distance)), { hours, minutes });
  }
}
