import { round, sum } from '#core/common/values/values';
import { isAccepted, workedHours } from './jobs';
import { hoursOf } from './pay';
import type { Candidate } from './people';
import { isMissed } from './work/days';
import type { World } from './world';

/** What a student may still work this year: as they have said, without what was agreed on since. */
export function studentHoursOf(candidate: Candidate, world: World): number {
  const told = Number(candidate.profile['studenthours'] ?? 412);
  const { year, hours } = agreedHours(candidate, world);
  const since = hours - (candidate.agreedHours?.year === year ? candidate.agreedHours.hours : 0);
  return round(Math.max(told - since, 0), 2);
}

/** From now on new work counts against what the student has just said. */
export function countStudentHours(candidate: Candidate, world: World): void {
  candidate.agreedHours = agreedHours(candidate, world);
}

function agreedHours(candidate: Candidate, { clock, jobs }: World) {
  const year = clock.now().getFullYear();
  const agreed = jobs.ofCandidate(candidate).filter((nego) => isAccepted(nego) && !isMissed(nego));
  const ofYear = agreed.map(workedHours).filter(({ at }) => at.startsWith(`${year}-`));
  return { year, hours: sum(ofYear, hoursOf) };
}
