import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { RegistrationType } from '#core/common/app/navigation-kinds';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { ChoiceList } from '#start/layout/choice-list';
import { roleChoices } from '#start/layout/role-choices';
import { QuestionScreen } from '../layout/question-screen';
import { RegisterController } from '../register-controller';

/** Do you look for work, or for people? */
@Component({
  selector: 'brx-register-domain-select',
  imports: [Button, ChoiceList, QuestionScreen, TranslatePipe],
  template: `
    <brx-question-screen [page]="this" [progress]="0.03">
      <h2>{{ 'register.title' | translate }}</h2>
      <brx-choice-list
        name="type"
        [legend]="'register.title' | translate"
        [choices]="choices()"
        [chosen]="ctrl.type"
        (chosenChange)="choose($event)"
      />
      @if (ctrl.type; as type) {
        <p>{{ (type === candidate ? 'register.candidate.about' : 'register.customer.about') | translate }}</p>
      }
      <bxs-button
        id="btnnext"
        ngProjectAs="[footer]"
        expand="block"
        [disabled]="!ctrl.type"
        (click)="goCountrySelect()"
      >
        {{ 'tk.next' | translate }}
      </bxs-button>
    </brx-question-screen>
  `,
})
export class RegisterDomainSelectPage extends BasePage {
  override readonly screenName = 'Register-select-domain';
  override readonly route = GeneralRoutes.registerdomainselect;
  override readonly ctrl = inject(RegisterController);
  protected readonly candidate = RegistrationType.Candidate;

  protected readonly choices = roleChoices();

  constructor() {
    super();
    if (!this.ctrl.userDidOnboarding) this.ctrl.type = null;
  }

  protected choose(type?: string | null): void {
    this.ctrl.type = type as RegistrationType;
  }

  async goCountrySelect(): Promise<void> {
    if (this.ctrl.type) await this.ctrl.openCountrySelect();
  }
}
