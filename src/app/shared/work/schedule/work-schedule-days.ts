import { booleanAttribute, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { isSameDay, parseApiDate } from '../../../core/common/dates';
import { DateFormatPipe } from '../../formats/date-format-pipe';
import { DurationPipe } from '../../formats/duration-pipe';
import { workScheduleDaysText, workScheduleDuration, type WorkScheduleDay } from './work-schedule-text';

/** The hours of a work schedule, and if asked for the days on which it begins and ends. */
@Component({
  selector: 'brx-work-schedule-days',
  imports: [DateFormatPipe, DurationPipe, TranslatePipe],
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
        {{ from() | df: 'dd/mm' }}
        @if (!isSameDay()) {
          - {{ to() | df: 'dd/mm' }}
        }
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
  readonly from = computed(() => parseApiDate(this.days()[0]?.at));
  readonly to = computed(() => parseApiDate(this.days()[this.days().length - 1]?.at));
  readonly isSameDay = computed(() => isSameDay(this.from(), this.to()));
}
