import { type DateValue, diffInDays, parseApiDate } from '#core/common/dates/dates';
import { NegoStatus } from '#core/common/work/nego-status';
import type { Candidate } from '#core/models/candidate';
import type { Customer } from '#core/models/customer';
import type { JobShift } from '#core/models/job-shift';

const { Interested, Revoked, TooLate } = NegoStatus;

/** Calendar days before a deadline from which on it is counted down. */
const countedDays = 5;

/** There is no offer, or none that still holds. */
export const canGetOffer = ({ status }: Candidate): boolean =>
  [Interested, TooLate, Revoked].some((one) => one === status);

/** Somebody can still be asked for it. */
export const isOpen = ({ expiry = 0 }: JobShift): boolean => expiry > 0;

export const negotiationsOf = (shifts: readonly JobShift[]): number[] =>
  shifts.flatMap(({ negotiation }) => negotiation || []);

/** Days of the contract for a freelancer, negotiations for all others. */
export function idsToResend({ contractDays }: Candidate, shifts: readonly JobShift[], isFreelance: boolean): number[] {
  if (!isFreelance) return negotiationsOf(shifts);
  const days = contractDays ?? [];
  return days.filter(({ vacancyDayId }) => shifts.some(({ id }) => id === vacancyDayId)).map(({ id }) => id);
}

/** Until when an applicant waits, where the customer has promised a quick answer and the end is near. */
export function countdownOf({ negotiationInfo }: Candidate, customer: Customer): DateValue | undefined {
  const end = negotiationInfo?.expiresAt;
  if (!end || !customer.isFasterInterestedFeedback) return undefined;
  return diffInDays(new Date(), parseApiDate(end)) > countedDays ? undefined : end;
}
