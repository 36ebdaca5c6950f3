import { inject, Injectable } from '@angular/core';
import type { CanActivateFn } from '@angular/router';
import { TranslateService } from '@ngx-translate/core';
import { firstScreenTime } from '../common/app/first-screen-time';
import type { UserDomain } from '../common/identity/user-domain';
import { AppTranslateService } from './app-translate-service';
import { readTexts, type TextPart } from './translation-loader';

/**
 * The texts of all screens but the very first, in the language of the start: all others come whole. They come by
 * themselves, or with the first screen that needs them.
 */
@Injectable({ providedIn: 'root' })
export class LaterTexts {
  private readonly texts = inject(AppTranslateService);
  private readonly translator = inject(TranslateService);
  private readonly parts = new Map<TextPart, Promise<void>>();

  constructor() {
    setTimeout(() => void this.ready().catch(() => undefined), firstScreenTime);
  }

  /** Rejects when they can't be fetched; the next caller tries again. */
  ready(part: TextPart = 'later'): Promise<void> {
    // Who has the later texts has those of the homes, too.
    const reading = this.parts.get('later') ?? this.parts.get(part);
    if (reading) return reading;
    const begun = this.read(part).catch((error: unknown) => {
      this.parts.delete(part);
      throw error;
    });
    this.parts.set(part, begun);
    return begun;
  }

  private async read(part: TextPart): Promise<void> {
    const { firstLanguage, loaded } = this.texts;
    const [texts] = await Promise.all([readTexts(firstLanguage, part), loaded]);
    this.translator.setTranslation(firstLanguage, texts, true);
  }
}

const firstScreens =
  /^\/(?:login|onboarding(?:\/country-language)?|errors\/.+|(?<role>candidate|customer)\/home)?(?:[;?#]|$)/;

/** Screens open once all that they say is there. */
export const withTexts: CanActivateFn = async (_, { url }) => {
  const texts = inject(LaterTexts);
  const first = firstScreens.exec(url);
  if (!first) await texts.ready();
  else if (first.groups?.['role']) await texts.ready(first.groups['role'] as UserDomain);
  return true;
};
