import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { RegistrationType } from '#core/common/app/navigation-kinds';
import { WindowTitle } from '#core/navigation/window-title';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { BrandName } from '../layout/brand-name';
import { ChoiceList } from '../layout/choice-list';
import { roleChoices } from '../layout/role-choices';
import { SceneScreen } from '../layout/scene-screen';
import { RegisterController } from '../registration/register-controller';
import { LoginLink } from './login-link';
import { onboardingSlides } from './onboarding-slides';

/** The second question: do you look for work, or for people? */
@Component({
  selector: 'brx-domain-selector',
  imports: [BrandName, Button, ChoiceList, LoginLink, Picture, SceneScreen, TranslatePipe],
  template: `
    <brx-scene-screen>
      <bxs-picture scene [path]="bigImageUrl()" />
      <brx-brand-name bar />
      <h1>{{ 'onboarding.choosewhatyouwant' | translate }}</h1>
      <brx-choice-list
        name="type"
        [legend]="'onboarding.choosewhatyouwant' | translate"
        [choices]="choices()"
        [chosen]="ctrl.type"
        (chosenChange)="changedRegistrationType($event)"
      />
      @if (ctrl.type === candidate) {
        <p>{{ 'onboarding.title.can1' | translate }}</p>
      } @else if (ctrl.type) {
        <p>{{ 'onboarding.title.cus1' | translate }}</p>
      }
      <bxs-button id="btnnext" expand="block" [disabled]="!ctrl.type" (click)="goToOnboardingSlides()">
        {{ 'tk.next' | translate }}
      </bxs-button>
      <brx-login-link (pressed)="ctrl.goToLogin()">{{ 'onboarding.login' | translate }}</brx-login-link>
    </brx-scene-screen>
  `,
})
export class DomainSelectorPage extends BasePage {
  override readonly screenName = 'onboarding-domain';
  override readonly route = GeneralRoutes.onboardingdomain;
  override readonly ctrl = inject(RegisterController);
  protected readonly candidate = RegistrationType.Candidate;

  protected readonly choices = roleChoices();
  /** The picture of the role, with which its slides begin. */
  readonly bigImageUrl = computed(() => {
    const role = this.ctrl.type === RegistrationType.Customer ? onboardingSlides.customer : onboardingSlides.candidate;
    return role.be[this.ctrl.type ? 0 : 1].imageUrl;
  });

  constructor() {
    super();
    inject(WindowTitle).follow(() => this._('onboarding.choosewhatyouwant'));
  }

  changedRegistrationType(type?: string | null): void {
    this.ctrl.type = type as RegistrationType;
  }

  async goToOnboardingSlides(): Promise<void> {
    if (this.ctrl.type) await this.ctrl.navManager.general.goTo(GeneralRoutes.onboardingslides);
  }
}
