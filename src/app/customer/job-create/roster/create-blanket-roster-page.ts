import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { DateFormatPipe } from '../../../shared/formats/date-format-pipe';
import { JobStep } from '../wizard/job-step';
import { JobStepPage } from '../wizard/job-step-page';

@Component({
  selector: 'brx-create-blanket-roster',
  imports: [DateFormatPipe, JobStep, TranslatePipe],
  template: `
    <brx-job-step [page]="this" [heading]="'tk.createVacaLTCDates.cardTitle' | translate">
      <section class="card">
        <p>{{ 'tk.startDate' | translate }}: {{ draft.blanketJobInfo()?.startDate | df: 'DD d Mx' }}</p>
        <p>{{ 'tk.endDate' | translate }}: {{ draft.blanketJobInfo()?.endDate | df: 'DD d Mx' }}</p>
      </section>
    </brx-job-step>
  `,
})
export class CreateBlanketRosterPage extends JobStepPage {
  override readonly screenName = 'create-blanket-roster';
}
