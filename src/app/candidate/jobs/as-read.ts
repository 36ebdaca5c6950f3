import { Refusal } from '#core/transport/refusal';
import type { CandidateJobDetails, CandidateJobShift } from '#domain/jobs/candidate-job-details';
import { daysOf } from '#domain/jobs/job-days';

/**
 * The company can change the hours until there is a contract. Whoever says yes means those on the screen.
 * Where there is nothing left to agree to, the server says why.
 */
export function demandAsRead(read: CandidateJobDetails, now: CandidateJobDetails | null): void {
  const hasChanged = daysOf(read).some((day) => {
    const shift = now?.shifts.find(({ id }) => id === day.id);
    return shift && (shift.status || undefined) === (day.status || undefined) && termsOf(shift) !== termsOf(day);
  });
  if (hasChanged) throw changedMeanwhile();
}

export const changedMeanwhile = () => new Refusal([{ message: 'jobdetail.changedmeanwhile' }]);

/** The same for the same day, hours and wage. Freelancers are paid by the day, and a temp's net wage goes by taxes. */
function termsOf({ at, parts, gph, nett }: CandidateJobShift): string {
  return [at, gph || nett, ...parts.map(({ start, stop }) => `${start}-${stop}`).sort()].join(' ');
}
