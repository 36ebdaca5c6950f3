import { addDays, format } from 'date-fns';
import type { ApiTaxBreak } from '#api/nl/models/candidates';
import { parseApiDate } from '#core/common/dates/dates';
import { mondayOfTheWeek } from '#core/common/dates/weeks';

type Periods = readonly ApiTaxBreak[];

const startOf = ({ taxBreakStartDate }: ApiTaxBreak) => parseApiDate(taxBreakStartDate);

/** The choice that holds at a moment. */
export const taxBreakAt = (periods: Periods, at: Date): ApiTaxBreak | undefined =>
  periods.findLast((one) => startOf(one) <= at);

/** What holds at the beginning, and what begins until the end. */
export function taxBreaksWithin(periods: Periods, from: Date, to?: Date): Periods {
  const first = taxBreakAt(periods, from);
  return periods.filter((one) => one === first || (startOf(one) > from && (!to || startOf(one) <= to)));
}

/** The first choice holds at once, a change from next Monday on. It takes the place of one that was still to come. */
export function chooseTaxBreak(periods: Periods, isTaxBreakEnabled: boolean, now: Date): Periods {
  const begun = periods.filter((one) => startOf(one) <= now);
  if (begun.at(-1)?.isTaxBreakEnabled === isTaxBreakEnabled) return begun;
  const start = begun.length ? addDays(mondayOfTheWeek(now), 7) : now;
  return [...begun, { isTaxBreakEnabled, taxBreakStartDate: format(start, 'yyyy-MM-dd') }];
}
