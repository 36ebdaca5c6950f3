import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of } from 'rxjs';
import { GeoLocationCoreApi } from '#api/core/geo-location-core-api';
import { LocationCreationService } from './location-creation-service';

const api = { geoLocationGetSuggestions: vi.fn(), geoLocationGetSuggestionDetails: vi.fn() };
let service: LocationCreationService;

beforeEach(() => {
  api.geoLocationGetSuggestions.mockReset();
  api.geoLocationGetSuggestionDetails.mockReset().mockReturnValue(of({ street: 'Meir' }));
  TestBed.configureTestingModule({
    providers: [LocationCreationService, { provide: GeoLocationCoreApi, useValue: api }],
  });
  service = TestBed.inject(LocationCreationService);
});

it('echoes the token of the latest suggestions', async () => {
  const search = async (searchText: string, sessionToken: string) => {
    api.geoLocationGetSuggestions.mockReturnValue(of({ sessionToken, suggestions: [] }));
    await firstValueFrom(service.getSuggestions(searchText));
    return api.geoLocationGetSuggestions.mock.lastCall?.[0].geoLocationGetSuggestionsRequest.sessionToken;
  };
  const pick = async () => {
    await firstValueFrom(service.getLocationSuggestionDetails('7'));
    return api.geoLocationGetSuggestionDetails.mock.lastCall?.[0];
  };

  expect(await pick()).toEqual({ placeid: '7' });
  expect(await search('Mei', 'first')).toBeUndefined();
  expect(await search('Meir', 'second')).toBe('first');
  expect(await pick()).toEqual({ placeid: '7', geoLocationGetSuggestionDetailsRequest: { sessionToken: 'second' } });
  await search('Meir 1', '');
  expect(await pick()).toEqual({ placeid: '7' });
});

it.each([
  [{}, undefined, false, false, false],
  [{ requireLocationName: true }, undefined, false, true, true],
  [{ optionalSave: true }, undefined, false, false, false],
  [{ optionalSave: true }, undefined, true, true, true],
  [{}, 'Kitchen', false, false, true],
  [{}, '', false, false, false],
])(
  'with %o, the name "%s" and saving %s: a name is required %s, shown %s',
  (config, name, isSaved, required, shown) => {
    service.widgetConfig = config;
    service.initialLocationName = name;
    expect(service.isLocationNameRequired(isSaved)).toBe(required);
    expect(service.shouldShowLocationName(isSaved)).toBe(shown);
  },
);
