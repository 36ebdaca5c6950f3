import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';

@Component({
  selector: 'brx-job-create-base-info',
  template: `
    <section class="card">
      <h2>{{ job().title }}</h2>
      <p>{{ job().description }}</p>
      <p class="soft">{{ job().street }} {{ job().nr }}, {{ job().zip }} {{ job().city }}</p>
    </section>
  `,
})
export class JobCreateBaseInfoComponent {
  protected readonly job = toSignal(inject(BaseJobStateService).job$, { requireSync: true });
}
