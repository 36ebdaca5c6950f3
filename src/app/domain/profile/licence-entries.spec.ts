/*
 * Checks which licences the summary names and when it reports one as expired. Each case changes a
 * single valid licence in one respect, so a failure points to that rule.
 */
import { addDays } from 'date-fns';
import { DriversLicenceSection } from '#core/common/identity/driver-licences';
import { type LicenceEntry, summarize } from './licence-entries';

const { code95, noncode95 } = DriversLicenceSection;
/**
 * Counted from the present day, so the cases don't age. 0 is today, which has not run out yet.
 */
const inDays = (days: number) => addDays(new Date(), days);
const truck: LicenceEntry = { id: 5, name: 'C', section: code95, selected: true, dateofexpiry: inDays(9) };

describe('the summary of driving licences', () => {
  it.each([
    ['all in order', { professionalproficiency: inDays(0), medicalselectionexpiry: inDays(9) }, false],
    ['an old licence', { dateofexpiry: inDays(-1) }, true],
    ['an old medical selection', { medicalselectionexpiry: inDays(-1) }, true],
    ['an old proof of proficiency', { professionalproficiency: inDays(-1) }, true],
    ['an old day of issue', { dateofissue: inDays(-900) }, false],
  ])('tells what has run out: %s', (_, dates, hasExpired) => {
    expect(summarize([{ ...truck, ...dates }], code95)).toEqual({ names: 'C', hasExpired });
  });

  it('leaves out other sections and what nobody has', () => {
    // Expired on purpose: hasExpired can stay false only if both entries are filtered out before
    // their dates are looked at.
    const old = { ...truck, dateofexpiry: inDays(-1) };
    const entries = [
      { ...old, section: noncode95 },
      { ...old, selected: false },
    ];
    expect(summarize(entries, code95)).toEqual({ names: '', hasExpired: false });
  });
});
