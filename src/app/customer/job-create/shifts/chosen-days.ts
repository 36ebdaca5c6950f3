import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { DateValue } from '#core/common/dates/dates';
import { Pill } from '#design-system/pill/pill';
import { PeriodPipe } from '#shared/formats/period-pipe';
import { OverviewSection } from '../overview/overview-section';

/** What was chosen in the step before, a badge for each run of days, and the way back to it. */
@Component({
  selector: 'brx-chosen-days',
  imports: [OverviewSection, PeriodPipe, Pill, TranslatePipe],
  template: `
    <brx-overview-section
      [heading]="'CreateJob.Step3.data' | translate"
      [link]="'CreateJob.editSelection' | translate"
      (edit)="edit.emit()"
    >
      <div>
        @for (period of periods(); track period.startat) {
          <bxs-pill [selectable]="false">{{ period.startat | period: period.endat }}</bxs-pill>
        }
      </div>
    </brx-overview-section>
  `,
  styles: `
    div {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
    }
  `,
})
export class ChosenDays {
  readonly periods = input.required<readonly { readonly startat?: DateValue; readonly endat?: DateValue }[]>();
  readonly edit = output();
}
