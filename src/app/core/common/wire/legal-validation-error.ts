/*
 * Gives the dotted code of a legal validation error a name.
 */
import type { ValueOf } from '../values/value-of';

export const LegalValidationError = {
  SimilarWorkExists: 'val.legal.similarwork',
} as const;
export type LegalValidationError = ValueOf<typeof LegalValidationError>;
