import type { ValueOf } from '../values/value-of';

/** Countries whose identity cards can be scanned. */
export const ocrCountries = ['be', 'nl', 'fr'] as const;

/** Countries whose passports can be scanned. */
export const passportCountries = ['nl', 'fr'] as const;

/** Translation keys of what can go wrong while scanning. */
export const OcrError = {
  noPassportSupport: 'ocr.mrzscan.noPassportSupport',
  unsupportedDocument: 'ocr.mrzscan.unsupportedDocument',
} as const;
export type OcrError = ValueOf<typeof OcrError>;

/** The kinds of document that the reader of machine-readable zones asks for. */
export const MrzDocumentType = {
  idCard: 1,
  passport: 2,
} as const;
export type MrzDocumentType = ValueOf<typeof MrzDocumentType>;

interface CountryDocument {
  id: number;
  type: string;
  country: string;
}

/** The country's type that a scanned document belongs to. Only residence cards state a residential status. */
export function findIdCardType<T extends CountryDocument>(
  country: string,
  document: number,
  residentialStatus: string,
  types: readonly T[],
): T | undefined {
  const cardType = residentialStatus ? 'residencecard' : 'idcard';
  const type = document === MrzDocumentType.passport ? 'passport' : cardType;
  return types.find((candidate) => candidate.country === country && candidate.type === type);
}

export function isEeaCountry(countries: readonly { code: string; eea?: boolean }[], code: string): boolean {
  return countries.some((country) => country.code === code && Boolean(country.eea));
}

/** "VAN<DEN<BERG" is "Van Den Berg". */
export function formatOcrName(text: string): string {
  const words = text.replaceAll('<', ' ').trim().toLowerCase();
  return words.replace(/(^|[\s'-])\p{L}/gu, (initial) => initial.toUpperCase());
}

/** 85073003328 is "85.07.30-033.28"; an unfinished number gets as far as its digits go. */
export function formatBelgianNationalNumber(digits: string): string {
  const groups = [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4, 6), digits.slice(6, 9), digits.slice(9, 11)];
  const delimiters = ['', '.', '.', '-', '.'];
  return groups.map((group, index) => (group ? delimiters[index] + group : '')).join('');
}
