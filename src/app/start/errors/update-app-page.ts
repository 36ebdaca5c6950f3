import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxApp } from '#core/app-context/brx-app';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { MessageScreen } from '#shared/frame/message-screen/message-screen';

@Component({
  selector: 'brx-update-app',
  imports: [Button, MessageScreen, TranslatePipe, VectorAnimation],
  template: `
    <brx-message-screen [heading]="'appupdate.title' | translate" [text]="'appupdate.message' | translate">
      <bxs-animation picture [options]="picture" />
      <bxs-button actions expand="block" (click)="openUpdateLink()">{{ 'appupdate.button' | translate }}</bxs-button>
    </brx-message-screen>
  `,
})
export class UpdateAppPage {
  protected readonly picture = animationOptions('update');
  private readonly brxApp = inject(BrxApp);
  private readonly openUrlService = inject(OpenUrlService);

  openUpdateLink(): Promise<void> {
    return this.openUrlService.openUrl(this.brxApp.brandSettings.storePage);
  }
}
