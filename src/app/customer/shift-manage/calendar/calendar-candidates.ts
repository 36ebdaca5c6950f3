import { sameHours } from '#core/common/dates/shift-timing';
import { Candidate } from '#core/models/candidate';
import type { ShiftCalendarCandidate, ShiftCalendarEntry } from '#domain/jobs/shift-calendar';

const parts = ['addressok', 'nameok', 'identityok', 'bankok', 'statuteok', 'emailok', 'phoneok'] as const;

/** How much of somebody's profile has to be filled in before they can get more work. */
export const getRemainingSettings = (candidate: ShiftCalendarCandidate): number =>
  parts.filter((part) => candidate[part] === false).length;

export function toProlongCandidate(candidate: ShiftCalendarCandidate): Candidate {
  return Object.assign(new Candidate(candidate), { remainingsettings: getRemainingSettings(candidate) });
}

/** The hours that somebody has agreed to, where the shift as a whole is at others. */
export function ownHoursOf({ parts }: ShiftCalendarCandidate, { at, parts: planned }: ShiftCalendarEntry) {
  return parts && !sameHours(parts, planned) ? { at, parts } : undefined;
}
