import { Country } from '../places/country';
import type { ValueOf } from '../values/value-of';

/** How breaks are paid, in legacy records. */
export const PaidBreakType = {
  unpaid: 'N',
  legalMinimum: 'L',
  full: 'F',
} as const;
export type PaidBreakType = ValueOf<typeof PaidBreakType>;

/** How breaks are paid, on the REST road. */
export const PaidBreak = {
  None: 'None',
  LegalMinimum: 'LegalMinimum',
  Full: 'Full',
} as const;
export type PaidBreak = ValueOf<typeof PaidBreak>;

/** Some records say just "Y". */
export function paidBreakFromCode(code: string, country: string): PaidBreakType | undefined {
  if (code === 'Y') return country === Country.Belgium ? PaidBreakType.legalMinimum : PaidBreakType.full;
  return Object.values(PaidBreakType).find((type) => type === code);
}
