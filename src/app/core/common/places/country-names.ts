import { keepFormatters } from '../values/kept-formatters';

/** "BE" is "Belgium" in the language of the reader. What is no code stays as it is. */
export function nameCountry(code: string, language: string | null): string {
  return /^[a-z]{2}$/i.test(code) ? (regions(language).of(code.toUpperCase()) ?? code) : code;
}

const regions = keepFormatters((locale) => new Intl.DisplayNames(locale, { type: 'region' }));
