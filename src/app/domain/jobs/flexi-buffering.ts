import { differenceInCalendarQuarters } from 'date-fns';
import { isFlex } from '#core/common/work/candidate-kinds';
import { Country } from '#core/common/places/country';
import { parseApiDate, type DateValue } from '#core/common/dates/dates';

/**
 * Belgium decides for each quarter who may work as a flexi-jobber. By a shift in a later one, somebody's statute may
 * have changed, and the price with it.
 */
const isInLaterQuarter = ({ at }: { readonly at: DateValue }) =>
  differenceInCalendarQuarters(parseApiDate(at), new Date()) > 0;

interface PlannedShift {
  readonly at: DateValue;
  readonly candstatute: string;
}
export function isFlexiBufferingInfoNeeded(shifts: readonly PlannedShift[]): boolean {
  return shifts.some((shift) => isFlex(shift.candstatute) && isInLaterQuarter(shift));
}

interface PlannedJob {
  readonly country?: string;
  readonly allowflex: boolean;
  readonly shifts: readonly { readonly at: DateValue }[];
}
export function isJobFlexiBufferingInfoNeeded({ country, allowflex, shifts }: PlannedJob): boolean {
  return country === Country.Belgium && allowflex && shifts.some(isInLaterQuarter);
}
