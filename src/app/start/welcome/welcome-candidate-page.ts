import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { inputOf } from '#core/navigation/door';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { ProgressBar } from '#design-system/progress-bar/progress-bar';
import { MessageScreen } from '#shared/frame/message-screen/message-screen';

/** The end of a candidate's registration. With a new account people still have to log in, others go on to the home. */
@Component({
  selector: 'brx-welcome-candidate',
  imports: [Button, MessageScreen, Picture, ProgressBar, TranslatePipe, VectorAnimation],
  template: `
    <brx-message-screen [heading]="'welcome.thankyou' | translate">
      <bxs-progress-bar top progress="100" />
      <bxs-picture picture path="assets/images/icon-party-popper.svg" />
      <p id="divwelcomemsg">{{ messageKey | translate }}</p>
      <bxs-animation [options]="rocket" />
      @if (needsToLogInWithAuth0) {
        <bxs-button id="btnLogin" ngProjectAs="[actions]" expand="block" (click)="loginWithAuth0()">
          {{ 'welcome.login' | translate }}
        </bxs-button>
      } @else {
        <bxs-button id="btnContinue" ngProjectAs="[actions]" expand="block" (click)="goNext()">
          {{ 'tk.next' | translate }}
        </bxs-button>
      }
    </brx-message-screen>
  `,
  styleUrl: './welcome.scss',
})
export class WelcomeCandidatePage extends BasePage {
  override readonly screenName = 'welcome-candidate';
  override readonly route = CandidateRoutes.welcome;
  override readonly ctrl = inject(AppController);
  protected readonly rocket = animationOptions('rocket');

  private readonly auth0Email = inputOf(CandidateRoutes.welcome)?.auth0Email;
  readonly needsToLogInWithAuth0 = !!this.auth0Email;
  readonly messageKey = this.needsToLogInWithAuth0 ? 'welcome.pleaselogin' : 'welcome.welcomemsg';

  loginWithAuth0(): Promise<void> {
    return this.authenticationService.login(this.auth0Email);
  }

  goNext(): Promise<boolean> {
    return this.ctrl.navManager.candidate.goTo(CandidateRoutes.home);
  }
}
