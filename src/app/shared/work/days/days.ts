import { booleanAttribute, Component, computed, inject, input, model, output } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { isSameDay, startOfToday } from 'date-fns';
import { Button } from '#design-system/button/button';
import type { CalendarMark } from '#design-system/calendar/calendar';
import { Calendar } from '#design-system/calendar/calendar';
import { dayFormats } from '#design-system/calendar/day-formats';
import { Picture } from '#design-system/picture/picture';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';

/**
 * A week with marks, and below it what the chosen day holds: the content. A day that holds nothing says so; what to do
 * then carries the attribute "empty".
 */
@Component({
  selector: 'brx-days',
  imports: [Button, Calendar, Picture, SkeletonText, TranslatePipe],
  templateUrl: './days.html',
  styleUrl: './days.scss',
})
export class Days {
  private readonly language = inject(TranslateService).currentLang;

  readonly day = model.required<Date>();
  readonly marks = input<readonly CalendarMark[]>([]);
  readonly min = input<Date>();
  readonly max = input<Date>();
  readonly isEmpty = input(false, { transform: booleanAttribute });
  /** Why the day is empty, if the usual words don't fit. */
  readonly emptyText = input<string>();
  readonly loading = input(false, { transform: booleanAttribute });
  readonly failed = input(false, { transform: booleanAttribute });
  /** The Monday of the week that now shows, to load it. */
  readonly weekChange = output<Date>();
  readonly retry = output();

  protected readonly heading = computed(() => dayFormats(this.language()).day(this.day()));
  protected readonly isToday = computed(() => isSameDay(this.day(), startOfToday()));

  protected showToday(): void {
    this.day.set(startOfToday());
  }
}
