import { TestBed } from '@angular/core/testing';
import { BehaviorSubject } from 'rxjs';
import type { ApiPoolMember } from '#api/core/models/customers';
import type { ApiPoolMemberType } from '#core/common/wire/rest-models/pool-models';
import {
  CandidatePoolTypeFilter,
  PoolTypePillFilterData,
  PoolTypePillFilterStartOption,
  PoolTypePillFilterTranslations,
} from './candidate-pool-type-filter';
import type { PoolTypePill } from './pool-types';

const pool = (types: readonly ApiPoolMemberType[]): ApiPoolMember[] =>
  types.map((type, index) => ({ candidateId: index + 1, type, labelIds: [] }));

describe('the pills above a pool', () => {
  function open(types: readonly ApiPoolMemberType[], useValue?: PoolTypePill) {
    const poolMembers$ = new BehaviorSubject(pool(types));
    TestBed.configureTestingModule({
      providers: [
        CandidatePoolTypeFilter,
        { provide: PoolTypePillFilterData, useValue: { poolMembers$ } },
        { provide: PoolTypePillFilterTranslations, useValue: { getLabelTranslation: (type: string) => `${type}!` } },
        useValue ? [{ provide: PoolTypePillFilterStartOption, useValue }] : [],
      ],
    });
    const filter = TestBed.inject(CandidatePoolTypeFilter);
    const shown: (string[] | undefined)[] = [];
    const chosen: PoolTypePill[] = [];
    filter.candidatePoolTypeOptionSelection$.subscribe((type) => chosen.push(type));
    filter.candidatePoolTypeOptions$.subscribe((options) =>
      shown.push(options?.map(({ selected, label }) => (selected ? `[${label}]` : label))),
    );
    return { filter, shown, chosen, poolMembers$ };
  }

  it.each<[ApiPoolMemberType[], string[] | undefined]>([
    [
      ['Potential', 'Favorite', 'Potential'],
      ['[All!]', 'Favorite!', 'Potential!'],
    ],
    [
      ['Potential', 'Employee', 'Payroll', 'Favorite'],
      ['[All!]', 'Favorite!', 'Payroll!', 'Potential!'],
    ],
    [['Favorite', 'Favorite'], undefined],
    [['Employee', 'Payroll'], undefined],
    [[], undefined],
  ])('for %j are %j', (types, pills) => {
    expect(open(types).shown).toEqual([pills]);
  });

  it('fall back to everybody when the chosen kind is gone', () => {
    const { filter, shown, chosen, poolMembers$ } = open(['Favorite', 'Payroll'], 'Potential');
    filter.fallbackWhenSelectedTypeIsNotAvailable();
    expect(chosen).toEqual(['Potential', 'All']);
    expect(shown.at(-1)).toEqual(['[All!]', 'Favorite!', 'Payroll!']);

    poolMembers$.next(pool(['Favorite', 'Payroll', 'Potential']));
    filter.selectCandidatePoolType('Potential');
    poolMembers$.next(pool(['Favorite', 'Payroll']));
    expect(shown.at(-1)).toEqual(['[All!]', 'Favorite!', 'Payroll!']);
  });

  it('keep the choice while they are hidden, and tell only of changes', () => {
    const { filter, chosen, poolMembers$ } = open(['Favorite'], 'Favorite');
    filter.fallbackWhenSelectedTypeIsNotAvailable();
    filter.selectCandidatePoolType('Favorite');
    poolMembers$.next(pool(['Favorite', 'Potential']));
    expect(chosen).toEqual(['Favorite']);
  });
});
