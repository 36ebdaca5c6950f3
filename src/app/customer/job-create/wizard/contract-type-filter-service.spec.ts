import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { provideTranslateService } from '@ngx-translate/core';
import { firstValueFrom, of } from 'rxjs';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import { SharedFeatureService } from '#domain/settings/shared-feature-service';
import { ContractTypeFilterService } from './contract-type-filter-service';

const yes = { hasIntention: true, contractReady: true, profileComplete: true };
const no = { ...yes, contractReady: false };

it.each([
  ['somebody who can only freelance', [{ interim: yes, freelance: yes }, { interim: no, freelance: null }, { interim: no, freelance: yes }], 'Freelance', false], // prettier-ignore
  ['people who can do both', [{ interim: yes, freelance: yes }], 'Interim', true],
  ['somebody who can do neither', [{ interim: no, freelance: null }], 'Interim', true],
  ['nobody', [], 'Interim', true],
])('the kind of contract follows %s', async (_, statuses, option, isShown) => {
  TestBed.configureTestingModule({
    providers: [
      provideRouter([]),
      provideTranslateService(),
      { provide: SharedCandidateProfileService, useValue: { getProfileStatusses: () => of(statuses) } },
      { provide: SharedFeatureService, useValue: { isFeatureEnabled: () => of(true) } },
    ],
  });
  const filter = TestBed.inject(ContractTypeFilterService);
  filter.setFilter('Interim');
  await filter.setFilterForCandidate(statuses.map((_, index) => index));
  expect([filter.getSnapshotFilter(), await firstValueFrom(filter.showFilter$)]).toEqual([option, isShown]);
  // A choice that came with an earlier job goes with it; what the people decide stays.
  filter.setFilter('Interim', true);
  filter.resetToPeople();
  const decided = isShown ? undefined : option;
  expect([filter.getSnapshotFilter(), await firstValueFrom(filter.showFilter$)]).toEqual([decided, !decided]);
  if (!decided) return;
  // Only a new start brings it back.
  filter.setShowFilter(true);
  expect(await firstValueFrom(filter.showFilter$)).toBe(isShown);
});
