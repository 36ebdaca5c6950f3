import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Row } from '#design-system/row/row';
import { PeriodPipe } from '#shared/formats/period-pipe';
import { TimeRangePipe } from '#shared/formats/time-pipe';
import { RosterOverview } from '#shared/work/schedule/roster-overview';
import { StepperStepName } from '#customer/job-create/vacancy-steps/stepper-step';
import { OverviewSection } from '../overview-section';
import type { VacancyRoster } from '../vacancy-overview';

/** When freelancers work over a period: at the hours of each week, or in words. */
@Component({
  selector: 'brx-job-create-overview-roster',
  imports: [OverviewSection, PeriodPipe, RosterOverview, Row, TimeRangePipe, TranslatePipe],
  template: `
    <brx-overview-section
      [heading]="'tk.createVacaLTCDates.schedule.title' | translate"
      [link]="'CreateJob.Edit' | translate"
      (edit)="edit.emit(step)"
    >
      <div class="rows">
        <bxs-row still [name]="'tk.regular.period' | translate">{{ start() | period: end() }}</bxs-row>
        @if (roster(); as weekly) {
          @if (weekly.type === 'fixed') {
            @for (day of weekly.rosterHours; track day.title) {
              <bxs-row still [name]="day.title">
                @for (part of day.parts; track $index) {
                  <span>
                    {{ part.from | timeRange: part.to }}
                    @if (part.break) {
                      ({{ 'CreateJob.break' | translate }} {{ part.break }})
                    }
                  </span>
                }
              </bxs-row>
            }
          }
        }
      </div>
      @if (roster(); as weekly) {
        @if (weekly.type === 'flexible') {
          <brx-roster-overview class="card" [roster]="weekly" />
        }
      }
    </brx-overview-section>
  `,
})
export class JobCreateOverviewRosterComponent {
  readonly roster = input.required<VacancyRoster>();
  readonly start = input<string>();
  readonly end = input<string>();
  readonly edit = output<StepperStepName>();
  protected readonly step = StepperStepName.Shifts;
}
