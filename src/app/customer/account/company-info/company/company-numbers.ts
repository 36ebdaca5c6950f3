import { isBelgianVatNumber, isGermanVatNumber } from '#core/common/identity/company-numbers';
import { Country } from '#core/common/places/country';
import { siretCheck } from '#core/common/identity/french-identity-numbers';
import { isValidGermanCustomerTaxIdNumber } from '#core/common/identity/german-identity-numbers';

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
  const own = splitVatNo(text.trim(), country).trim();
  if (country !== Country.Belgium) return own;
  const plain = own.replace(/[\s.-]/g, '');
  const [, first, second, third] = /^(\d{0,4})(\d{0,3})(\d{0,3})/.exec(plain)!;
  const digits = `${first}${first.length === 4 ? '.' : ''}${second}${second.length === 3 ? '.' : ''}${third}`;
  return digits || plain;
}

/** An empty number is missing, but not wrong. */
export function checkVatNumber(vatno: string, country: Country): boolean {
  const isValid = country === Country.Germany ? isGermanVatNumber : isBelgianVatNumber;
  return !vatno || !vatPrefixOf(country) || isValid(vatno);
}

/** People write it in groups, registers don't. */
export const tidyEnterpriseNumber = (text: string): string => text.replace(/[\s/]/g, '');

interface EnterpriseNumberRule {
  readonly isValid: (text: string) => boolean;
  /** Key of what to say about a number that is wrong. */
  readonly reason: string;
}

/** Belgian companies are known by their VAT number alone. */
export const enterpriseNumberRules: Partial<Record<Country, EnterpriseNumberRule>> = {
  [Country.Netherlands]: { isValid: (text) => text.trim().length >= 8, reason: 'register.kvknumber.invalid' },
  [Country.France]: { isValid: (text) => siretCheck(text.replace(/\s/g, '')), reason: 'register.siret.invalid' },
  [Country.Germany]: {
    isValid: (text) => isValidGermanCustomerTaxIdNumber(tidyEnterpriseNumber(text)),
    reason: 'register.tinnumber.invalid',
  },
};
