import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxApp } from '../../../core/app-context/brx-app';
import { GeneralRoutes } from '../../../core/common/general-routes';
import { RegistrationType } from '../../../core/common/navigation-kinds';
import { BasePage } from '../../../core/pages/base-page';
import { Button } from '../../../design-system/button/button';
import { SharedLogic } from '../../../shared/logic/shared-logic';
import { ChoiceList, type Choice } from '../../layout/choice-list';
import { QuestionScreen } from '../layout/question-screen';
import { RegisterController } from '../register-controller';

/** Where, and in which language? The questions that follow depend on it. */
@Component({
  selector: 'brx-register-country-select',
  imports: [Button, ChoiceList, QuestionScreen, TranslatePipe],
  template: `
    <brx-question-screen [progress]="0.06" (goBack)="goBack()">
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
    </brx-question-screen>
  `,
})
export class RegisterCountrySelectPage extends BasePage {
  override readonly screenName = 'Register-country';
  override readonly route = GeneralRoutes.registercountryselect;
  override readonly ctrl = inject(RegisterController);
  private readonly brxApp = inject(BrxApp);
  private readonly sharedLogic = inject(SharedLogic);

  protected readonly title =
    this.ctrl.type === RegistrationType.Candidate ? 'register.country.candidate' : 'register.country.customer';
  readonly countries = signal<readonly string[]>([]);
  readonly languages = signal<readonly string[]>([]);
  readonly selectedLanguage = signal('');
  readonly starting = signal(false);
  readonly supportedLanguages = computed(() => this.ctrl.getSupportedLanguageItems(this.languages()));

  protected readonly countryChoices = computed((): Choice[] => {
    // The names follow the chosen language.
    this.selectedLanguage();
    return this.countries().map((code) => ({
      id: `rdo${code}`,
      value: code,
      label: this._(`register.country.${code}.label`),
      picture: `assets/images/flag-${code}.svg`,
    }));
  });
  protected readonly languageChoices = computed((): Choice[] => {
    this.selectedLanguage();
    return this.supportedLanguages().map(({ fullLanguage, language }) => ({
      id: fullLanguage,
      value: fullLanguage,
      label: this._(language.toUpperCase()),
    }));
  });

  constructor() {
    super();
    if (!this.ctrl.userDidOnboarding) this.ctrl.country = '';
  }

  protected override async brxGetData(): Promise<void> {
    const [countries, languages] = await Promise.all([
      this.ctrl.getBrellixCountries(),
      this.ctrl.getTranslationLanguages(),
    ]);
    this.countries.set(countries.map((code) => code.toLowerCase()));
    this.languages.set(languages);
    if (countries.length === 1) this.ctrl.country = this.countries()[0];
    // The slides have asked for both already.
    if (this.ctrl.userDidOnboarding && !this.selectedLanguage())
      this.selectLanguage(this.brxApp.getTranslationLanguage());
  }

  /** Another country has other languages. */
  setCountry(code: string): void {
    this.ctrl.country = code;
    this.selectLanguage(this.selectedLanguage());
  }

  setLanguage(code: string): void {
    this.brxApp.setFeatureVersion('0');
    this.ctrl.setTranslationLanguage(code);
    this.selectedLanguage.set(code);
  }

  private selectLanguage(code: string): void {
    const isSpoken = this.supportedLanguages().some(({ fullLanguage }) => fullLanguage === code);
    this.selectedLanguage.set(isSpoken ? code : '');
  }

  async goStartRegistration(): Promise<void> {
    if (this.brxApp.isBrellixBrand() && this.ctrl.country === 'fr') return this.sharedLogic.showGoToFerrowaAlert();
    if (!this.ctrl.country || !this.selectedLanguage() || this.starting()) return;
    this.starting.set(true);
    await this.ctrl.goStartRegistration().finally(() => this.starting.set(false));
  }
}
