import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FixedJobStateService } from '../../../domain/vacancies/job-states/fixed-job-state-service';
import { DateFormatPipe } from '../../../shared/formats/date-format-pipe';

@Component({
  selector: 'brx-job-create-shifts',
  imports: [DateFormatPipe],
  template: `
    <section class="card">
      @for (shift of job().shifts; track shift.at) {
        <p>{{ shift.at | df: 'DD d Mx' }}</p>
      }
    </section>
  `,
})
export class JobCreateShiftsComponent {
  private readonly fixedJob = inject(FixedJobStateService);
  protected readonly job = toSignal(this.fixedJob.job$, { requireSync: true });

  constructor() {
    // An offer has no field for the number of people, yet the step is valid only with one.
    const { amountOfCandidates = 1 } = this.fixedJob.getJobSnapshot();
    this.fixedJob.updateJobProperties({ amountOfCandidates });
  }
}
