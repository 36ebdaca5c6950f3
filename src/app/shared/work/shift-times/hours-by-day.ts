import { booleanAttribute, Component, computed, input, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { valueReceiver } from '#design-system/form-control/value-receiver';
import { Toggle } from '#design-system/toggle/toggle';
import { hasSameScheduleEachDay } from '#domain/jobs/shift-checks';
import { FormWidget } from '#shared/forms/form-widget';
import { type LegalHours, ShiftPartFormComponent } from './shift-part-form-component';

export interface HoursOfDay {
  /** As people read it. */
  readonly label: string;
  readonly parts: readonly ShiftPart[];
}

/** The hours of several days: the same for all of them, or each its own. */
@Component({
  selector: 'brx-hours-by-day',
  imports: [FormsModule, ShiftPartFormComponent, Toggle, TranslatePipe],
  template: `
    @if (days().length > 1) {
      <bxs-toggle
        spaceBetween
        labelLeft
        [label]="'CreateJob.sameSchedule' | translate"
        [disabled]="isDisabled()"
        [ngModel]="sameSchedule()"
        (ngModelChange)="share($event)"
      />
    }
    @for (day of shown(); track day.label) {
      <section [attr.aria-label]="sameSchedule() ? null : day.label">
        @if (!sameSchedule()) {
          <h3>{{ day.label }}</h3>
        }
        <brx-shift-part-form
          [byQuarter]="byQuarter()"
          [law]="law()"
          [disabled]="isDisabled()"
          [ngModel]="day.parts"
          (ngModelChange)="change($index, $event)"
        />
      </section>
    }
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-4);
    }

    h3 {
      margin: 0 0 var(--space-2);
      font-size: var(--text-m);
    }

    h3::first-letter {
      text-transform: uppercase;
    }
  `,
  providers: [valueReceiver(() => HoursByDay)],
})
export class HoursByDay extends FormWidget<readonly HoursOfDay[]> {
  readonly law = input<LegalHours>();
  readonly byQuarter = input(false, { transform: booleanAttribute });

  protected readonly days = signal<readonly HoursOfDay[]>([]);
  /** Asked for by hand, or the days came with hours of their own: a change can make them alike for a moment. */
  private readonly areApart = signal(false);
  /** What each day had before all got the same, until these are changed. */
  private own: readonly HoursOfDay[] = [];
  protected readonly sameSchedule = computed(() => !this.areApart() && hasSameScheduleEachDay(this.days()));
  protected readonly shown = computed(() => (this.sameSchedule() ? this.days().slice(0, 1) : this.days()));

  writeValue(days: readonly HoursOfDay[] | null): void {
    this.days.set(days ?? []);
    if (!hasSameScheduleEachDay(this.days())) this.areApart.set(true);
  }

  protected share(isSame: boolean): void {
    const [days, own] = [this.days(), this.own];
    this.areApart.set(!isSame);
    this.own = isSame ? days : [];
    if (isSame) this.report(days.map((day) => ({ ...day, parts: days[0].parts })));
    else if (own.length) this.report(days.map((day) => own.find(({ label }) => label === day.label) ?? day));
  }

  protected change(index: number, parts: readonly ShiftPart[]): void {
    const isForAll = this.sameSchedule();
    if (isForAll) this.own = [];
    this.report(this.days().map((day, place) => (isForAll || place === index ? { ...day, parts } : day)));
  }

  private report(days: readonly HoursOfDay[]): void {
    this.days.set(days);
    this.reportValue(days);
  }
}
