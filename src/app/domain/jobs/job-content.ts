import { dateTimeToDateString } from '../../core/common/dates';
import type { Job } from './job';

/** The same for two jobs with the same work at the same times: tells whether one that was sent has arrived. */
export function contentOf({ subfunction, description, shifts }: Readonly<Job>): string {
  const days = shifts.map(({ at, parts }) => [dateTimeToDateString(at), parts.map(({ start, stop }) => [start, stop])]);
  return JSON.stringify([subfunction, description, days]);
}
