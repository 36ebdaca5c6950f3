import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { BaseJobStateService } from '../../../domain/vacancies/job-states/base-job-state-service';

@Component({
  selector: 'brx-job-create-overview',
  template: `
    <section class="card">
      <h2>{{ job().title }}</h2>
      <p>{{ job().description }}</p>
    </section>
  `,
})
export class JobCreateOverviewComponent {
  protected readonly job = toSignal(inject(BaseJobStateService).job$, { requireSync: true });
}
