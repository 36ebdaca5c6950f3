import { isExternalServiceRequired, LmraStatus, PreventionAdvisorId } from '#core/common/work/prevention';
import type { Customer } from '#core/models/customer';

/** Smaller companies need no adviser. */
export const needsPreventionAdvisor = ({ lmra }: Customer): boolean => Number(lmra?.totalWorkingPeople ?? 0) >= 20;

/** The law asks for an external service, and the customer names none. */
export function isExternalServiceMissing({ lmra, jcs }: Pick<Customer, 'lmra' | 'jcs'>): boolean {
  if (!lmra || lmra.status === LmraStatus.ManuallyApproved || !jcs.length || lmra.externalServiceId) return false;
  const codes = jcs.map(({ pc, code }) => String(pc ?? code));
  return isExternalServiceRequired(codes, Number(lmra.totalWorkingPeople ?? 0));
}

export const preventionAdvisors = [
  { value: PreventionAdvisorId.BusinessOwner, name: 'company.preventionAdvisorId.businessowner' },
  { value: PreventionAdvisorId.PreventionAdvisorNiv1, name: 'company.preventionAdvisorId.preventionadvisorniveau1' },
  { value: PreventionAdvisorId.PreventionAdvisorNiv2, name: 'company.preventionAdvisorId.preventionadvisorniveau2' },
  { value: PreventionAdvisorId.PreventionAdvisorNiv3, name: 'company.preventionAdvisorId.preventionadvisorniveau3' },
] as const;
