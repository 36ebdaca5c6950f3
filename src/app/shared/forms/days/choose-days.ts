import { Component, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Calendar } from '#design-system/calendar/calendar';
import { valueReceiver } from '#design-system/form-control/value-receiver';
import { FormWidget } from '../form-widget';

/** The days of a job, with how many there are and may be. Which days are open, the screen knows. */
@Component({
  selector: 'brx-choose-days',
  imports: [Calendar, TranslatePipe],
  template: `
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
  protected readonly never = () => false;

  writeValue(days: readonly Date[] | null): void {
    this.days.set(days ?? []);
  }

  protected choose(days: readonly Date[]): void {
    this.days.set(days);
    this.reportValue(days);
  }
}
