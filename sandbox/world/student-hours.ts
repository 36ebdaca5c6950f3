import { round, sum } from '#core/common/values/values';
import { isAccepted, workedHours } from './jobs';
import { hoursOf } from './pay';
import type { Candidate } from './people';
import { isMissed } from './work/days';
import type { World } from './world';

/** What a student may still work this year: as they have said, without what was agreed on since. */
export function studentHoursOf(candidate: Candidate, world: World): number {
  const told = Number(candidate.profile['studenthours'] ?? 412);
  const since = agreedHours(candidate, world) - (candidate.agreedHours ?? 0);
  return round(Math.max(told - since, 0), 2);
}

/** From now on new work counts against what the student has just said. */
export function countStudentHours(candidate: Candidate, world: World): void {
  candidate.agreedHours = agreedHours(candidate, world);
}

const agreedHours = (candidate: Candidate, { jobs }: World): number =>
  sum(
    jobs.ofCandidate(candidate).filter((nego) => isAccepted(nego) && !isMissed(nego)),
    (nego) => hoursOf(workedHours(nego)),
  );
