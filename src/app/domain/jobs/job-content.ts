import { dateTimeToDateString } from '#core/common/dates/dates';
import type { Job } from './job';

/** The same for two jobs with the same work at the same times: tells whether one that was sent has arrived. */
export function contentOf({ subfunction, description, shifts }: Readonly<Job>): string {
  // The backend may put the break elsewhere.
  const days = shifts.map(({ at, parts }) => [dateTimeToDateString(at), parts[0]?.start, parts.at(-1)?.stop].join(' '));
  return JSON.stringify([subfunction, description.trim(), ...days.sort()]);
}

/** What people may have changed before they send the same job again. Whom it is for is told beside it. */
export function detailsOf(job: Readonly<Job>): object {
  const { candidates: _, ...details } = job.serialize();
  return details;
}
