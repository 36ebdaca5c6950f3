import type { ApiIntentionStatus, ApiProfileStatus } from '#api/core/models/profiles';
import { CustomerContractType } from '#core/common/work/customer-contract-type';

/** Whether somebody can start as this kind of worker today. */
export function isEmploymentCategoryReady(category: ApiIntentionStatus | null | undefined): boolean {
  return Boolean(category?.hasIntention && category.contractReady && category.profileComplete);
}
export { isEmploymentCategoryReady as isEmploymentCategoryUsable };

/** The kinds of contract that could be signed at once. */
export function getContractReadyTypes({ interim, freelance }: ApiProfileStatus): CustomerContractType[] {
  return [
    ...(interim.contractReady ? [CustomerContractType.Interim] : []),
    ...(freelance?.contractReady ? [CustomerContractType.Freelance] : []),
  ];
}

/** Only France knows freelancers. */
export function hasFreelanceProfileStatus(status: ApiProfileStatus | null | undefined): boolean {
  return Boolean(status?.freelance);
}
