import { booleanAttribute, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { PeriodPipe } from '#shared/formats/period-pipe';
import { workScheduleDaysText, workScheduleDuration, type WorkScheduleDay } from './work-schedule-text';

/** The hours of a work schedule, and if asked for the days on which it begins and ends. */
@Component({
  selector: 'brx-work-schedule-days',
  imports: [DurationPipe, PeriodPipe, TranslatePipe],
  template: `
    @for (line of workScheduleDaysText(); track $index) {
      <div>
        {{ line.hours }}
        @if (line.pause) {
          ({{ 'shift.incl' | translate }} {{ line.pause | duration: 'minutes' }} {{ 'shift.break' | translate }})
        }
        @if ($last) {
          ({{ total() | duration: 'hourminutes' }})
        }
      </div>
    }
    @if (showDates() && days().length) {
      <div class="dates">
        {{ days()[0].at | period: days().at(-1)?.at }}
      </div>
    }
  `,
  styles: `
    :host {
      display: block;
      font-variant-numeric: tabular-nums;
    }

    .dates {
      color: var(--ink-soft);
    }
  `,
})
export class WorkScheduleDays {
  readonly days = input<readonly WorkScheduleDay[]>([]);
  readonly showDates = input(false, { transform: booleanAttribute });

  readonly workScheduleDaysText = computed(() => workScheduleDaysText(this.days()));
  readonly total = computed(() => workScheduleDuration(this.days()));
}
