import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { BaseJobStateService } from '../../../domain/vacancies/job-states/base-job-state-service';

@Component({
  selector: 'brx-job-create-candidate-requirement',
  imports: [TranslatePipe],
  template: `
    <section class="card">
      <p>{{ 'CreateJob.languages' | translate }}: {{ job().languages?.length ?? 0 }}</p>
    </section>
  `,
})
export class JobCreateCandidateRequirementComponent {
  protected readonly job = toSignal(inject(BaseJobStateService).job$, { requireSync: true });
}
