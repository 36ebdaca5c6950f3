import type { ApiCandidate } from '#api/core/models/candidates';
import type { ApiPoolMember } from '#api/core/models/customers';
import type { ApiIntentionStatus, ApiProfileStatusOf } from '#api/core/models/profiles';
import { mapCustomerPoolCandidateToMember } from './customer-pool-member';
import { type PoolMembersView, setupPoolMembersView } from './pool-members-view';

interface Given {
  readonly type?: ApiPoolMember['type'];
  readonly origin?: ApiPoolMember['origin'];
  readonly interim?: ApiIntentionStatus;
  readonly freelance?: ApiIntentionStatus;
  readonly searchActivitiesDisallowed?: boolean;
  readonly allActivitiesDisallowed?: boolean;
}

const category = (hasIntention: boolean, profileComplete: string[] = [], contractReady: string[] = []) => ({
  hasIntention,
  profileComplete: !profileComplete.length,
  contractReady: hasIntention && !profileComplete.length && !contractReady.length,
  missingSettings: { profileComplete, contractReady },
});

const poolOf = (...people: readonly Given[]) => {
  const rows = people.map(({ type = 'Favorite', origin }, candidateId) => ({
    candidateId,
    type,
    origin,
    labelIds: [],
  }));
  const statuses: ApiProfileStatusOf[] = people.map(({ interim = category(true), freelance }, id) => ({
    id,
    interim,
    freelance,
  }));
  const candidates = people.map(({ searchActivitiesDisallowed, allActivitiesDisallowed }, id) => ({
    id,
    searchActivitiesDisallowed,
    allActivitiesDisallowed,
  }));
  return mapCustomerPoolCandidateToMember(rows, statuses, candidates as ApiCandidate[]);
};

describe('the pool', () => {
  const incomplete = category(true, ['a', 'b'], ['c', 'd', 'e']);

  it.each<[string, Given, keyof PoolMembersView | undefined]>([
    ['somebody with all papers', {}, 'readyToWork'],
    ['a freelancer with all papers', { interim: category(false), freelance: category(true) }, 'readyToWork'],
    ['somebody who lacks some', { interim: incomplete }, 'missingItems'],
    ['somebody who takes on nothing new', { searchActivitiesDisallowed: true }, 'blocked'],
    ['the same, on the payroll', { searchActivitiesDisallowed: true, type: 'Payroll' }, 'readyToWork'],
    ['the same, without papers', { searchActivitiesDisallowed: true, interim: incomplete }, 'blocked'],
    ['an employee who may not work', { allActivitiesDisallowed: true, type: 'Employee' }, 'blocked'],
  ])('has %s in one place', (_, person, place) => {
    const { isEmpty, ...parts } = setupPoolMembersView(poolOf(person), 'All', false);
    expect(isEmpty).toBe(false);
    expect(Object.entries(parts).flatMap(([name, members]) => (members.length ? name : []))).toEqual([place]);
  });

  it('narrows all parts to one kind, and counts own staff as payroll', () => {
    const members = poolOf({ type: 'Employee' }, { type: 'Potential' }, { type: 'Potential', interim: incomplete }, {});
    const idsOf = (pill: 'Payroll' | 'Potential') =>
      Object.entries(setupPoolMembersView(members, pill, false)).flatMap(([name, found]) =>
        Array.isArray(found) && found.length ? [[name, ...found.map(({ id }) => id)]] : [],
      );
    expect(idsOf('Payroll')).toEqual([['payroll', 0]]);
    expect(idsOf('Potential')).toEqual([
      ['potentials', 1],
      ['missingItems', 2],
    ]);
  });

  it('counts what the profile lacks, else what contracts need, and marks how somebody came', () => {
    const members = poolOf(
      { interim: incomplete },
      { interim: category(true, [], ['c']), type: 'Potential' },
      { interim: category(false, ['a']), freelance: incomplete, origin: 'QR' },
      { interim: incomplete, allActivitiesDisallowed: true, type: 'Payroll' },
    );
    expect(members.map(({ missingSettingsNumber, icon }) => [missingSettingsNumber, icon])).toEqual([
      [2, 'heart'],
      [1, 'sparkles'],
      [2, 'qr'],
      [undefined, 'euro'],
    ]);
    expect(mapCustomerPoolCandidateToMember([{ candidateId: 1, type: 'Favorite', labelIds: [] }], [], [])).toEqual([]);
  });
});
