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

/** 2,516,582 bytes are "2.4 MB", or "2,4 Mo" in French. */
export function formatFileSize(bytes: number, language: string | null): string {
  const kilobytes = bytes / 1024;
  return kilobytes < 1024
    ? fileSizes(language, 'kilobyte').format(Math.max(kilobytes, 0.1))
    : fileSizes(language, 'megabyte').format(kilobytes / 1024);
}

const numbers = keepFormatters(
  (locale, decimals) => new Intl.NumberFormat(locale, { maximumFractionDigits: Number(decimals) }),
);
const euros = keepFormatters((locale) => new Intl.NumberFormat(locale, { style: 'currency', currency: 'EUR' }));
const fileSizes = keepFormatters(
  (locale, unit) => new Intl.NumberFormat(locale, { style: 'unit', unit, maximumFractionDigits: 1 }),
);
