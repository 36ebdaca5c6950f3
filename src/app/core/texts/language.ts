import type { Country } from '../common/places/country';
import { supportedLanguages } from '../common/places/languages';

/** A language and the country whose wording and rules apply, such as "nl_BE". */
export type LanguageCode = { [C in Country]: `${(typeof supportedLanguages)[C][number]}_${C}` }[Country];

const languageCodes = Object.entries(supportedLanguages).flatMap(([country, spoken]) =>
  spoken.map((language) => `${language}_${country}` as LanguageCode),
);

export const isLanguageCode = (text: string | null | undefined): text is LanguageCode =>
  languageCodes.includes(text as LanguageCode);

/** What a browser's own language leads to while the person has chosen none. */
export function languageCodeOfBrowser(browserLanguage: string): LanguageCode {
  const language = browserLanguage.slice(0, 2).toLowerCase();
  if (language === 'de') return 'de_DE';
  return language === 'nl' || language === 'fr' ? `${language}_BE` : 'en_BE';
}
