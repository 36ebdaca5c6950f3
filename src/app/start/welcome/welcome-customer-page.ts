import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { ProgressBar } from '#design-system/progress-bar/progress-bar';
import { MessageScreen } from '#shared/frame/message-screen/message-screen';

@Component({
  selector: 'brx-welcome-customer',
  imports: [Button, MessageScreen, Picture, ProgressBar, TranslatePipe, VectorAnimation],
  template: `
    <brx-message-screen [heading]="'thankyou' | translate">
      <bxs-progress-bar top progress="100" />
      <bxs-picture picture path="assets/images/icon-party-popper.svg" />
      <p id="divwelcomemsg">{{ 'welcomemsg' | translate }}</p>
      <bxs-animation [options]="rocket" />
      <bxs-button id="btnnext" actions expand="block" (click)="goNext()">{{ 'tk.next' | translate }}</bxs-button>
    </brx-message-screen>
  `,
  styleUrl: './welcome.scss',
})
export class WelcomeCustomerPage extends BasePage {
  override readonly screenName = 'welcome-customer';
  override readonly route = CustomerRoutes.welcome;
  override readonly ctrl = inject(AppController);
  protected readonly rocket = animationOptions('rocket');

  goNext(): Promise<void> {
    return this.ctrl.setRoot([CustomerRoutes.home]);
  }
}
