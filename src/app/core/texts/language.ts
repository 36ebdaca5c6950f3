export const languages = ['en', 'nl', 'fr', 'de'] as const;
export type Language = (typeof languages)[number];

const languagesOf = { BE: ['nl', 'fr', 'en'], NL: ['nl', 'en'], FR: ['fr', 'en'], DE: ['de', 'en'] } as const;
type CountryOfTexts = keyof typeof languagesOf;

/** A language and the country whose wording and rules apply, such as "nl_BE". */
export type LanguageCode = { [C in CountryOfTexts]: `${(typeof languagesOf)[C][number]}_${C}` }[CountryOfTexts];

export const languageCodes = Object.entries(languagesOf).flatMap(([country, spoken]) =>
  spoken.map((language) => `${language}_${country}` as LanguageCode),
);

export const isLanguage = (text: string | null | undefined): text is Language => languages.includes(text as Language);
export const isLanguageCode = (text: string | null | undefined): text is LanguageCode =>
  languageCodes.includes(text as LanguageCode);

/** What a browser's own language leads to while the person has chosen none. */
export function languageCodeOfBrowser(browserLanguage: string): LanguageCode {
  const language = browserLanguage.slice(0, 2).toLowerCase();
  if (language === 'de') return 'de_DE';
  return language === 'nl' || language === 'fr' ? `${language}_BE` : 'en_BE';
}
