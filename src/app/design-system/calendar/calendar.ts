import {
  afterNextRender,
  booleanAttribute,
  Component,
  computed,
  ElementRef,
  inject,
  Injector,
  input,
  linkedSignal,
  output,
  signal,
} from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { addDays, addYears, isSameDay, max, min, startOfDay, startOfToday } from 'date-fns';
import { Icon } from '../icon/icon';
import { CalendarPage, extendRange, toggleDay } from './calendar-page';
import { dayFormats } from './day-formats';
import { Swipe } from './swipe';

/** A sign under a day; with `fill` the whole day takes the colour. */
export interface CalendarMark {
  readonly date: Date;
  /** Settled days have a dot, open ones a ring, cancelled ones a bar: colours alone don't tell them apart. */
  readonly shape?: 'dot' | 'ring' | 'bar';
  /** A colour as styles write it, `var(--success)`. */
  readonly color?: string;
  readonly fill?: boolean;
  /** What the mark means, for those who can't see it. */
  readonly label?: string;
}

export interface CalendarTap {
  readonly date: Date;
  /** Whether the day was chosen before the tap. */
  readonly selected: boolean;
}

/**
 * The calendar of all date screens: a month, or with `weeks` that many weeks.
 *
 * Bind one of `day`, `days` and `range`; it decides what a tap chooses. The calendar shows what is bound
 * and nothing else: with `[(days)]` it chooses by itself, with `[days]` and `(dayTap)` the screen decides.
 * Days are calendar days of the phone; a time of day on a bound date doesn't matter.
 */
@Component({
  selector: 'bxs-calendar',
  imports: [Swipe, Icon, TranslatePipe],
  templateUrl: './calendar.html',
  styleUrl: './calendar.scss',
  host: {
    '[class.strip]': 'weeks() === 1',
    '(document:visibilitychange)': 'renewToday()',
  },
})
export class Calendar {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly injector = inject(Injector);
  private readonly language = inject(TranslateService).currentLang;

  readonly day = input<Date | null>();
  readonly dayChange = output<Date>();
  readonly days = input<readonly Date[]>();
  readonly daysChange = output<Date[]>();
  /** The start, and the end once it is chosen. */
  readonly range = input<readonly Date[]>();
  readonly rangeChange = output<Date[]>();

  /** How many weeks to show; 0 shows a month. */
  readonly weeks = input(0);
  /** A day of the month or weeks to show. Tells the first day of the new page when the person turns it. */
  readonly page = input<Date | null>();
  readonly pageChange = output<Date>();
  /** Offers a choice of month and year, for dates that are far away. */
  readonly jumps = input(false, { transform: booleanAttribute });

  readonly min = input<Date | null>();
  readonly max = input<Date | null>();
  /** The most `days` that can be chosen. */
  readonly most = input(Infinity);
  /** The screen's own rule: false for a day that can't be chosen. */
  readonly canPick = input<(day: Date) => boolean>(() => true);
  readonly marks = input<readonly CalendarMark[]>([]);

  /** Comes for every tap on a day that can be chosen, before the choice changes. */
  readonly dayTap = output<CalendarTap>();

  private readonly today = signal(startOfToday());
  protected readonly formats = computed(() => dayFormats(this.language()));

  private readonly chosen = computed(() => this.days() ?? this.range() ?? [this.day() ?? []].flat());
  private readonly earliest = computed(() => startOfDay(this.min() ?? addYears(this.today(), -100)));
  private readonly latest = computed(() => startOfDay(this.max() ?? addYears(this.today(), 50)));

  /** Follows `page` and `day` when they change, and else stays where the person turned it to. */
  protected readonly shown = linkedSignal<{ weeks: number; asked: (Date | null | undefined)[] }, CalendarPage>({
    source: () => ({ weeks: this.weeks(), asked: [this.page(), this.day()] }),
    computation: ({ weeks, asked }, before) => {
      if (before?.source.weeks !== weeks)
        return CalendarPage.with(asked[0] ?? this.within(this.chosen()[0] ?? this.today()), weeks);
      const moved = asked.find((day, index) => day && !isSameDay(day, before.source.asked[index] ?? NaN));
      return moved && !before.value.has(moved) ? before.value.turnTo(moved) : before.value;
    },
  });
  protected readonly direction = signal<'back' | 'on' | undefined>(undefined);
  protected readonly canTurnBack = computed(() => this.shown().first > this.earliest());
  protected readonly canTurnOn = computed(() => this.shown().last < this.latest());
  protected readonly title = computed(() => this.formats().page(this.shown().first, this.shown().last));

  protected readonly rows = computed(() => {
    const chosen = new Set(this.chosen().map((day) => startOfDay(day).getTime()));
    const [start, end] = this.range()?.map((day) => startOfDay(day)) ?? [];
    const marks = new Map(this.marks().map((mark) => [startOfDay(mark.date).getTime(), mark]));
    const isFull = chosen.size >= this.most() && !!this.days();

    return this.shown().rows.map((days) =>
      days.map((date) => {
        const between = !!end && date >= start && date <= end;
        const selected = between || chosen.has(date.getTime());
        return {
          date,
          selected,
          between,
          isStart: between && isSameDay(date, start),
          isEnd: between && isSameDay(date, end),
          isToday: isSameDay(date, this.today()),
          isOutside: !this.shown().has(date),
          isOff: !this.isOpen(date) || (isFull && !selected),
          mark: marks.get(date.getTime()),
        };
      }),
    );
  });

  /** The one day that the tab key comes to; the arrow keys go on from there. */
  private readonly visited = signal<Date | undefined>(undefined);
  protected readonly entry = computed(() => {
    const visited = this.visited();
    if (visited && this.shown().has(visited)) return visited;
    const days = this.rows()
      .flat()
      .filter(({ isOutside }) => !isOutside);
    const first = days.find(({ selected }) => selected) ?? days.find(({ isToday }) => isToday);
    return (first ?? days.find(({ isOff }) => !isOff) ?? days[0]).date;
  });

  protected readonly months = computed(() => {
    const shown = this.shown().first;
    return Array.from({ length: 12 }, (_, index) => {
      const month = CalendarPage.with(new Date(shown.getFullYear(), index));
      return {
        name: this.formats().month(month.first),
        isShown: index === shown.getMonth(),
        isOff: month.last < this.earliest() || month.first > this.latest(),
      };
    });
  });
  protected readonly years = computed(() => {
    const first = this.earliest().getFullYear();
    return Array.from({ length: this.latest().getFullYear() - first + 1 }, (_, index) => first + index);
  });

  /** The app may have slept over midnight. */
  protected renewToday(): void {
    this.today.set(startOfToday());
  }

  protected tap({ date, selected, isOff }: { date: Date; selected: boolean; isOff: boolean }): void {
    if (isOff) return;
    const days = this.days();
    const range = this.range();
    this.visited.set(date);
    this.dayTap.emit({ date, selected });
    if (days) this.daysChange.emit(toggleDay(days, date));
    else if (range) this.rangeChange.emit(extendRange(range, date));
    else if (!selected) this.dayChange.emit(date);
  }

  protected turn(pages: number): void {
    if (pages < 0 ? this.canTurnBack() : this.canTurnOn()) this.show(this.shown().turn(pages));
  }

  protected jump(year: number, month: number): void {
    this.show(CalendarPage.with(this.within(new Date(year, month)), this.weeks()));
  }

  protected press(event: KeyboardEvent): void {
    const from = this.entry();
    const weekday = (from.getDay() + 6) % 7;
    const goals: Partial<Record<string, () => Date>> = {
      ArrowLeft: () => addDays(from, -1),
      ArrowRight: () => addDays(from, 1),
      ArrowUp: () => addDays(from, -7),
      ArrowDown: () => addDays(from, 7),
      Home: () => addDays(from, -weekday),
      End: () => addDays(from, 6 - weekday),
      PageUp: () => this.onNextPage(from, -1),
      PageDown: () => this.onNextPage(from, 1),
    };
    const goal = goals[event.key]?.();
    if (!goal) return;
    event.preventDefault();
    this.visit(this.within(goal));
  }

  private visit(day: Date): void {
    this.visited.set(day);
    if (!this.shown().has(day)) this.show(this.shown().turnTo(day));
    afterNextRender(() => this.element.querySelector<HTMLElement>('td [tabindex="0"]')?.focus(), {
      injector: this.injector,
    });
  }

  private show(page: CalendarPage): void {
    this.direction.set(page.first < this.shown().first ? 'back' : 'on');
    this.shown.set(page);
    this.pageChange.emit(page.first);
  }

  /** The same place on the page before or after: 31 March leads to 30 April. */
  private onNextPage(day: Date, pages: number): Date {
    const page = this.shown().turn(pages);
    return this.weeks()
      ? addDays(day, pages * this.weeks() * 7)
      : min([page.last, addDays(page.first, day.getDate() - 1)]);
  }

  private isOpen(day: Date): boolean {
    return day >= this.earliest() && day <= this.latest() && this.canPick()(day);
  }

  private within(day: Date): Date {
    return min([max([day, this.earliest()]), this.latest()]);
  }
}
