import type { ValueOf } from '../common/values/value-of';

export const OAuthScope = {
  Customer: 'customer:general',
  CustomerElevated: 'customer:elevated',
  Candidate: 'candidate:general',
  CandidateElevated: 'candidate:elevated',
  Backoffice: 'backoffice:general',
} as const;
export type OAuthScope = ValueOf<typeof OAuthScope>;
