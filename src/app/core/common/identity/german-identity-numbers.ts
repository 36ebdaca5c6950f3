import { dateTimeToDateFormatString } from '../dates/dates';

/** The tax number of a person ("Steueridentifikationsnummer"). */
export function isValidGermanCandidateTaxIdNumber(text: string | null | undefined): boolean {
  const number = (text ?? '').replace(/[ /]/g, '');
  if (!/^[1-9]\d{10}$/.test(number)) return false;
  const digits = [...number.slice(0, 10)];
  // one digit stands there two or three times, all others once
  const different = new Set(digits).size;
  const repeatsOnce = different === 9 || (different === 8 && digits.some((digit) => count(digits, digit) === 3));
  return repeatsOnce && !/(\d)\1\1/.test(digits.join('')) && mod11And10CheckDigit(digits) === Number(number[10]);
}

function count(digits: string[], wanted: string): number {
  return digits.filter((digit) => digit === wanted).length;
}

/** ISO/IEC 7064, MOD 11,10. */
export function mod11And10CheckDigit(digits: readonly string[]): number {
  const product = digits.reduce((last, digit) => (2 * ((Number(digit) + last) % 10 || 10)) % 11, 10);
  return (11 - product) % 10;
}

/** The tax number of a company. */
export function isValidGermanCustomerTaxIdNumber(text: string | null | undefined): boolean {
  return /^\d{10,13}$/.test(text ?? '');
}

export function isValidGermanIdCardNr(text: string | null | undefined): boolean {
  return /^[A-Za-z\d]{9}$/.test(text ?? '');
}

/**
 * The pension insurance number holds the birth date, and the first letter of the name at birth, which nobody here knows.
 * Without a birth date only its form is checked.
 */
export function isValidGermanSocialSecurityNr(
  text: string | null | undefined,
  birthDate: Date | null | undefined,
): boolean {
  const [, birthday] = /^\d{2}(\d{6})[A-Za-z]\d{3}$/.exec((text ?? '').replace(/[.\s-]/g, '')) ?? [];
  return !!birthday && (!birthDate || birthday === dateTimeToDateFormatString(birthDate, 'ddmmyy'));
}
