import { Country } from './country';

export const countries = [Country.Belgium, Country.Netherlands, Country.France, Country.Germany] as const;
export const languages = ['en', 'nl', 'fr', 'de'] as const;
export type Language = (typeof languages)[number];

/** The languages that the app speaks in each country, the country's own first. */
export const supportedLanguages = {
  BE: ['nl', 'fr', 'en'],
  NL: ['nl', 'en'],
  FR: ['fr', 'en'],
  DE: ['de', 'en'],
} as const satisfies Record<Country, readonly Language[]>;

export function isCountry(value: unknown): value is Country {
  return countries.some((country) => country === value);
}

export function isLanguage(value: unknown): value is Language {
  return languages.some((language) => language === value);
}

/** A language and its country, as in "nl_BE". */
export function isSupportedFullLanguage(value: unknown): value is string {
  if (typeof value !== 'string') return false;
  const [language, country] = value.split('_');
  return isCountry(country) && supportedLanguages[country].some((spoken) => spoken === language);
}
