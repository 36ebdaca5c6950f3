import { parseApiDate } from '#core/common/dates/dates';
import type { CandidateEducation } from './candidates-education-service';

/** The school, or at least the level. */
export function titleOfEducation({
  establishmentName,
  establishmentOther,
  degreeLevelName,
}: CandidateEducation): string {
  return establishmentName || establishmentOther || degreeLevelName;
}

/** "2019 – 2022", or the last year alone. */
export function yearsOfEducation({ startDate, graduationDate }: CandidateEducation): string {
  return [startDate, graduationDate]
    .filter(Boolean)
    .map((date) => parseApiDate(date).getFullYear())
    .join('\u00a0–\u00a0');
}
