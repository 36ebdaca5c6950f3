import { getTime } from '#core/common/dates/clock-times';
import type { DateValue } from '#core/common/dates/dates';
import { sum } from '#core/common/values/values';

export interface InvitedFriend {
  readonly aboutpicturl?: string | null;
  readonly firstname: string;
  readonly lastname: string;
  readonly created: DateValue;
  readonly acceptedjob?: unknown;
  readonly firstJobPassed?: boolean;
  readonly userhire?: unknown;
  /** What the person who invited them gets for it, in euros. */
  readonly amount?: number | null;
}

export interface InvitedCompany {
  readonly storypict1url?: string | null;
  readonly commercialname: string;
  readonly created: DateValue;
  readonly acceptedjob?: unknown;
  readonly jobdate?: DateValue | null;
  /** Minutes from midnight. */
  readonly jobendtime?: number | null;
  readonly amount?: number | null;
}

export const FirstJobState = { notPlannedYet: 0, plannedButNotDoneYet: 1, done: 2 } as const;
export type FirstJobState = (typeof FirstJobState)[keyof typeof FirstJobState];

export function isFirstJobPassed({ jobdate, jobendtime }: Pick<InvitedCompany, 'jobdate' | 'jobendtime'>): boolean {
  return !!jobdate && !!jobendtime && getTime(jobdate, jobendtime) < Date.now();
}

export function firstJobState(company: InvitedCompany): FirstJobState {
  if (!company.acceptedjob) return FirstJobState.notPlannedYet;
  return isFirstJobPassed(company) ? FirstJobState.done : FirstJobState.plannedButNotDoneYet;
}

export function creditAmountEarned(friends: readonly InvitedFriend[], companies: readonly InvitedCompany[]): number {
  const earning = [
    ...companies.filter((company) => firstJobState(company) === FirstJobState.done),
    ...friends.filter(({ firstJobPassed }) => firstJobPassed),
  ];
  return sum(earning, ({ amount }) => amount ?? 0);
}
