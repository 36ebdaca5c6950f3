/*
 * Checks which licences count as invalid, incomplete or expired, and which fault is reported for a
 * whole list. Dates are set relative to today, so the cases hold on whatever day they run.
 */
import { addDays } from '../dates/dates';
import type { DriverLicence } from './driver-licences';
import {
  DriversLicenceSection,
  faultOf,
  hasExpiredLicence,
  hasIncompleteDriverLicence,
  hasInvalidDriverLicence,
} from './driver-licences';

/**
 * Negative values lie in the past.
 */
const inDays = (days: number) => addDays(new Date(), days);

describe('driver licences', () => {
  const issued = inDays(-400);

  // A licence is still good on its last day. Expiry on the day of issue is refused, because the
  // two must lie at least 1440 minutes apart.
  it.each<[string, DriverLicence, boolean]>([
    ['without dates', {}, false],
    ['without the issue it needs', { dateofissuerequired: true }, true],
    ['without the expiry it needs', { dateofexpiryrequired: true }, true],
    ['that runs out today', { dateofexpiryrequired: true, dateofissue: issued, dateofexpiry: inDays(0) }, false],
    ['that ran out yesterday', { dateofexpiryrequired: true, dateofexpiry: inDays(-1) }, true],
    ['that expires on the day of issue', { dateofissue: issued, dateofexpiry: issued }, true],
    ['of code 95 without proofs', { section: DriversLicenceSection.code95 }, true],
    [
      'of code 95 with both proofs',
      { section: DriversLicenceSection.code95, professionalproficiency: inDays(9), medicalselectionexpiry: inDays(9) },
      false,
    ],
  ])('%s', (_, licence, isInvalid) => {
    expect(hasInvalidDriverLicence([{ ...licence, selected: true }])).toBe(isInvalid);
    // The same licence without the selected flag is passed over, however faulty it is.
    expect(hasInvalidDriverLicence([licence])).toBe(false);
  });

  // Here a date only has to be present: yesterday's expiry passes, a missing one does not.
  it('are complete with all dates, past or not', () => {
    const licence = { selected: true, dateofexpiryrequired: true };
    expect(hasIncompleteDriverLicence([{ ...licence, dateofexpiry: inDays(-1) }])).toBe(false);
    expect(hasIncompleteDriverLicence([licence])).toBe(true);
  });

  // One licence in order clears the whole list. If all have faults, the first licence's fault is
  // given, hence 'expired' before 'missinginfo'. An empty list has no first fault and gives
  // undefined.
  it.each<[string, DriverLicence[], string | undefined]>([
    ['another is valid', [{ dateofexpiry: inDays(-1) }, { dateofexpiry: inDays(9) }], undefined],
    ['another lacks a date', [{ dateofexpiry: inDays(-1) }, { dateofissuerequired: true }], 'expired'],
    ['a date is missing', [{ dateofissuerequired: true }], 'missinginfo'],
    ['nobody has told more', [], undefined],
  ])('keep somebody from driving or not where %s', (_, licences, fault) => {
    expect(faultOf(licences)).toBe(fault);
  });

  // A licence without an expiry date does not count as expired.
  it('expire whether selected or not', () => {
    expect(hasExpiredLicence([{ dateofexpiry: inDays(1) }, { dateofexpiry: inDays(-1) }])).toBe(true);
    expect(hasExpiredLicence([{ dateofexpiry: inDays(1) }, {}])).toBe(false);
  });
});
