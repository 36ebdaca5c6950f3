import { CandidateType } from '#core/common/work/candidate-type';

interface PoolMember {
  readonly type?: string;
  readonly allActivitiesDisallowed?: boolean;
  readonly searchActivitiesDisallowed?: boolean;
}

/** Whether this customer can't work with somebody for now. Own staff needn't be open to other jobs. */
export function isPoolMemberBlocked(member: PoolMember): boolean {
  if (member.allActivitiesDisallowed) return true;
  if (member.type === CandidateType.Employee || member.type === CandidateType.Payroll) return false;
  return !!member.searchActivitiesDisallowed;
}
