import { Component, input } from '@angular/core';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { type ShownShift, ShiftHoursComponent } from './shift-hours-component';

/** The shifts of a job, a line for each. The screen puts its heading above. */
@Component({
  selector: 'brx-job-shifts',
  imports: [DateFormatPipe, ShiftHoursComponent],
  template: `
    @for (shift of job().shifts; track $index) {
      <div>{{ shift.at | df: 'DD d Mx' }} <brx-shifthours [shift]="shift" /></div>
    }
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
}
