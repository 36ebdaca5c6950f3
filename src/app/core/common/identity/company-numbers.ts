import { Country } from '../places/country';
import { siretCheck } from './french-identity-numbers';
import { isValidGermanCustomerTaxIdNumber, mod11And10CheckDigit } from './german-identity-numbers';

/** People write company numbers in groups, and some with their country. */
export function toBareNumber(text: string): string {
  return text
    .toUpperCase()
    .replace(/[\s./-]/g, '')
    .replace(/^(BE|DE|FR|NL)/, '');
}

/** Ten digits, the last two a check on the rest. */
export function isBelgianVatNumber(text: string): boolean {
  const digits = toBareNumber(text);
  return /^[01]\d{9}$/.test(digits) && Number(digits.slice(8)) === 97 - (Number(digits.slice(0, 8)) % 97);
}

/** Ten digits become groups of four, three and three, as Belgians write them. */
export function formatVatNumber(text: string): string {
  const bare = toBareNumber(text);
  const [, ...groups] = /^(\d{1,4})(\d{0,3})(\d{0,3})/.exec(bare) ?? [];
  return groups.length ? groups.filter(Boolean).join('.') : bare;
}

export function isGermanVatNumber(text: string): boolean {
  const digits = toBareNumber(text);
  return /^[1-9]\d{8}$/.test(digits) && mod11And10CheckDigit([...digits.slice(0, 8)]) === Number(digits[8]);
}

/** The number in the Dutch register of companies (KvK) has no check digit. */
export function isDutchChamberOfCommerceNumber(text: string): boolean {
  return /^\d{8}$/.test(text.trim());
}

interface EnterpriseNumberRule {
  readonly isValid: (text: string) => boolean;
  /** Key of what to say about a number that is wrong. */
  readonly reason: string;
}

/** The number by which each country knows a company. Belgium goes by the VAT number alone. */
export const enterpriseNumberRules: Partial<Record<Country, EnterpriseNumberRule>> = {
  [Country.Netherlands]: {
    isValid: (text) => isDutchChamberOfCommerceNumber(toBareNumber(text)),
    reason: 'register.kvknumber.invalid',
  },
  [Country.France]: { isValid: (text) => siretCheck(toBareNumber(text)), reason: 'register.siret.invalid' },
  [Country.Germany]: {
    isValid: (text) => isValidGermanCustomerTaxIdNumber(toBareNumber(text)),
    reason: 'register.tinnumber.invalid',
  },
};
