import { ApiContractType } from '#core/common/wire/rest-models/contract-models';
import { HireStatus, NotWorkedHireStatus } from '#core/common/work/hire-status';
import { AcceptedNegoStatus, NegoStatus } from '#core/common/work/nego-status';
import { isMissed } from '../jobs/job-days';
import { letterOf } from '../jobs/requirement-codes';

interface LegacyContract {
  readonly contractType: string;
  readonly status: string;
  readonly negotiationStatus?: string;
}

const agreedByNegotiation: readonly string[] = [ApiContractType.LegacyJobDay, ApiContractType.LegacyFixedInterim];

const isAgreed = (negotiationStatus: string): boolean =>
  AcceptedNegoStatus.some((status) => status === letterOf(NegoStatus, negotiationStatus));

/** Of a day: it is neither refused nor called off. */
export function isActiveHire(status: string): boolean {
  const letter = letterOf(HireStatus, status);
  return letter ? !NotWorkedHireStatus.includes(letter) : status === 'Accepted';
}

/** Somebody had agreed to come and didn't. Who has called in sick before has called it off. */
export const isMissedHire = (status: string, negotiationStatus?: string): boolean =>
  isMissed({ hirestatus: letterOf(HireStatus, status), status: letterOf(NegoStatus, negotiationStatus) });

/** The contracts of temp workers that count: agreed on, and neither refused nor called off. */
export function filterLegacyActiveContracts<T extends LegacyContract>(contracts: readonly T[]): T[] {
  return contracts.filter(({ contractType, negotiationStatus = '', status }) => {
    const counts =
      contractType === ApiContractType.LegacyBlanketInterim ||
      (agreedByNegotiation.includes(contractType) && isAgreed(negotiationStatus));
    return counts && isActiveHire(status);
  });
}
