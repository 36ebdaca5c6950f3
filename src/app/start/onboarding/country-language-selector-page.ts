import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxApp } from '../../core/app-context/brx-app';
import { GeneralRoutes } from '../../core/common/general-routes';
import { BasePage } from '../../core/pages/base-page';
import { Button } from '../../design-system/button/button';
import { Picture } from '../../design-system/picture/picture';
import { SharedLogic } from '../../shared/logic/shared-logic';
import { BrandName } from '../layout/brand-name';
import { ChoiceList, type Choice } from '../layout/choice-list';
import { SceneScreen } from '../layout/scene-screen';
import { RegisterController } from '../registration/register-controller';
import { LoginLink } from './login-link';

/** The first screen of a new device: where do you work, and in which language do we talk? */
@Component({
  selector: 'brx-country-language-selector',
  imports: [BrandName, Button, ChoiceList, LoginLink, Picture, SceneScreen, TranslatePipe],
  templateUrl: './country-language-selector-page.html',
  styles: `
    .countries {
      --choice-width: 9rem;
    }
  `,
})
export class CountryLanguageSelectorPage extends BasePage {
  override readonly screenName = 'onboarding-country-language';
  override readonly route = GeneralRoutes.onboardingcountrylanguage;
  override readonly ctrl = inject(RegisterController);
  private readonly brxApp = inject(BrxApp);
  private readonly sharedLogic = inject(SharedLogic);

  readonly countries = signal<readonly string[]>([]);
  readonly languages = signal<readonly string[]>([]);
  readonly selectedLanguage = signal('');
  readonly supportedLanguages = computed(() => this.ctrl.getSupportedLanguageItems(this.languages()));
  readonly canContinueToDomainSelector = computed(() => !!this.ctrl.country && !!this.selectedLanguage());

  protected readonly countryChoices = computed((): Choice[] => {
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

  protected override async brxGetData(): Promise<void> {
    const [countries, languages] = await Promise.all([
      this.ctrl.getBrellixCountries(),
      this.ctrl.getTranslationLanguages(),
    ]);
    this.languages.set(languages);
    this.countries.set(countries.map((code) => code.toLowerCase()));
    if (countries.length === 1) this.setCountry(this.countries()[0]);
  }

  setCountry(code: string): void {
    if (code === this.ctrl.country) return;
    this.selectedLanguage.set('');
    this.ctrl.country = code;
    this.ctrl.ocrCountries = ['be', 'nl', 'fr'];
  }

  setLanguage(fullLanguage: string): void {
    this.brxApp.setFeatureVersion('0');
    this.ctrl.setTranslationLanguage(fullLanguage);
    this.selectedLanguage.set(fullLanguage);
  }

  async goToDomainSelector(): Promise<void> {
    if (this.brxApp.isBrellixBrand() && this.selectedLanguage().includes('_FR'))
      await this.sharedLogic.showGoToFerrowaAlert();
    else if (this.canContinueToDomainSelector())
      await this.ctrl.navManager.general.goTo(GeneralRoutes.onboardingdomain);
  }
}
