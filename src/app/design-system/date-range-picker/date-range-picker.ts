import type { AfterViewInit } from '@angular/core';
import { Component, computed, DestroyRef, inject, input, linkedSignal, model, output } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonPopover } from '@ionic/angular/ion-popover';
import { TranslatePipe } from '@ngx-translate/core';
import { addWeeks, getISOWeek } from 'date-fns';
import { timer } from 'rxjs';
import { wantsNoMotion } from '#core/common/app/wants-no-motion';
import { Calendar } from '../calendar/calendar';
import { Icon } from '../icon/icon';
import type { DateRange } from './week-range';
import { isSameRange, pickRange, weekRangeOf } from './week-range';

/** A moment to see what was picked. */
const closingDelay = 250;

/** A week, or some days of one week: arrows go from week to week, the calendar picks days. */
@Component({
  selector: 'bxs-date-range-picker',
  imports: [Calendar, Icon, IonPopover, TranslatePipe],
  templateUrl: './date-range-picker.html',
  styleUrl: './date-range-picker.scss',
})
export class DateRangePicker implements AfterViewInit {
  private readonly destroyed = inject(DestroyRef);

  protected readonly isAnimated = !wantsNoMotion();
  readonly datePickerOpen = model(false);
  /** Other days than the current week are chosen. */
  readonly filterActive = model(false);
  readonly selectedDates = input<DateRange>([]);
  readonly selectedRangeChange = output<Date[]>();
  /** How far the calendar reaches; 0 is no limit. */
  readonly maxWeeksInPast = input(0);
  readonly maxWeeksInFuture = input(0);
  readonly rangePickerHeaderText = input('');

  protected readonly chosen = linkedSignal(() => [...this.selectedDates()]);
  /** What the open calendar shows: the chosen range, or the start of a new one. */
  protected readonly picked = linkedSignal(() => this.chosen());
  protected readonly week = computed(() => (this.chosen().length ? getISOWeek(this.chosen()[0]) : undefined));
  protected readonly min = computed(() => {
    const weeks = this.maxWeeksInPast();
    return weeks ? weekRangeOf(addWeeks(new Date(), -weeks))[0] : null;
  });
  protected readonly max = computed(() => {
    const weeks = this.maxWeeksInFuture();
    return weeks ? weekRangeOf(addWeeks(new Date(), weeks))[1] : null;
  });

  ngAfterViewInit(): void {
    this.choose(weekRangeOf(new Date()));
  }

  protected turn(weeks: number): void {
    const [start] = this.chosen();
    if (!start) return;
    this.filterActive.set(false);
    this.choose(weekRangeOf(addWeeks(start, weeks)));
  }

  protected pick(days: Date[]): void {
    this.picked.set(days);
    const range = pickRange(this.chosen(), days);
    if (!range) return;
    this.chosen.set(range);
    this.markFilter();
    if (range.length < 2) return;
    timer(closingDelay)
      .pipe(takeUntilDestroyed(this.destroyed))
      .subscribe(() => {
        this.datePickerOpen.set(false);
        this.selectedRangeChange.emit(range);
      });
  }

  /** Left with only a start, the range is that one day. */
  protected close(): void {
    if (!this.datePickerOpen()) return;
    this.datePickerOpen.set(false);
    const [start, end] = this.picked();
    if (!start || end) return;
    this.choose([start, start]);
    this.markFilter();
  }

  private markFilter(): void {
    const range = this.chosen();
    this.filterActive.set(range.length === 2 && !isSameRange(range, weekRangeOf(new Date())));
  }

  private choose(range: Date[]): void {
    this.chosen.set(range);
    this.selectedRangeChange.emit(range);
  }
}
