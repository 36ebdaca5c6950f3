import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Picture } from '#design-system/picture/picture';

/** In place of the table when a period has no timesheet to show. */
@Component({
  selector: 'brx-timesheet-table-empty',
  imports: [Picture, TranslatePipe],
  template: `
    <section class="card message">
      <bxs-picture path="assets/images/calendar-empty-image.svg" />
      <h2>{{ 'tk.timesheets.empty' | translate }}</h2>
      <p>{{ currentWeek() }}</p>
    </section>
  `,
})
export class TimesheetTableEmpty {
  readonly currentWeek = input.required<string>();
}
