import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { JobLocationOneLinerPipe } from '#shared/places/geolocation/locations/job-location-one-liner-pipe';

@Component({
  selector: 'brx-job-create-base-info',
  imports: [JobLocationOneLinerPipe],
  template: `
    <section class="card">
      <h2>{{ job().title }}</h2>
      <p>{{ job().description }}</p>
      <p class="soft">{{ job() | jobLocationOneLiner }}</p>
    </section>
  `,
})
export class JobCreateBaseInfoComponent {
  protected readonly job = toSignal(inject(BaseJobStateService).job$, { requireSync: true });
}
