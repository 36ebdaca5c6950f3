/*
 * Names the kinds of contract a customer uses; the value for both is separate, so testing for
 * "Interim" alone misses it.
 */
import type { ValueOf } from '../values/value-of';

/** Whom a customer hires. */
export const CustomerContractType = {
  Interim: 'Interim',
  Freelance: 'Freelance',
  InterimAndFreelance: 'InterimAndFreelance',
} as const;
export type CustomerContractType = ValueOf<typeof CustomerContractType>;
