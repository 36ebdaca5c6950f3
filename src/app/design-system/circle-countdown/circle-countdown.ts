/*
 * Counts down to a deadline and expresses the time left as a text, an arc and a state. A timer and
 * the clock together feed one signal of the present moment; the time left is derived from it and
 * the deadline, and what the ring shows is derived from that. An effect watches the same value to
 * announce the end, at most once in the component's life.
 */
import { Component, computed, effect, inject, input, linkedSignal, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { interval, map, startWith } from 'rxjs';
import { TimeService } from './time-service';

export interface CountdownLabels {
  readonly day: string;
  readonly hour: string;
  readonly minute: string;
  readonly second: string;
  readonly timeLeft: string;
}

type DateLike = Date | string | number;

const milliseconds = { second: 1_000, minute: 60_000, hour: 3_600_000, day: 86_400_000 };
const ringLength = 283;
const longestWindow = 2 * milliseconds.day;

/**
 * A ring that empties until a deadline. Screens may set --countdown-size, --countdown-stroke, --countdown-background,
 * --countdown-elapsed and, for each state, --countdown-excellent, -okay, -caution and -danger.
 */
@Component({
  selector: 'bxs-circle-countdown',
  templateUrl: './circle-countdown.html',
  styleUrl: './circle-countdown.scss',
  providers: [TimeService],
})
export class CircleCountdown {
  readonly labels = input.required<CountdownLabels>();
  readonly startDate = input.required<DateLike | null | undefined>();
  readonly expireDate = input.required<DateLike | null | undefined>();

  readonly expired = output();

  private readonly clock = inject(TimeService);
  /**
   * Must stand before now, which starts from it. The interval yields 0 after its first second,
   * hence the count + 1 there.
   */
  private readonly begun = this.clock.today().getTime();
  /** Counted seconds, or the clock where it is ahead: a sleeping phone doesn't count. */
  private readonly now = toSignal(
    interval(milliseconds.second).pipe(
      map((count) => Math.max(this.begun + (count + 1) * milliseconds.second, this.clock.today().getTime())),
      startWith(this.begun),
    ),
    { requireSync: true },
  );
  private readonly start = lastDate(this.startDate);
  private readonly end = lastDate(this.expireDate);

  /**
   * Undefined means that no deadline has been given yet, 0 that it is reached or past; the expiry
   * effect depends on that difference.
   */
  protected readonly timeLeft = computed(() => {
    const end = this.end();
    return end === undefined ? undefined : Math.max(0, end - this.now());
  });

  protected readonly text = computed(() => {
    const left = this.timeLeft();
    if (left === undefined) return '';
    // The comparisons are strict: exactly 48 hours reads as 48 hours, and exactly one hour as 60
    // minutes.
    const unit =
      left > longestWindow
        ? 'day'
        : left > milliseconds.hour
          ? 'hour'
          : left > milliseconds.minute
            ? 'minute'
            : 'second';
    return Math.floor(left / milliseconds[unit]) + this.labels()[unit];
  });

  protected readonly dash = computed(() => {
    const left = this.timeLeft() ?? 0;
    // The ring spans at most the last 48 hours: 30 hours left of 72 give 30 / 48 of 283, so 176.
    const window = Math.min((this.end() ?? 0) - (this.start() ?? 0), longestWindow);
    // A window without length shows a full ring while time is left; the lower bound of 1 prevents
    // a division by zero when none is.
    const share = left > longestWindow || (window <= 0 && left > 0) ? 1 : Math.min(1, left / Math.max(window, 1));
    return `${Math.floor(share * ringLength)} ${ringLength}`;
  });

  protected readonly state = computed(() => {
    const hours = (this.timeLeft() ?? 0) / milliseconds.hour;
    return hours > 48 ? 'excellent' : hours > 12 ? 'okay' : hours > 2 ? 'caution' : 'danger';
  });

  constructor() {
    const expiry = effect(() => {
      if (this.timeLeft() !== 0) return;
      // Destroyed before emitting, so a deadline that is moved later doesn't announce a second
      // end. One that is already past is announced on the first run.
      expiry.destroy();
      this.expired.emit();
    });
  }
}

/** The time of a date input; one that is taken away again keeps its last value. */
function lastDate(date: () => DateLike | null | undefined) {
  return linkedSignal<DateLike | null | undefined, number | undefined>({
    source: date,
    computation: (given, previous) => (given == null ? previous?.value : new Date(given).getTime()),
  });
}
