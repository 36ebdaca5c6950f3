import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '../../../design-system/button/button';
import { ScreenFrame } from '../../../shared/frame/screen-frame';
import { JobStepPage } from '../wizard/job-step-page';

@Component({
  selector: 'brx-create-thank-you',
  imports: [Button, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'CreateJob.ThankYou' | translate">
      <section class="card message">
        <p>
          {{ (didSelectFavorite() ? 'CreateJob.ThankYouMessageSelFav' : 'CreateJob.ThankYouMessage') | translate }}
        </p>
        <bxs-button id="btnJobOk" class="outline" (click)="doOK()">{{ 'tk.ok' | translate }}</bxs-button>
      </section>
    </brx-screen>
  `,
})
export class CreateThankYouComponent extends JobStepPage {
  override readonly screenName = 'Job-create-thanks';
  readonly didSelectFavorite = input(false);

  protected doOK(): void {
    this.ctrl.brxModalService.dismissAllModals();
  }

  override async goBack(): Promise<void> {
    this.doOK();
  }
}
