import { TestBed } from '@angular/core/testing';
import { SessionStorageKey } from '#core/common/app/storage-keys';
import { CandidateType } from '#core/common/work/candidate-type';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { filterByLabel, filterFavorites, filterSearch, isPoolMemberEligible } from './favorite-rules';
import { FavoriteSelectListFacade } from './favorite-select-list-facade';
import { type SelectableFavorite, toCandidate } from './selectable-favorite';

const { Interim, Freelance, InterimAndFreelance } = CustomerContractType;
const missingSettings = { profileComplete: [], contractReady: [] };
const ready = { hasIntention: true, profileComplete: true, contractReady: true, missingSettings };
const emma = { id: 1, type: 'Favorite', displayName: 'Emma', available: true, labelIds: [7], interim: ready };
const member = (fields: object) => Object.assign({}, emma, fields) as unknown as SelectableFavorite;

it.each([
  { who: {}, may: [Interim, InterimAndFreelance] },
  { who: { freelance: ready }, may: [Interim, Freelance, InterimAndFreelance] },
  { who: { interim: { ...ready, contractReady: false } }, may: [] },
  { who: { available: false }, may: [] },
  { who: { hasDisallowedShift: true }, may: [] },
  { who: { searchActivitiesDisallowed: true, freelance: ready }, may: [] },
  { who: { type: 'Payroll', allActivitiesDisallowed: true }, may: [Interim, InterimAndFreelance] },
  { who: { type: 'Employee', hasDisallowedShift: true, freelance: ready }, may: [Interim, InterimAndFreelance] },
  { who: { type: 'Payroll', available: false }, may: [] },
])('$who may be chosen for $may', ({ who, may }) => {
  const types = [Interim, Freelance, InterimAndFreelance];
  expect(types.filter((type) => isPoolMemberEligible(member(who), type))).toEqual(may);
});

it('shows who wants to work in the way in which the customer hires', () => {
  const all = [member({ id: 1 }), member({ id: 2, interim: null, freelance: ready })];
  const shown = (customer: CustomerContractType, job: CustomerContractType) =>
    filterFavorites(all, customer, job).map(({ id }) => id);
  expect(shown(Interim, Freelance)).toEqual([1]);
  expect(shown(Freelance, Interim)).toEqual([2]);
  expect(shown(InterimAndFreelance, Freelance)).toEqual([2]);
  expect(shown(InterimAndFreelance, InterimAndFreelance)).toEqual([1, 2]);
  expect(filterByLabel(all, [{ id: 8 }])).toEqual([]);
  expect(filterByLabel(all, [{ id: 8 }, { id: 7 }])).toEqual(all);
  expect([filterSearch('Emma Peeters', 'a PE'), filterSearch('Emma', ''), filterSearch('Emma', 'x')]).toEqual([true, true, false]); // prettier-ignore
});

it('shows everybody where nobody is of the kind that another list was narrowed to', () => {
  sessionStorage.setItem(SessionStorageKey.PoolPickerTypePillSelectedFilter, 'Potential');
  const facade = TestBed.configureTestingModule({ providers: [FavoriteSelectListFacade] }).inject(
    FavoriteSelectListFacade,
  );
  facade.originalFavorites.set([member({})]);
  expect(facade.shown()).toHaveLength(1);
  facade.originalFavorites.set([member({}), member({ type: 'Potential' })]);
  expect(facade.shown()).toMatchObject([{ type: 'Potential' }]);
});

it('hands own staff over as such: they cost nothing more, and minors have rules of their own', () => {
  const chosen = toCandidate(member({ type: 'Employee', statute: 'Student', age: 17 }));
  expect(chosen).toMatchObject({ id: 1, firstname: 'Emma', type: CandidateType.Employee, statute: 'S' });
  expect(chosen.getAge()).toBe(17);
});
