import { CandidateType } from '#core/common/work/candidate-type';
import { ApiPoolMemberOrigin, ApiPoolMemberType } from '#core/common/wire/rest-models/pool-models';
import type { ValueOf } from '#core/common/values/value-of';

/** What the pills above a pool offer: everybody, or one kind of member. Own staff of either kind count as payroll. */
export const PoolTypePill = {
  All: 'All',
  Favorite: ApiPoolMemberType.Favorite,
  Payroll: ApiPoolMemberType.Payroll,
  Potential: ApiPoolMemberType.Potential,
} as const;
export type PoolTypePill = ValueOf<typeof PoolTypePill>;

export function toPoolTypePill(type: ApiPoolMemberType): PoolTypePill {
  return type === ApiPoolMemberType.Employee ? PoolTypePill.Payroll : type;
}

/** Whether a member belongs under a pill. */
export function poolTypePillPredicate(pill: PoolTypePill): (type: ApiPoolMemberType) => boolean {
  return (type) => pill === PoolTypePill.All || pill === toPoolTypePill(type);
}

/** A kept pill counts only while the list has somebody of its kind: else it is gone, and nobody would show. */
export function pillFor(members: readonly { readonly type: ApiPoolMemberType }[], kept: PoolTypePill): PoolTypePill {
  const isOfPill = poolTypePillPredicate(kept);
  return members.some(({ type }) => isOfPill(type)) ? kept : PoolTypePill.All;
}

const typesOfLinks: Partial<Record<string, ApiPoolMemberType>> = {
  [CandidateType.Favorite]: ApiPoolMemberType.Favorite,
  [CandidateType.Payroll]: ApiPoolMemberType.Payroll,
  [CandidateType.Employee]: ApiPoolMemberType.Employee,
};

/** From the letter that a match on the legacy road carries. */
export function mapLegacyLinkTypeToPoolMemberType(type: string): ApiPoolMemberType | undefined {
  return typesOfLinks[type];
}

export type PoolOrigin = ValueOf<typeof ApiPoolMemberOrigin.OriginEnum>;

/** How somebody came into the pool, if the app knows the way. */
export function mapPoolOrigin(origin: string | null | undefined): PoolOrigin | undefined {
  return Object.values(ApiPoolMemberOrigin.OriginEnum).find((known) => known === origin);
}

/** With nobody to suggest, a talk about the pool helps more than a list. */
export function shouldOfferPoolAdvice(_members: number, suggested: number): boolean {
  return suggested === 0;
}

export function shouldOfferPoolSuggestions(_members: number, suggested: number): boolean {
  return suggested > 0;
}
