import { toPoolType } from '#core/common/work/pool-members';
import type { CustomerPoolMember } from './customer-pool-member';
import { hasMemberMissingItems, isReadyToWork } from './customer-pool-member';
import { isPoolMemberBlocked } from './is-pool-member-blocked';
import { PoolTypePill, poolTypePillPredicate } from './pool-types';

/** The parts of the pool's list. At most one of the first four has anybody in it. */
export interface PoolMembersView {
  readonly isEmpty: boolean;
  readonly favorites: readonly CustomerPoolMember[];
  readonly payroll: readonly CustomerPoolMember[];
  readonly potentials: readonly CustomerPoolMember[];
  readonly readyToWork: readonly CustomerPoolMember[];
  readonly missingItems: readonly CustomerPoolMember[];
  readonly blocked: readonly CustomerPoolMember[];
}

export function setupPoolMembersView(
  members: readonly CustomerPoolMember[],
  selected: PoolTypePill,
  isEmpty: boolean,
): PoolMembersView {
  const isOfPill = poolTypePillPredicate(selected);
  const shown = members.filter(({ type }) => {
    const poolType = toPoolType(type);
    return poolType && isOfPill(poolType);
  });
  const ready = shown.filter(isReadyToWork);
  const readyAs = (pill: PoolTypePill) => (pill === selected ? ready : []);
  return {
    isEmpty,
    favorites: readyAs(PoolTypePill.Favorite),
    payroll: readyAs(PoolTypePill.Payroll),
    potentials: readyAs(PoolTypePill.Potential),
    readyToWork: readyAs(PoolTypePill.All),
    missingItems: shown.filter((member) => hasMemberMissingItems(member) && !isPoolMemberBlocked(member)),
    blocked: shown.filter(isPoolMemberBlocked),
  };
}
