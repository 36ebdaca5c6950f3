import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { storePage } from '#core/settings/build-settings';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { MessageScreen } from '#shared/frame/message-screen/message-screen';

/** Customers of the partner bank who have an account here already use it in the app itself. */
@Component({
  selector: 'brx-user-exists',
  imports: [Button, MessageScreen, TranslatePipe, VectorAnimation],
  template: `
    <brx-message-screen [heading]="'user.exists.title' | translate" [text]="'user.exists.message' | translate">
      <bxs-animation picture [options]="picture" />
      <bxs-button actions expand="block" (click)="goToApp()">{{ 'user.exists.gotoapp' | translate }}</bxs-button>
    </brx-message-screen>
  `,
})
export class UserExistsPage {
  protected readonly picture = animationOptions('emptyView');
  private readonly openUrlService = inject(OpenUrlService);

  goToApp(): Promise<void> {
    return this.openUrlService.openUrl(storePage, true);
  }
}
