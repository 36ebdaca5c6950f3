import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { BaseModal } from '#shared/dialogs/base-modal';
import { MessageScreen } from '#shared/frame/message-screen/message-screen';
import { AppTrackingTransparencyService } from './app-tracking-transparency-service';

/** Says why the phone is about to ask whether the app may follow the person. */
@Component({
  selector: 'brx-app-tracking-transparency',
  imports: [Button, MessageScreen, Picture, TranslatePipe],
  template: `
    <brx-message-screen
      [heading]="'tk.app-tracking-transparency.title' | translate"
      [text]="'tk.app-tracking-transparency.message' | translate"
    >
      <bxs-picture picture path="assets/images/track-trans.svg" />
      <bxs-button actions expand="block" (click)="showPopUp()">{{ 'tk.next' | translate }}</bxs-button>
    </brx-message-screen>
  `,
})
export class AppTrackingTransparencyModal extends BaseModal {
  private readonly appTrackingTransparencyService = inject(AppTrackingTransparencyService);

  async showPopUp(): Promise<void> {
    await this.appTrackingTransparencyService.requestPermission();
    await this.dismiss();
  }
}
