import type { ValueOf } from '../values/value-of';

export const ContractPhasesNL = {
  A: 'A',
  B: 'B',
  C: 'C',
} as const;
export type ContractPhasesNL = ValueOf<typeof ContractPhasesNL>;

export const ContractTypeNL = {
  Fixed: 'W',
  Flexible: 'F',
  Rejected: 'R',
} as const;
export type ContractTypeNL = ValueOf<typeof ContractTypeNL>;

/** After so many weeks a contract moves from phase A to phase B. */
export const AToBPhaseMigrationWeeksNL = 77;
