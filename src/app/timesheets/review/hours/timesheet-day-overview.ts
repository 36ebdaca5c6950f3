import { booleanAttribute, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { TimesheetUser } from '../steps/timesheet-bucket-step';
import type { DayAccount, TimesheetDayOverview } from '../timesheet-records';
import { areSameAccounts } from '../same-accounts';
import { remarkOf, TimesheetDayAccount } from './timesheet-day';

/** The planned day, and how each side remembers it where they differ. The last account is the one that counts. */
@Component({
  selector: 'brx-timesheet-day-overview',
  imports: [TimesheetDayAccount, TranslatePipe],
  template: `
    @for (one of accounts(); track one.title) {
      <brx-timesheet-day
        [strong]="$last"
        [title]="'tk.timesheets.candidate-confirm.' + one.title | translate"
        [day]="one.day"
        [at]="day().planned.at"
      />
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class TimesheetDayOverviewComponent {
  readonly day = input.required<TimesheetDayOverview>();
  /** What the worked day is held against. */
  readonly otherAccount = input<DayAccount>();
  readonly user = input.required<TimesheetUser>();
  /** The worked day is how the other side remembers it: the person on screen can only agree or not. */
  readonly isTheirs = input(false, { transform: booleanAttribute });

  protected readonly accounts = computed((): { title: string; day: DayAccount }[] => {
    const { planned, worked } = this.day();
    const accounts = [{ title: 'planned-hours.title', day: planned }];
    if (!worked) return accounts;
    const other = this.otherAccount();
    const [own, others] = ['own-hours', 'other-hours'].map((side) => `${side}.${this.user()}`);
    if (other && (!areSameAccounts(other, worked) || remarkOf(other) !== remarkOf(worked))) {
      const [first, last] = this.isTheirs() ? [own, others] : [others, own];
      return [...accounts, { title: first, day: other }, { title: last, day: worked }];
    }
    return remarkOf(worked) || !areSameAccounts(planned, worked)
      ? [...accounts, { title: 'worked-hours.title', day: worked }]
      : accounts;
  });
}
