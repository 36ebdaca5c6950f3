import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { ApiPoolMemberType } from '#core/common/wire/rest-models/pool-models';
import { lookFor } from '#core/common/values/find-text';
import { isEmploymentCategoryReady } from '#domain/profile/employment-categories';
import type { SelectableFavorite } from './selectable-favorite';

const { Interim, Freelance, InterimAndFreelance } = CustomerContractType;
const ownStaff: readonly string[] = [ApiPoolMemberType.Payroll, ApiPoolMemberType.Employee];

/** Who may be chosen for which kind of contract. */

const categoryFor = (member: SelectableFavorite, type: CustomerContractType) =>
  type === Freelance ? member.freelance : member.interim;

/** May go on where they work, and take on nothing new. */
export function isPoolMemberUntrusted(member: SelectableFavorite): boolean {
  return member.searchActivitiesDisallowed && !member.allActivitiesDisallowed;
}

/** Own staff, whatever keeps others from working. */
export function isPoolMemberAlwaysAllowed(member: SelectableFavorite, type: CustomerContractType): boolean {
  return type !== Freelance && member.available && !!member.interim?.contractReady && ownStaff.includes(member.type);
}

export function isPoolMemberAwaitingVerification(member: SelectableFavorite, type: CustomerContractType): boolean {
  const category = categoryFor(member, type);
  return !!category?.hasIntention && category.profileComplete && !category.contractReady;
}

export function isPoolMemberEligible(member: SelectableFavorite, type: CustomerContractType): boolean {
  if (isPoolMemberAlwaysAllowed(member, type)) return true;
  if (member.allActivitiesDisallowed || member.hasDisallowedShift || !member.available) return false;
  if (isPoolMemberUntrusted(member)) return false;
  return type === InterimAndFreelance
    ? isEmploymentCategoryReady(member.interim) || isEmploymentCategoryReady(member.freelance)
    : isEmploymentCategoryReady(categoryFor(member, type));
}

/** Who wants to work in a way in which the customer hires, and in which this job is done. */
export function filterFavorites(
  members: readonly SelectableFavorite[],
  customerType: CustomerContractType,
  type: CustomerContractType,
): SelectableFavorite[] {
  const wanted = customerType === InterimAndFreelance ? type : customerType;
  return members.filter(
    ({ interim, freelance }) =>
      (wanted !== Freelance && interim?.hasIntention) || (wanted !== Interim && freelance?.hasIntention),
  );
}

export function filterSearch(name: string, text: string): boolean {
  return lookFor(text)(name);
}

export function filterByLabel(
  members: readonly SelectableFavorite[],
  labels: readonly { readonly id: number }[],
): readonly SelectableFavorite[] {
  return labels.length ? members.filter(({ labelIds }) => labels.some(({ id }) => labelIds.includes(id))) : members;
}
