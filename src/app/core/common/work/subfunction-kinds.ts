import type { ValueOf } from '../values/value-of';

export const RiskLevelId = {
  MedicalExaminationRequired: 1,
  Risky: 2,
  NoRisk: 3,
} as const;
export type RiskLevelId = ValueOf<typeof RiskLevelId>;

export const CustomerSubfunctionState = {
  Approved: 'A',
  Pending: 'P',
} as const;
export type CustomerSubfunctionState = ValueOf<typeof CustomerSubfunctionState>;
