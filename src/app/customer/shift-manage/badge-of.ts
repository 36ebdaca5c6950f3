import { CandidateType } from '#core/common/work/candidate-type';
import { IconType } from '#design-system/icon/icon-types';

const badges: Partial<Record<string, IconType>> = {
  [CandidateType.Payroll]: IconType.euro,
  [CandidateType.Employee]: IconType.user,
  [CandidateType.Favorite]: IconType.heart,
};

/** The sign on somebody's picture: what they are to the customer. */
export const badgeOf = (type?: string | null): IconType => badges[type ?? ''] ?? IconType.none;
