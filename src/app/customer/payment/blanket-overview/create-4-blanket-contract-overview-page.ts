import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BasePage } from '../../../core/pages/base-page';
import { JobDraft } from '../../../domain/jobs/job-draft';
import { DateFormatPipe } from '../../../shared/formats/date-format-pipe';
import { ScreenFrame } from '../../../shared/frame/screen-frame';

@Component({
  selector: 'brx-create4-blanket-contract-overview',
  imports: [DateFormatPipe, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'CreateJob.Step4' | translate">
      <section class="card">
        <p>{{ 'tk.startDate' | translate }}: {{ draft.blanketJobInfo()?.startDate | df: 'DD d Mx' }}</p>
        <p>{{ 'tk.endDate' | translate }}: {{ draft.blanketJobInfo()?.endDate | df: 'DD d Mx' }}</p>
      </section>
    </brx-screen>
  `,
})
export class Create4BlanketContractOverviewPage extends BasePage {
  override readonly screenName = 'Blanket-contract-overview';
  protected readonly draft = inject(JobDraft);
}
