import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { RegistrationType } from '#core/common/app/navigation-kinds';
import { action } from '#core/pages/action';
import { Button } from '#design-system/button/button';
import { ChoiceList } from '#start/layout/choice-list';
import { CountryLanguagePage } from '#start/layout/country-language-page';
import { LoginLink } from '#start/onboarding/login-link';
import { ExistingAccount } from '../existing-account';
import { QuestionScreen } from '../layout/question-screen';

/** Where, and in which language? The questions that follow depend on it. */
@Component({
  selector: 'brx-register-country-select',
  imports: [Button, ChoiceList, LoginLink, QuestionScreen, TranslatePipe],
  template: `
    <brx-question-screen [page]="this" [progress]="0.06">
      <h2>{{ title | translate }}</h2>
      <brx-choice-list
        name="country"
        [legend]="title | translate"
        [choices]="countryChoices()"
        [chosen]="ctrl.country"
        (chosenChange)="setCountry($event!)"
      />
      @if (ctrl.country) {
        <h3>{{ 'applanguages.Choose' | translate }}</h3>
        <brx-choice-list
          name="languagegroup"
          [legend]="'applanguages.Choose' | translate"
          [choices]="languageChoices()"
          [chosen]="selectedLanguage()"
          (chosenChange)="setLanguage($event!)"
        />
      }
      <bxs-button
        id="btnnext"
        ngProjectAs="[footer]"
        expand="block"
        [disabled]="!ctrl.country || !selectedLanguage()"
        [loading]="starting()"
        (click)="goStartRegistration()"
      >
        {{ 'tk.next' | translate }}
      </bxs-button>
      @if (account.isThere) {
        <brx-login-link ngProjectAs="[footer]" (pressed)="account.leave()">
          {{ 'onboarding.login' | translate }}
        </brx-login-link>
      }
    </brx-question-screen>
  `,
})
export class RegisterCountrySelectPage extends CountryLanguagePage {
  override readonly screenName = 'Register-country';
  override readonly route = GeneralRoutes.registercountryselect;

  protected readonly account = inject(ExistingAccount);
  protected readonly title =
    this.ctrl.type === RegistrationType.Candidate ? 'register.country.candidate' : 'register.country.customer';
  readonly starting = action();

  constructor() {
    super();
    if (!this.ctrl.userDidOnboarding) this.ctrl.country = '';
  }

  protected override async brxGetData(): Promise<void> {
    await super.brxGetData();
    // The slides have asked for both already.
    if (this.ctrl.userDidOnboarding && !this.selectedLanguage())
      this.selectLanguage(this.brxApp.getTranslationLanguage());
  }

  /** Another country has other languages. */
  setCountry(code: string): void {
    this.ctrl.country = code;
    this.selectLanguage(this.selectedLanguage());
  }

  private selectLanguage(code: string): void {
    const isSpoken = this.supportedLanguages().some(({ fullLanguage }) => fullLanguage === code);
    this.selectedLanguage.set(isSpoken ? code : '');
  }

  async goStartRegistration(): Promise<void> {
    // After a reload nobody knows the role, nor who has signed in: the login page finds out.
    if (!this.ctrl.type) return this.ctrl.setRoot([GeneralRoutes.login]);
    if (this.brxApp.isBrellixBrand() && this.ctrl.country === 'fr') return this.sharedLogic.showGoToFerrowaAlert();
    if (this.ctrl.country && this.selectedLanguage()) await this.starting.run(() => this.ctrl.goStartRegistration());
  }
}
