import { computed, Directive, inject, signal } from '@angular/core';
import { BrxApp } from '#core/app-context/brx-app';
import { BasePage } from '#core/pages/base-page';
import { SharedLogic } from '#shared/dialogs/shared-logic';
import { RegisterController } from '../registration/register-controller';
import type { Choice } from './choice-list';

/** Where do you work, and in which language do we talk? A new device asks it, and so does the registration. */
@Directive()
export abstract class CountryLanguagePage extends BasePage {
  override readonly ctrl = inject(RegisterController);
  protected readonly brxApp = inject(BrxApp);
  protected readonly sharedLogic = inject(SharedLogic);

  readonly countries = signal<readonly string[]>([]);
  readonly languages = signal<readonly string[]>([]);
  readonly selectedLanguage = signal('');
  readonly supportedLanguages = computed(() => this.ctrl.getSupportedLanguageItems(this.languages()));

  protected readonly countryChoices = computed((): Choice[] =>
    this.countries().map((code) => ({
      id: `rdo${code}`,
      value: code,
      label: this._(`register.country.${code}.label`),
      picture: `assets/images/flag-${code}.svg`,
    })),
  );
  protected readonly languageChoices = computed((): Choice[] =>
    this.supportedLanguages().map(({ fullLanguage, language }) => ({
      id: fullLanguage,
      value: fullLanguage,
      label: this._(language.toUpperCase()),
      lang: language,
    })),
  );

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    const [countries, languages] = await Promise.all([
      this.ctrl.getBrellixCountries(),
      this.ctrl.getTranslationLanguages(),
    ]);
    this.languages.set(languages);
    this.countries.set(countries.map((code) => code.toLowerCase()));
    if (countries.length === 1) this.setCountry(this.countries()[0]);
  }

  abstract setCountry(code: string): void;

  setLanguage(fullLanguage: string): void {
    this.brxApp.setFeatureVersion('0');
    this.ctrl.setTranslationLanguage(fullLanguage);
    this.selectedLanguage.set(fullLanguage);
  }
}
