import { mod11And10CheckDigit } from './german-identity-numbers';

/** Ten digits, the last two a check on the rest. Points and the country's letters may stand between. */
export function isBelgianVatNumber(text: string): boolean {
  const digits = text.toUpperCase().replace(/^BE|[\s.-]/g, '');
  return /^[01]\d{9}$/.test(digits) && Number(digits.slice(8)) === 97 - (Number(digits.slice(0, 8)) % 97);
}

export function isGermanVatNumber(text: string): boolean {
  const digits = text.toUpperCase().replace(/^DE|[\s.-]/g, '');
  return /^[1-9]\d{8}$/.test(digits) && mod11And10CheckDigit([...digits.slice(0, 8)]) === Number(digits[8]);
}

/** The number in the Dutch register of companies (KvK) has no check digit. */
export function isDutchChamberOfCommerceNumber(text: string): boolean {
  return /^\d{8}$/.test(text.trim());
}
