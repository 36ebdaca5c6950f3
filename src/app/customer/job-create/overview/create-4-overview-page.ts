import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { action } from '../../../core/pages/action';
import { Button } from '../../../design-system/button/button';
import { JobCreateStep } from '../../../domain/jobs/job-create-steps';
import { ScreenFrame } from '../../../shared/frame/screen-frame';
import { JobShifts } from '../../../shared/work/shift-times/job-shifts';
import { JobStepPage } from '../wizard/job-step-page';

@Component({
  selector: 'brx-create4',
  imports: [Button, JobShifts, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'CreateJob.Step4' | translate">
      <section class="card">
        <h2>{{ draft.job().functionTitle() }}</h2>
        <p>{{ draft.job().description }}</p>
        <bxs-button class="text-only" (click)="editInfo()">{{ 'CreateJob.adjustInfo' | translate }}</bxs-button>
      </section>
      <brx-job-shifts class="card" [job]="draft.job()" />
      <bxs-button footer expand="block" [loading]="sending()" (click)="inviteAll()">
        {{ 'CreateJob.InviteAll' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class Create4OverviewPage extends JobStepPage {
  override readonly screenName = 'Job-create-overview';
  protected readonly sending = action();

  protected editInfo(): void {
    void this.ctrl.navigateToStep(JobCreateStep.jobInfo, false, true);
  }

  protected inviteAll(): Promise<void> {
    return this.sending.run(
      () => this.ctrl.inviteAll(),
      () => this.ctrl.goThankYou(),
    );
  }
}
