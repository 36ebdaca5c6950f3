import { ApiContractType } from '#core/common/wire/rest-models/contract-models';

interface LegacyContract {
  readonly contractType: string;
  readonly status: string;
  readonly negotiationStatus?: string;
}

const agreedByNegotiation: readonly string[] = [ApiContractType.LegacyJobDay, ApiContractType.LegacyFixedInterim];
const agreed = ['Accepted', 'ChangeRequest', 'CancelRequest'];
const active = [
  'Accepted',
  'GrossBlocked',
  'ClockedIn',
  'ClockedOut',
  'ConfirmedByCustomer',
  'ConfirmedByCandidate',
  'NotPaid',
  'Paid',
  'RequestChange',
  'RequestCancel',
];

/** Of a day: it is neither refused nor called off. */
export const isActiveHire = (status: string): boolean => active.includes(status);

/** Somebody had agreed to come and didn't. */
export const isMissedHire = (status: string): boolean => ['Absent', 'Ill', 'LegallyAbsent'].includes(status);

/** The contracts of temp workers that count: agreed on, and neither refused nor called off. */
export function filterLegacyActiveContracts<T extends LegacyContract>(contracts: readonly T[]): T[] {
  return contracts.filter(({ contractType, negotiationStatus = '', status }) => {
    const isAgreed =
      contractType === ApiContractType.LegacyBlanketInterim ||
      (agreedByNegotiation.includes(contractType) && agreed.includes(negotiationStatus));
    return isAgreed && isActiveHire(status);
  });
}
