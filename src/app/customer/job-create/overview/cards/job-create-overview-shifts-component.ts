import { Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import type { FixedJobState } from '#domain/vacancies/job-states/job-states';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { WorkScheduleDays } from '#shared/work/schedule/work-schedule-days';
import { StepperStepName } from '#customer/job-create/vacancy-steps/stepper-step';
import { OverviewSection } from '../overview-section';

/** The days of a vacancy, with their hours. */
@Component({
  selector: 'brx-job-create-overview-shifts',
  imports: [DateFormatPipe, Label, OverviewSection, Row, TranslatePipe, WorkScheduleDays],
  template: `
    <brx-overview-section
      [heading]="'CreateJob.shiftinfo' | translate"
      [link]="'CreateJob.adjustShiftsAndDates' | translate"
      (edit)="edit.emit(step)"
    >
      <div class="rows">
        @for (day of days(); track $index) {
          <bxs-row still [name]="day.at | df: 'DD d Mx'">
            <brx-work-schedule-days [days]="[day]" />
            @if (!isOffer()) {
              <span>
                {{ day.people }}
                {{ (day.people === 1 ? 'JobManage.personneeded' : 'JobManage.peopleneeded') | translate }}
              </span>
            }
          </bxs-row>
        }
      </div>
      @if (mustAcceptAllDays()) {
        <bxs-label icon="radar">{{ 'tk.createVacancy.daysAcceptance.label' | translate }}</bxs-label>
      }
    </brx-overview-section>
  `,
})
export class JobCreateOverviewShiftsComponent {
  readonly shifts = input.required<NonNullable<FixedJobState['shifts']>>();
  readonly mustAcceptAllDays = input(false);
  /** An offer needs no number of people: they were chosen. */
  readonly isOffer = input(false);
  readonly edit = output<StepperStepName>();

  protected readonly step = StepperStepName.FixedOrBlanketSelector;
  protected readonly days = computed(() =>
    this.shifts().map(({ at, parts, amountOfCandidates: people }) => {
      const slots = parts.map(({ start: from, stop: to, break: pause }) => ({ from, to, break: pause ?? 0 }));
      return { at, slots, people };
    }),
  );
}
