import { padToNineDigits } from '../values/text-rules';
import { formatBelgianNationalNumber } from './identity-documents';

/** Blanks, dots and dashes differ from card to card. */
export const toPlainNumber = (text: string): string => text.replace(/[.\s-]/g, '').toUpperCase();

/** As it is stored: only Belgian numbers keep their dots and dash. */
export function tidyNationalNumber(text: string): string {
  const plain = toPlainNumber(text);
  return /^\d{11}$/.test(plain) ? formatBelgianNationalNumber(plain) : plain;
}

/** 11 digits, the last two a check on the rest. People born from 2000 on count with a 2 in front. */
export function isValidBelgianNationalNumber(text: string | null | undefined): boolean {
  const digits = toPlainNumber(text ?? '');
  if (!/^\d{11}$/.test(digits)) return false;
  const [person, check] = [digits.slice(0, 9), Number(digits.slice(9))];
  return [person, `2${person}`].some((number) => 97 - (Number(number) % 97) === check);
}

/** The nine digits of the Dutch citizen service number (BSN) pass the eleven test. An older one may lack its first 0. */
export function isValidDutchNationalNumber(text: string | null | undefined): boolean {
  const digits = padToNineDigits(toPlainNumber(text ?? ''));
  if (!/^\d{9}$/.test(digits) || !Number(digits)) return false;
  const sum = [...digits].reduce((total, digit, index) => total + Number(digit) * (index === 8 ? -1 : 9 - index), 0);
  return sum % 11 === 0;
}
