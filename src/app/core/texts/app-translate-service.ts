import { DOCUMENT } from '@angular/common';
import { computed, effect, inject, Injectable, signal } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { appStorage } from '../common/app/app-storage';
import { StorageKey } from '../common/app/storage-keys';
import { isLanguageCode, languageCodeOfBrowser, type LanguageCode } from './language';

/** Translates, and keeps the language that the person has chosen. */
@Injectable({ providedIn: 'root' })
export class AppTranslateService {
  private readonly translator = inject(TranslateService);
  /** A developer's switch: shows the keys instead of the texts. */
  readonly showTranslationKeys = signal(false);

  /** The language on screen, which follows the chosen one as soon as its texts are there. */
  readonly language = computed(() => this.translator.currentLang() ?? this.getCurrentLanguage());

  readonly firstLanguage = this.getCurrentLanguage();
  /** The texts of the start are there. */
  readonly loaded = firstValueFrom(this.translator.use(this.firstLanguage), { defaultValue: undefined });

  constructor() {
    const page = inject(DOCUMENT);
    // Screen readers pronounce by it, and browsers hyphenate.
    effect(() => (page.documentElement.lang = this.language().slice(0, 2)));
  }

  translate(key: string, params?: Record<string, unknown>): string {
    // What is computed from a text follows the language.
    this.translator.currentLang();
    return this.showTranslationKeys() ? key : String(this.translator.instant(key, params));
  }

  instant(key: string): string {
    return this.translate(key);
  }

  getCurrentLanguage(): LanguageCode {
    const stored = appStorage().getItem(StorageKey.language);
    if (isLanguageCode(stored)) return stored;
    const code = languageCodeOfBrowser(navigator.language);
    this.setCurrentLanguage(code);
    return code;
  }

  setCurrentLanguage(code: string): void {
    appStorage().setItem(StorageKey.language, code);
    this.translator.use(code);
  }

  getCurrentLang(): LanguageCode {
    return this.getCurrentLanguage();
  }

  getTranslationLanguage(): LanguageCode {
    return this.getCurrentLanguage();
  }

  setTranslationLanguage(code: string): void {
    this.setCurrentLanguage(code);
  }
}
