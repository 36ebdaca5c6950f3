import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { AppEvent } from '#core/common/app/app-event';
import { EventService } from '#core/events/event-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { setUpRequestRoads } from '#core/transport/request-roads.testing';
import { MasterDataService } from '../master-data/master-data-service';
import { CandidateEducationReferencesService } from './candidate-education-references-service';
import { type CandidateEducations, CandidatesEducationService } from './candidates-education-service';

const host = 'http://host/v1/fr';
const law = { id: 4, name: 'Law', subcategories: [{ id: 41, name: 'Tax law' }] };

describe('educations', () => {
  let roads: ReturnType<typeof setUpRequestRoads>;
  const answer = (path: string, body: object) => roads.backend.expectOne(`${host}/${path}`).flush(body);

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    roads = setUpRequestRoads();
  });
  afterEach(() => roads.backend.verify());

  it('come with names, and anew once the candidate has hidden them', () => {
    const service = TestBed.inject(CandidatesEducationService);
    const seen: CandidateEducations[] = [];
    service.getCandidateEducations({ candidateId: 12 }).subscribe((one) => seen.push(one));
    const named = { id: 1, degreeId: 6, establishment: 9, educationSubcategoryId: 41 };
    const other = { id: 2, degreeId: 7, establishment: null, educationSubcategoryId: null };
    answer('candidates/12/educations', { hasEducations: true, educations: [named, other] });
    answer('references/educations/degrees/6', { id: 6, translation: 'Bachelor' });
    answer('references/educations/establishments', [
      { id: 8, name: '' },
      { id: 9, name: 'KU' },
    ]);
    answer('references/educations/categories', [law]);
    answer('references/educations/degrees/7', { id: 7, translation: 'Master' });
    const names = ({ educations }: CandidateEducations) =>
      educations.map((one) =>
        [one.degreeLevelName, one.establishmentName, one.educationCategoryName, one.educationSubcategoryName].join(),
      );
    expect(seen.map(names)).toEqual([['Bachelor,KU,Law,Tax law', 'Master,,,']]);

    service.updateCandidateEducationSharingSettings(12, false).subscribe();
    answer('candidates/12/privacy/settings/education/share', {});
    service.updateCandidateEducationSharingSettings(12, true).subscribe();
    answer('candidates/12/privacy/settings/education/hide', {});
    answer('candidates/12/educations', { hasEducations: false, educations: [] });
    expect(seen.slice(1)).toEqual([{ hasEducations: false, educations: [] }]);
  });

  it('have levels in the language that the app speaks now', async () => {
    const read = vi.spyOn(TestBed.inject(MasterDataService), 'getEducations').mockResolvedValue([]);
    const { educationOptions$ } = TestBed.inject(CandidatesEducationService);
    await firstValueFrom(educationOptions$);
    await firstValueFrom(educationOptions$);
    expect(read).toHaveBeenCalledOnce();
    TestBed.inject(EventService).publish(AppEvent.languageChange);
    await firstValueFrom(educationOptions$);
    expect(read).toHaveBeenCalledTimes(2);
  });

  it.each([
    ['a candidate', () => TestBed.inject(EventService).publish(AppEvent.languageChange)],
    ['a company', () => TestBed.inject(AppTranslateService).setCurrentLanguage('fr_FR')],
  ])('forget their lists when %s changes the language, also one on its way', (_, change) => {
    const seen: string[][] = [];
    const references = TestBed.inject(CandidateEducationReferencesService);
    references.educationCategories$.subscribe((categories) => seen.push(categories.map(({ name }) => name)));
    const late = roads.backend.expectOne(`${host}/references/educations/categories`);
    TestBed.tick();
    change();
    TestBed.tick();
    expect(late.cancelled).toBe(true);
    answer('references/educations/categories', [{ ...law, name: 'Droit' }]);
    references.getSubcategoriesByCategoryId(99).subscribe((found) => seen.push(found.map(({ name }) => name)));
    expect(seen).toEqual([['Droit'], []]);
  });
});
