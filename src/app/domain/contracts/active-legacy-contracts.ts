import { ApiContractType } from '#core/common/wire/rest-models/contract-models';
import { HireStatus } from '#core/common/work/hire-status';
import { NegoStatus } from '#core/common/work/nego-status';
import { isMissed } from '../jobs/job-days';
import { letterOf } from '../jobs/requirement-codes';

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

/** Somebody had agreed to come and didn't. Who has called in sick before has called it off. */
export const isMissedHire = (status: string, negotiationStatus?: string): boolean =>
  isMissed({ hirestatus: letterOf(HireStatus, status), status: letterOf(NegoStatus, negotiationStatus) });

/** The contracts of temp workers that count: agreed on, and neither refused nor called off. */
export function filterLegacyActiveContracts<T extends LegacyContract>(contracts: readonly T[]): T[] {
  return contracts.filter(({ contractType, negotiationStatus = '', status }) => {
    const isAgreed =
      contractType === ApiContractType.LegacyBlanketInterim ||
      (agreedByNegotiation.includes(contractType) && agreed.includes(negotiationStatus));
    return isAgreed && isActiveHire(status);
  });
}
