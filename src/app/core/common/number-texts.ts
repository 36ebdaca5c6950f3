import { keepFormatters } from './kept-formatters';
import { round } from './values';

/** "1,234.5", with at most so many decimals. */
export function formatNumber(value: number, decimals: number, language: string | null): string {
  return numbers(language, decimals).format(round(value, decimals));
}

/**
 * Euros with their sign where the language puts it: "€12.50", "€ 12,50", "12,50 €". A sum that misses 0 by a hair is no
 * "-€0.00".
 */
export function formatEuros(amount: number, language: string | null): string {
  return euros(language).format(round(amount, 2));
}

const numbers = keepFormatters(
  (locale, decimals) => new Intl.NumberFormat(locale, { maximumFractionDigits: Number(decimals) }),
);
const euros = keepFormatters((locale) => new Intl.NumberFormat(locale, { style: 'currency', currency: 'EUR' }));
