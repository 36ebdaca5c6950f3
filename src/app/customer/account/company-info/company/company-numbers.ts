import { formatVatNumber, isBelgianVatNumber, isGermanVatNumber } from '#core/common/identity/company-numbers';
import { Country } from '#core/common/places/country';

const vatPrefixes: Partial<Record<Country, string>> = { [Country.Belgium]: 'BE-', [Country.Germany]: 'DE' };

/** Elsewhere nobody asks for a VAT number. */
export const vatPrefixOf = (country: Country): string | undefined => vatPrefixes[country];

/** Without the letters of its country, which older records write without a hyphen. */
export function splitVatNo(vatnumber: string | undefined, country: Country): string {
  const letters = vatPrefixOf(country)?.slice(0, 2);
  return (vatnumber ?? '').toUpperCase().replace(new RegExp(`^${letters}-?`), '');
}

/** As the register writes it: "BE 0123456789" is "0123.456.789". German numbers only lose their country. */
export function formatVatNo(text: string, country: Country): string {
  return country === Country.Belgium ? formatVatNumber(text) : splitVatNo(text.trim(), country).trim();
}

/** An empty number is missing, but not wrong. */
export function checkVatNumber(vatno: string, country: Country): boolean {
  const isValid = country === Country.Germany ? isGermanVatNumber : isBelgianVatNumber;
  return !vatno || !vatPrefixOf(country) || isValid(vatno);
}
