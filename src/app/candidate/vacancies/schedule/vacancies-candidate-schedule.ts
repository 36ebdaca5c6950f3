import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { WorkScheduleDays } from '#shared/work/schedule/work-schedule-days';
import type { VacancySchedule } from './vacancy-schedule-mapper';

/** The hours of an invite: those of its first day, unless the days differ. */
@Component({
  selector: 'brx-vacancies-candidate-schedule',
  imports: [TranslatePipe, WorkScheduleDays],
  template: `
    @if (schedule().hasVariableHours) {
      {{ 'tk.vacancies.candidateschedule.variablehours' | translate }}
    } @else {
      <brx-work-schedule-days [days]="schedule().days" />
    }
  `,
})
export class VacanciesCandidateSchedule {
  readonly schedule = input.required<VacancySchedule>();
}
