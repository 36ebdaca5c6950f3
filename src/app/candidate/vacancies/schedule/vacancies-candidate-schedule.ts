import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { TimeRangePipe } from '#shared/formats/time-pipe';
import type { VacancySchedule } from './vacancy-schedule-mapper';

/** More slots than these have no room in a line. */
const mostSlots = 2;

/** The hours of an invite in a line or two: those of its first day, unless the days differ. */
@Component({
  selector: 'brx-vacancies-candidate-schedule',
  imports: [DurationPipe, TimeRangePipe, TranslatePipe],
  template: `
    @let day = first();
    @let length = day.totalHours | duration: 'hourminutes';
    @let total = 'tk.vacancies.candidateschedule.total.duration' | translate: { duration: length };
    @if (schedule().hasVariableHours) {
      {{ 'tk.vacancies.candidateschedule.variablehours' | translate }}
    } @else if (day.slots.length <= mostSlots) {
      <div>
        {{ day.dayStart | timeRange: day.dayEnd }}
        <strong>• {{ length }}</strong>
      </div>
      @if (day.breakDuration) {
        <div class="break">
          {{
            'tk.vacancies.candidateschedule.incl.duration'
              | translate: { duration: (day.breakDuration | duration: 'hourminutes') }
          }}
        </div>
      }
    } @else if (viewMode() === 'calendar') {
      @for (slot of day.slots; track $index) {
        <div>
          {{ slot.from | timeRange: slot.to }}
          @if ($last) {
            <strong>• {{ total }}</strong>
          }
        </div>
      }
    } @else {
      {{ 'tk.vacancies.candidateschedule.multipleShifts' | translate }}
      <strong>• {{ total }}</strong>
    }
  `,
  styles: `
    :host {
      font-variant-numeric: tabular-nums;
    }

    strong {
      white-space: nowrap;
      font-weight: var(--weight-strong);
    }

    .break {
      color: var(--ink-soft);
    }
  `,
})
export class VacanciesCandidateSchedule {
  readonly schedule = input.required<VacancySchedule>();
  /** Cards of the carousel say less. */
  readonly viewMode = input<'calendar' | 'carousel'>('calendar');

  protected readonly mostSlots = mostSlots;
  protected readonly first = computed(() => this.schedule().days[0]);
}
