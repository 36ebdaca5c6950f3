import { Component, computed, inject, input, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import type { WeekDay } from '#core/common/dates/weekdays';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { valueReceiver } from '#design-system/form-control/value-receiver';
import { hasSameScheduleEachDay } from '#domain/jobs/shift-checks';
import { FormWidget } from '#shared/forms/form-widget';
import { WeekDaySelectorComponent } from '#shared/forms/time-ranges/week-day-selector-component';
import { HoursByDay, type HoursOfDay } from './hours-by-day';
import type { RosterEntry } from './roster-days';
import type { LegalHours } from './shift-part-form-component';

/** On which days of the week people work, and when. */
@Component({
  selector: 'brx-weekly-roster-form',
  imports: [FormsModule, HoursByDay, TranslatePipe, WeekDaySelectorComponent],
  template: `
    <brx-week-day-selector
      [attr.aria-label]="'tk.createVacaLTCDates.whenWorkSelect.label' | translate"
      [disabledDays]="disabledDays()"
      [disabled]="isDisabled()"
      [ngModel]="chosen()"
      (ngModelChange)="choose($event)"
    />
    <brx-hours-by-day
      byQuarter
      [law]="law()"
      [disabled]="isDisabled()"
      [ngModel]="hours()"
      (ngModelChange)="change($event)"
    />
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-4);
    }

    /* The form stands on a card. */
    brx-week-day-selector {
      box-shadow: none;
    }
  `,
  providers: [valueReceiver(() => WeeklyRosterForm)],
})
export class WeeklyRosterForm extends FormWidget<readonly RosterEntry[]> {
  private readonly texts = inject(AppTranslateService);
  readonly disabledDays = input<readonly WeekDay[]>([]);
  /** The hours of a day that is added. */
  readonly usual = input<readonly ShiftPart[]>([{ start: 480, stop: 1020, break: 0 }]);
  readonly law = input<LegalHours>();

  private readonly days = signal<readonly RosterEntry[]>([]);
  protected readonly chosen = computed(() => this.days().map(({ dayOfWeek }) => dayOfWeek));
  protected readonly hours = computed(() =>
    this.days().map(({ dayOfWeek, parts }): HoursOfDay => ({ label: this.texts.translate(dayOfWeek), parts })),
  );

  writeValue(days: readonly RosterEntry[] | null): void {
    this.days.set((days ?? []).map((day) => (day.parts.length ? day : { ...day, parts: this.usual() })));
  }

  protected choose(chosen: readonly WeekDay[]): void {
    const days = this.days();
    // As long as all days are alike, so is a new one.
    const parts = days.length && hasSameScheduleEachDay(days) ? days[0].parts : this.usual();
    this.report(chosen.map((name) => days.find(({ dayOfWeek }) => dayOfWeek === name) ?? { dayOfWeek: name, parts }));
  }

  protected change(hours: readonly HoursOfDay[]): void {
    this.report(this.days().map(({ dayOfWeek }, index) => ({ dayOfWeek, parts: hours[index].parts })));
  }

  private report(days: readonly RosterEntry[]): void {
    this.days.set(days);
    this.reportValue(days);
  }
}
