import { Directive, inject, signal } from '@angular/core';
import { BrxApp } from '#core/app-context/brx-app';
import { Country } from '#core/common/places/country';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { MasterDataController } from '#domain/master-data/master-data-controller';

export interface SupportedLanguage {
  /** With its country, as in "nl_BE". */
  readonly fullLanguage: string;
  readonly language: string;
  readonly country: string;
}

interface Speaker {
  readonly language?: string;
  readonly country?: string;
}

/** The language of the app, among those of the person's country. A choice counts as soon as the server has it. */
@Directive()
export abstract class AppLanguagePage extends BasePage {
  private readonly masterData = inject(MasterDataController);
  private readonly translateService = inject(AppTranslateService);

  readonly supportedLanguages = signal<readonly SupportedLanguage[]>([]);
  /** The stored one. */
  readonly language = signal('');
  readonly saving = action();
  readonly showDevelopSettings = !inject(BrxApp).isProductionApp();
  readonly showTranslationKeys = this.translateService.showTranslationKeys;

  protected abstract readSpeaker(): Promise<Speaker>;
  /** Rejects when the server refuses. */
  protected abstract saveLanguage(code: string): Promise<unknown>;

  protected override async brxGetData(): Promise<void> {
    const [codes, { language, country = Country.Belgium }] = await Promise.all([
      this.masterData.getTranslationLanguages(),
      this.readSpeaker(),
    ]);
    const languages = codes.map((fullLanguage) => {
      const [name, spokenIn] = fullLanguage.split('_');
      return { fullLanguage, language: name, country: spokenIn };
    });
    this.supportedLanguages.set(languages.filter((one) => one.country === country));
    this.language.set(language || this.translateService.getCurrentLanguage());
  }

  setLanguage(code: string): Promise<void> {
    // All of it belongs to the change: the texts follow the server also when the screen has been left.
    return this.saving.run(async () => {
      await this.saveLanguage(code);
      this.language.set(code);
      this.showTranslationKeys.set(false);
      this.translateService.setTranslationLanguage(code);
    });
  }
}
