import { Candidate } from '#core/models/candidate';
import { isPoolMemberBlocked } from './is-pool-member-blocked';
import { awaitsVerification, getMissingItems, getRemainingSettings } from './missing-settings';

describe('people in a pool', () => {
  it.each([
    [{ type: 'E', searchActivitiesDisallowed: true }, false],
    [{ type: 'P', searchActivitiesDisallowed: true }, false],
    [{ type: 'F', searchActivitiesDisallowed: true }, true],
    [{ type: 'E', allActivitiesDisallowed: true }, true],
    [{ type: 'F' }, false],
  ])('%o are blocked: %s', (member, isBlocked) => {
    expect(isPoolMemberBlocked(member)).toBe(isBlocked);
  });

  const complete = { emailok: 'Y', phoneok: 'Y', placeofbirth: 'Gent', allowed: 'Y', profilecomplete: 'Y' };
  it.each([
    ['nothing', { ...complete, ready: 'Y' }, 0, [], false],
    ['our check', { ...complete, ready: 'N' }, 1, [], true],
    [
      'some items',
      { type: 'F', allowed: 'Y', profilecomplete: 'N', phoneok: 'Y', isbankok: 'N', isnameok: 'N', placeofbirth: '' },
      3,
      ['tk.name', 'settings.bank', 'settings.email', 'settings.placeofbirth'],
      false,
    ],
    ['an employee', { ...complete, type: 'E', isbankok: 'N', ready: 'Y' }, 0, ['settings.bank'], false],
  ])('lack what their profile lacks: %s', (_, record, count, items, awaits) => {
    const person = new Candidate(record);
    expect([getRemainingSettings(person), getMissingItems(person), awaitsVerification(person)]).toEqual([
      count,
      items,
      awaits,
    ]);
  });
});
