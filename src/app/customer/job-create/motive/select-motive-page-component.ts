import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { JobStep } from '../wizard/job-step';
import { JobStepPage } from '../wizard/job-step-page';

@Component({
  selector: 'brx-selectmotive',
  imports: [JobStep, TranslatePipe],
  template: `
    <brx-job-step [page]="this" [heading]="'CreateJob.selectmotive.motive' | translate">
      <section class="card">
        <p>{{ draft.job().motivename }}</p>
      </section>
    </brx-job-step>
  `,
})
export class SelectMotivePageComponent extends JobStepPage {
  override readonly screenName = 'Select-Motive';
}
