import { timesOf } from '#core/common/dates/shift-timing';
import { isAsRead, Outdated } from '#core/transport/refusal';
import type { CandidateJobDetails, CandidateJobShift } from '#domain/jobs/candidate-job-details';
import { daysOf } from '#domain/jobs/job-days';

/**
 * The company can change place and hours until there is a contract. Whoever says yes means those on the screen.
 * Where there is nothing left to agree to, the server says why.
 */
export function demandAsRead(read: CandidateJobDetails, now: CandidateJobDetails | null): void {
  const hasChanged = daysOf(read).some((day) => {
    const shift = now?.shifts.find(({ id }) => id === day.id);
    if (!shift || (shift.status || undefined) !== (day.status || undefined)) return false;
    return !isAsRead(termsOf(shift, now!), termsOf(day, read));
  });
  if (hasChanged) throw changedMeanwhile();
}

/** For a yes to a whole offer, which may have lost days or got further ones. */
export function demandSameDays(read: CandidateJobDetails, now: CandidateJobDetails | null): void {
  if (!now) return;
  const hasFurther = now.status === read.status && lacksDays(read, now);
  if (lacksDays(now, read) || hasFurther) throw changedMeanwhile();
}

const lacksDays = ({ shifts }: CandidateJobDetails, other: CandidateJobDetails) =>
  other.shifts.some(({ id }) => !shifts.some((day) => day.id === id));

export const changedMeanwhile = () => new Outdated('jobdetail.changedmeanwhile');

/** The same for the same place, day, hours and wage. Freelancers are paid by the day, and a temp's net wage goes by taxes. */
function termsOf({ at, parts, gph, nett }: CandidateJobShift, { street, nr, city }: CandidateJobDetails) {
  return { street, nr, city, at, wage: gph || nett, hours: timesOf(parts).map(String).sort() };
}
