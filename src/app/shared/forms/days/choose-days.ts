import { Component, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { diffInDays } from '#core/common/dates/dates';
import { Calendar } from '#design-system/calendar/calendar';
import { valueReceiver } from '#design-system/form-control/value-receiver';
import { FormWidget } from '../form-widget';
import { Missing } from '../missing';

/** The days of a job, with how many there are and may be. Which days are open, the screen knows. */
@Component({
  selector: 'brx-choose-days',
  imports: [Calendar, Missing, TranslatePipe],
  template: `
    <brx-missing [when]="hasLostDays()">{{ 'CreateJob.pastDays' | translate }}</brx-missing>
    <bxs-calendar
      [days]="days()"
      [min]="min()"
      [max]="max()"
      [most]="most()"
      [canPick]="isDisabled() ? never : canPick()"
      (daysChange)="choose($event)"
    />
    <p aria-live="polite">{{ 'CreateJob.selecteddays' | translate }} {{ days().length }} / {{ most() }}</p>
  `,
  styles: `
    brx-missing {
      display: block;
      margin-bottom: var(--space-3);
    }

    bxs-calendar {
      padding: var(--space-4);
      background: var(--card);
      border-radius: var(--radius-m);
      box-shadow: var(--shadow);
    }

    p {
      margin: var(--space-3) 0 0;
      color: var(--ink-soft);
      text-align: center;
    }
  `,
  providers: [valueReceiver(() => ChooseDays)],
})
export class ChooseDays extends FormWidget<readonly Date[]> {
  readonly min = input<Date>();
  readonly max = input<Date>();
  readonly most = input(31);
  readonly canPick = input<(day: Date) => boolean>(() => true);

  protected readonly days = signal<readonly Date[]>([]);
  protected readonly hasLostDays = signal(false);
  protected readonly never = () => false;

  /** A form that was left open overnight may still have days that can't be tapped any more. */
  writeValue(days: readonly Date[] | null): void {
    const min = this.min();
    const open = (days ?? []).filter((day) => !min || diffInDays(min, day) >= 0);
    this.days.set(open);
    if (open.length === (days ?? []).length) return;
    this.reportValue(open);
    this.hasLostDays.set(true);
  }

  protected choose(days: readonly Date[]): void {
    this.days.set(days);
    this.hasLostDays.set(false);
    this.reportValue(days);
  }
}
