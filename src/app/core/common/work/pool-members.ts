import { CandidateType } from './candidate-type';
import { ApiPoolMemberOrigin, ApiPoolMemberType } from '../wire/rest-models/pool-models';

const poolTypes: Partial<Record<CandidateType, ApiPoolMemberType>> = {
  [CandidateType.Favorite]: ApiPoolMemberType.Favorite,
  [CandidateType.Payroll]: ApiPoolMemberType.Payroll,
  [CandidateType.Employee]: ApiPoolMemberType.Employee,
  [CandidateType.Potential]: ApiPoolMemberType.Potential,
};

/** The place in the customer's pool that goes with a candidate's link, if any. */
export function toPoolType(type: CandidateType): ApiPoolMemberType | undefined {
  return poolTypes[type];
}

const icons = {
  [ApiPoolMemberType.Payroll]: 'euro',
  [ApiPoolMemberType.Employee]: 'euro',
  [ApiPoolMemberType.Potential]: 'sparkles',
  [ApiPoolMemberType.Favorite]: 'heart',
} as const;

/** The badge on a pool member's avatar. */
export function getPoolMemberIcon(type: ApiPoolMemberType | undefined, origin?: string | null) {
  if (origin === ApiPoolMemberOrigin.OriginEnum.Qr) return 'qr';
  return type && icons[type];
}

/** Whether a customer may call a candidate: staff always, favourites once they have worked here. */
export function isContactAllowed(
  poolType: ApiPoolMemberType | undefined,
  allActivitiesDisallowed: boolean,
  hadContracts: boolean,
): boolean {
  if (allActivitiesDisallowed) return false;
  if (poolType === ApiPoolMemberType.Favorite) return hadContracts;
  return poolType === ApiPoolMemberType.Payroll || poolType === ApiPoolMemberType.Employee;
}
