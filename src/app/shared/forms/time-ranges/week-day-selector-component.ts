import { Component, computed, inject, input, signal } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { formatDate } from '#core/common/dates/date-texts';
import { type WeekDay, weekDaysFromMonday } from '#core/common/dates/weekdays';
import { valueReceiver } from '#design-system/form-control/value-receiver';
import { FormWidget } from '../form-widget';

/** A Monday, to name the days by. */
const monday = new Date(2024, 0, 1);

/** Days of the week, to tap on and off. */
@Component({
  selector: 'brx-week-day-selector',
  template: `
    @for (day of days(); track day.key) {
      <button
        type="button"
        [class]="getStateCssClass(day.key)"
        [disabled]="isDisabled() || disabledDays().includes(day.key)"
        [attr.aria-label]="day.name"
        [attr.aria-pressed]="selected().includes(day.key)"
        [attr.data-day]="day.short"
        (click)="onDayClick(day.key)"
      ></button>
    }
  `,
  styleUrl: './week-day-selector-component.scss',
  host: { role: 'group' },
  providers: [valueReceiver(() => WeekDaySelectorComponent)],
})
export class WeekDaySelectorComponent extends FormWidget<readonly WeekDay[]> {
  private readonly language = inject(TranslateService).currentLang;
  readonly disabledDays = input<readonly WeekDay[]>([]);

  protected readonly selected = signal<readonly WeekDay[]>([]);
  protected readonly days = computed(() => {
    const language = this.language();
    return weekDaysFromMonday.map((key, index) => {
      const date = new Date(monday.getFullYear(), monday.getMonth(), monday.getDate() + index);
      return { key, name: formatDate(date, 'DD', language), short: formatDate(date, 'Dx', language).slice(0, 2) };
    });
  });

  writeValue(days: readonly WeekDay[] | null): void {
    this.selected.set((days ?? []).filter((day) => weekDaysFromMonday.includes(day)));
  }

  getStateCssClass(day: WeekDay): 'disabled' | 'selected' | '' {
    if (this.disabledDays().includes(day)) return 'disabled';
    return this.selected().includes(day) ? 'selected' : '';
  }

  onDayClick(clicked: WeekDay): void {
    const before = this.selected();
    const after = before.includes(clicked)
      ? before.filter((day) => day !== clicked)
      : weekDaysFromMonday.filter((day) => day === clicked || before.includes(day));
    const days = after.filter((day) => !this.disabledDays().includes(day));
    this.selected.set(days);
    this.reportValue(days);
  }
}
