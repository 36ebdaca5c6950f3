import { booleanAttribute, Component, computed, input } from '@angular/core';
import { type TimeSlot, toShiftPart } from '#domain/time-slots/time-slot';
import { PeriodPipe } from '#shared/formats/period-pipe';
import { ShiftHoursComponent, type ShownShift } from '../shift-times/shift-hours-component';

export interface WorkScheduleDay {
  readonly at: Date | string;
  readonly slots: readonly TimeSlot[];
}

/** The hours of a work schedule, and if asked for the days on which it begins and ends. */
@Component({
  selector: 'brx-work-schedule-days',
  imports: [PeriodPipe, ShiftHoursComponent],
  template: `
    @if (shift(); as first) {
      <brx-shifthours [shift]="first" />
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
    }

    .dates {
      color: var(--ink-soft);
    }
  `,
})
export class WorkScheduleDays {
  readonly days = input<readonly WorkScheduleDay[]>([]);
  readonly showDates = input(false, { transform: booleanAttribute });

  /** The first day. The others have the same hours. */
  protected readonly shift = computed((): ShownShift | undefined => {
    const [day] = this.days();
    return day?.slots.length ? { at: day.at, parts: day.slots.map(toShiftPart) } : undefined;
  });
}
