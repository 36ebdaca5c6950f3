import { CustomerContractType } from '../common/work/customer-contract-type';
import type { CustomerProfileStatus } from './customer-profile-status';

/** As what somebody works or hires: the backend keeps an intention for each kind, the app speaks of one type. */
export function getContractIntention({ interim, freelance }: CustomerProfileStatus): CustomerContractType | undefined {
  if (interim.hasIntention)
    return freelance?.hasIntention ? CustomerContractType.InterimAndFreelance : CustomerContractType.Interim;
  return freelance?.hasIntention ? CustomerContractType.Freelance : undefined;
}

export { getContractIntention as getWorkingStatus };
