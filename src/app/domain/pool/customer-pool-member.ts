import type { ApiCandidate } from '#api/core/models/candidates';
import type { ApiPoolMember } from '#api/core/models/customers';
import type { ApiIntentionStatus, ApiProfileStatusOf } from '#api/core/models/profiles';
import { CandidateType } from '#core/common/work/candidate-type';
import { getPoolMemberIcon, toPoolType } from '#core/common/work/pool-members';
import { hasFreelanceProfileStatus } from '../profile/employment-categories';
import { isPoolMemberBlocked } from './is-pool-member-blocked';

/** Somebody in the pool, as the list shows them. */
export interface CustomerPoolMember extends Omit<ApiPoolMember, 'type'>, ApiProfileStatusOf, ApiCandidate {
  readonly type: CandidateType;
  readonly icon: NonNullable<ReturnType<typeof getPoolMemberIcon>>;
  readonly hasMissingItems: boolean;
  readonly missingSettingsNumber?: number;
  readonly canChat: boolean;
}

/** In the order of the pool, without those who can't be described. */
export function mapCustomerPoolCandidateToMember(
  rows: readonly ApiPoolMember[],
  statuses: readonly ApiProfileStatusOf[],
  candidates: readonly ApiCandidate[],
): CustomerPoolMember[] {
  const statusById = new Map(statuses.map((status) => [status.id, status]));
  const candidateById = new Map(candidates.map((candidate) => [candidate.id, candidate]));
  return rows.flatMap((row) => {
    const status = statusById.get(row.candidateId);
    const candidate = candidateById.get(row.candidateId);
    if (!status || !candidate) return [];
    const type = getCandidateType(row.type);
    const icon = getPoolMemberIcon(toPoolType(type), row.origin) ?? 'heart';
    const missing = candidate.allActivitiesDisallowed ? 0 : countMissing(status);
    const items = missing ? { hasMissingItems: true, missingSettingsNumber: missing } : { hasMissingItems: false };
    return [{ ...row, type, icon, ...status, ...candidate, ...items, name: candidate.name ?? '', canChat: true }];
  });
}

function getCandidateType(type: string): CandidateType {
  const known: Readonly<Partial<Record<string, CandidateType>>> = CandidateType;
  return known[type] ?? CandidateType.None;
}

/** Of the contract that they want; of the one for temp workers when they want both. */
function countMissing(status: ApiProfileStatusOf): number {
  if (status.interim.hasIntention) return countOf(status.interim);
  return hasFreelanceProfileStatus(status) && status.freelance?.hasIntention ? countOf(status.freelance) : 0;
}

const countOf = ({ missingSettings: { profileComplete, contractReady } }: ApiIntentionStatus) =>
  profileComplete.length || contractReady.length;

const isReady = (category: ApiIntentionStatus | null | undefined) => !!category?.hasIntention && category.contractReady;
const canSign = ({ interim, freelance }: CustomerPoolMember) => isReady(interim) || isReady(freelance);

export function isReadyToWork(member: CustomerPoolMember): boolean {
  return canSign(member) && !isPoolMemberBlocked(member);
}

export function hasMemberMissingItems(member: CustomerPoolMember): boolean {
  return !member.allActivitiesDisallowed && !canSign(member);
}
