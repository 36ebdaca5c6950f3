import { electronicFormatIBAN, friendlyFormatIBAN, isValidBIC, isValidIBAN } from 'ibantools';

export function isIBANValid(text: string): boolean {
  return isValidIBAN(text.replace(/\s/g, '').toUpperCase());
}

export function isBICValid(text: string): boolean {
  return isValidBIC(text.trim().toUpperCase());
}

/** "be68539007547034" is "BE68 5390 0754 7034". */
export function formatIban(text: string): string {
  return friendlyFormatIBAN(electronicFormatIBAN(text) ?? text) ?? text;
}
