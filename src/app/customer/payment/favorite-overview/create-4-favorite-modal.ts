import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BasePage } from '../../../core/pages/base-page';
import { JobDraft } from '../../../domain/jobs/job-draft';
import { ScreenFrame } from '../../../shared/frame/screen-frame';
import { JobShifts } from '../../../shared/work/shift-times/job-shifts';

@Component({
  selector: 'brx-create4-favorite-modal',
  imports: [JobShifts, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'CreateJob.Step4' | translate">
      <brx-job-shifts class="card" [job]="draft.job()" />
    </brx-screen>
  `,
})
export class Create4FavoriteModal extends BasePage {
  override readonly screenName = 'Favorite-overview';
  protected readonly draft = inject(JobDraft);
}
