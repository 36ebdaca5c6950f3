import { MissedHireStatus } from '#core/common/work/hire-status';
import { AcceptedNegoStatus, CancelledNegoStatus, NegoStatus } from '#core/common/work/nego-status';
import type { CandidateJobDetails, CandidateJobShift } from './candidate-job-details';

const asked: readonly unknown[] = [NegoStatus.ChangeRequest, NegoStatus.CancelRequest];

/**
 * The days that an opened job is about. Each day has a state of its own: these are in that of the one that was opened.
 * What the screen tells of dates and money, and what the candidate answers, holds for them only.
 */
export function daysOf({
  id,
  status,
  hirestatus,
  shifts,
  isRegular,
}: Pick<CandidateJobDetails, 'id' | 'status' | 'hirestatus' | 'shifts' | 'isRegular'>): readonly CandidateJobShift[] {
  const isAlike = (shift: CandidateJobShift) => {
    // The company asks about a single day, and regular work is planned, done and paid day by day.
    if (isRegular || asked.includes(status)) return shift.id === id;
    if (status === NegoStatus.Accepted)
      return isAgreed(shift) && (shift.id === id || isMissed(shift) === isMissed({ hirestatus }));
    return (shift.status || undefined) === (status || undefined);
  };
  const days = shifts.filter(isAlike);
  return days.length ? days : shifts;
}

/** Until when all of them can be answered: each day of an offer has a deadline of its own. */
export const timeToAnswer = (job: CandidateJobDetails): number =>
  Math.min(job.expiry, ...daysOf(job).map(({ expiry }) => expiry));

/** Others have taken all places. Freelance work doesn't tell how many there are. */
export const isFull = ({ accepted, required }: CandidateJobShift): boolean => required > 0 && accepted >= required;

/** The candidate was marked absent, and isn't paid. Who has called in sick before has called it off. */
export function isMissed({
  hirestatus,
  status,
}: Pick<CandidateJobShift, 'hirestatus'> & Partial<Pick<CandidateJobShift, 'status'>>): boolean {
  return MissedHireStatus.some((one) => one === hirestatus) && !CancelledNegoStatus.some((one) => one === status);
}

/** Also while the company asks for other hours, or to cancel. */
export function isAgreed({ status }: Pick<CandidateJobShift, 'status'>): boolean {
  return AcceptedNegoStatus.some((one) => one === status);
}
