import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import { MessageScreen } from '../frame/message-screen/message-screen';
import { BaseModal } from '../dialogs/base-modal';

/** Says that the job behind a link or a notification is gone. */
@Component({
  selector: 'brx-nojobfound',
  imports: [Button, MessageScreen, TranslatePipe, VectorAnimation],
  template: `
    <brx-message-screen [heading]="'nojobfound.title' | translate" [text]="'nojobfound.message' | translate">
      <bxs-animation picture [options]="picture" />
      <bxs-button actions expand="block" (click)="close()">{{ 'tk.close' | translate }}</bxs-button>
    </brx-message-screen>
  `,
})
export class NoJobFoundModal extends BaseModal {
  protected readonly picture = animationOptions('noConnection');

  close(): void {
    void this.dismiss();
  }
}
