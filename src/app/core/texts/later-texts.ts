import { inject, Injectable } from '@angular/core';
import type { CanActivateFn } from '@angular/router';
import { TranslateService } from '@ngx-translate/core';
import { firstScreenTime } from '../common/app/first-screen-time';
import { AppTranslateService } from './app-translate-service';
import { readLaterTexts } from './translation-loader';

/** The texts of all screens but the first ones. They come by themselves, or with the first screen that needs them. */
@Injectable({ providedIn: 'root' })
export class LaterTexts {
  private readonly texts = inject(AppTranslateService);
  private readonly translator = inject(TranslateService);
  private reading?: Promise<void>;

  constructor() {
    setTimeout(() => void this.ready().catch(() => undefined), firstScreenTime);
  }

  /** Rejects when they can't be fetched; the next caller tries again. */
  ready(): Promise<void> {
    this.reading ??= this.read().catch((error: unknown) => {
      this.reading = undefined;
      throw error;
    });
    return this.reading;
  }

  private async read(): Promise<void> {
    const code = this.texts.getCurrentLanguage();
    const [texts] = await Promise.all([readLaterTexts(code), this.texts.loaded]);
    this.translator.setTranslation(code, texts, true);
  }
}

const firstScreens = /^\/(login|onboarding(\/country-language)?|errors\/.+|(candidate|customer)\/home)?([;?#]|$)/;

/** Screens open once all that they say is there. */
export const withTexts: CanActivateFn = async (_, { url }) => {
  const texts = inject(LaterTexts);
  if (!firstScreens.test(url)) await texts.ready();
  return true;
};
