import { Component, inject } from '@angular/core';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { JobCreateBlanketShiftPartsComponent } from '../roster/job-create-blanket-shift-parts-component';
import { JobCreateFixedShiftPartsComponent } from './job-create-fixed-shift-parts-component';

/** When freelancers work: on each of the chosen days, or week by week. */
@Component({
  selector: 'brx-job-create-shifts',
  imports: [JobCreateBlanketShiftPartsComponent, JobCreateFixedShiftPartsComponent],
  template: `
    @if (jobType === 'fixed') {
      <brx-job-create-fixed-shift-parts />
    } @else {
      <brx-job-create-blanket-shift-parts />
    }
  `,
})
export class JobCreateShiftsComponent {
  protected readonly jobType = inject(BaseJobStateService).getJobSnapshot().jobType;
}
