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

/** "é" becomes "e" and a mark of its own. */
const takeApart = (text: string) => text.normalize('NFD').toLowerCase();
const marks = /\p{M}/gu;

/** Whether each word occurs in the name. Plain letters find those with an accent, too. */
export function matchesName(query: string): (member: { readonly name: string }) => boolean {
  const terms = takeApart(query).split(' ').filter(Boolean);
  return ({ name }) => {
    const written = takeApart(name);
    const plain = written.replace(marks, '');
    return terms.every((term) => written.includes(term) || plain.includes(term));
  };
}
