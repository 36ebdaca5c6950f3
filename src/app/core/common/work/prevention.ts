import type { ValueOf } from '../values/value-of';

export const LmraStatus = {
  NotApproved: 'N',
  Approved: 'Y',
  ManuallyApproved: 'Manual',
} as const;
export type LmraStatus = ValueOf<typeof LmraStatus>;

/** Who acts as the customer's prevention adviser. */
export const PreventionAdvisorId = {
  BusinessOwner: 1,
  PreventionAdvisorNiv1: 2,
  PreventionAdvisorNiv2: 3,
  PreventionAdvisorNiv3: 4,
} as const;
export type PreventionAdvisorId = ValueOf<typeof PreventionAdvisorId>;

/** The most people that may work without an external prevention service. */
const mostPeopleWithoutService: Readonly<Record<string, number | undefined>> = {
  '302': 4,
  '200': 1,
  '314': 1,
  '333': 1,
};

export function isExternalServiceRequired(jointCommittees: readonly string[], people: number): boolean {
  const limits = jointCommittees.map((code) => mostPeopleWithoutService[code]).filter((limit) => limit !== undefined);
  return limits.length === 0 || people > Math.min(...limits);
}
