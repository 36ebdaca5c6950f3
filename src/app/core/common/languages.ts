export const countries = ['BE', 'NL', 'FR', 'DE'] as const;
export const languages = ['en', 'nl', 'fr', 'de'] as const;

export type CountryCode = (typeof countries)[number];
export type Language = (typeof languages)[number];

/** The languages that the app speaks in each country, the country's own first. */
export const supportedLanguages: Record<CountryCode, readonly Language[]> = {
  BE: ['nl', 'fr', 'en'],
  NL: ['nl', 'en'],
  FR: ['fr', 'en'],
  DE: ['de', 'en'],
};

export function isCountry(value: unknown): value is CountryCode {
  return countries.some((country) => country === value);
}

export function isLanguage(value: unknown): value is Language {
  return languages.some((language) => language === value);
}

/** A language and its country, as in "nl_BE". */
export function isSupportedFullLanguage(value: unknown): value is string {
  if (typeof value !== 'string') return false;
  const [language, country] = value.split('_');
  return isLanguage(language) && isCountry(country) && supportedLanguages[country].includes(language);
}
