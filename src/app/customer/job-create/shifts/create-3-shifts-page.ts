import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { JobShifts } from '../../../shared/work/shift-times/job-shifts';
import { JobStep } from '../wizard/job-step';
import { JobStepPage } from '../wizard/job-step-page';

@Component({
  selector: 'brx-create3',
  imports: [JobShifts, JobStep, TranslatePipe],
  template: `
    <brx-job-step [page]="this" [heading]="'CreateJob.EditShift' | translate">
      <brx-job-shifts class="card" [job]="draft.job()" />
    </brx-job-step>
  `,
})
export class Create3ShiftsPage extends JobStepPage {
  override readonly screenName = 'Shift-create-edit';
}
