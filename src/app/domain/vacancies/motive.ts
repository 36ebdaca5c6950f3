import type { ApiMotive } from '#api/fr/models/blanket-work';
import { toNoon } from '#core/common/dates/dates';
import type { Replacement } from '../jobs/job';

const withReason = [1, 4];
const withReplacement = [2, 5];
const withDetailsOnly = [3, 6, 7];

/** Only what goes with the motive. Replacing somebody needs the date on which that person is expected back. */
export function sanitizeMotive(
  motiveId: number,
  reasonDetails?: string | null,
  reasonId?: number | null,
  replacement: Replacement = {},
): ApiMotive {
  if (withReason.includes(motiveId)) return { motiveId, reasonId, reasonDetails };
  if (withDetailsOnly.includes(motiveId)) return { motiveId, reasonDetails };
  if (!withReplacement.includes(motiveId)) return { motiveId };
  const { expectedReturnDate, function: replaced, initials } = replacement;
  const replacementInfo = {
    expectedReturnDate: toNoon(expectedReturnDate!),
    functionToReplace: replaced ?? '',
    initials: initials ?? '',
  };
  return { motiveId, reasonId, replacementInfo };
}
