import type { ValueOf } from '../values/value-of';

/** A candidate's link to the customer who looks at them. */
export const CandidateType = {
  None: 'N',
  Deleted: 'D',
  Hired: 'H',
  Favorite: 'F',
  Employee: 'E',
  Payroll: 'P',
  Potential: 'S',
  Ban: 'B',
} as const;
export type CandidateType = ValueOf<typeof CandidateType>;

/** Those whom the customer knows and wants back. */
export const favoriteTypes: readonly CandidateType[] = [
  CandidateType.Favorite,
  CandidateType.Payroll,
  CandidateType.Employee,
];
