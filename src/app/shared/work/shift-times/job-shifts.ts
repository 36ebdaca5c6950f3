import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, input } from '@angular/core';
import { CountPipe } from '#shared/formats/count-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { PeriodPipe } from '#shared/formats/period-pipe';
import { type ShownShift, ShiftHoursComponent } from './shift-hours-component';

/** More of them would push away what the screen is about. */
const shownShifts = 4;

/** The shifts of a job, a line for each. Many of them fold into one. The screen puts its heading above. */
@Component({
  selector: 'brx-job-shifts',
  imports: [CountPipe, DateFormatPipe, NgTemplateOutlet, PeriodPipe, ShiftHoursComponent],
  template: `
    @if (isLong()) {
      <details>
        <summary>
          <span class="dotted">
            <span>{{ job().shifts[0].at | period: job().shifts.at(-1)!.at }}</span>
            <span>{{ 'payment.shifts' | count: job().shifts.length }}</span>
          </span>
        </summary>
        <ng-container [ngTemplateOutlet]="lines" />
      </details>
    } @else {
      <ng-container [ngTemplateOutlet]="lines" />
    }
    <ng-template #lines>
      @for (shift of job().shifts; track $index) {
        <div>{{ shift.at | df: 'DD d Mx' }} <brx-shifthours [shift]="shift" /></div>
      }
    </ng-template>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-2);
    }

    div {
      display: flex;
      flex-wrap: wrap;
      gap: 0 var(--space-3);
    }
  `,
})
export class JobShifts {
  readonly job = input.required<{ readonly shifts: readonly ShownShift[] }>();
  protected readonly isLong = computed(() => this.job().shifts.length > shownShifts);
}
