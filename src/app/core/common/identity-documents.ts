import type { ValueOf } from './value-of';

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
