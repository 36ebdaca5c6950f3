import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';
import { AppController } from '#core/pages/app-controller';
import { SharedCountriesService } from '#domain/country/shared-countries-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { GeoService } from './geo-service';
import type { LegacyLocation } from '#core/models/legacy-location';
import { LocationComponent } from './location-component';

const home: LegacyLocation = {
  street: 'Javastraat',
  nr: '90',
  bus: '',
  zip: '1094 HL',
  city: 'Amsterdam',
  country: 'NL',
  latitude: 0.91,
  longitude: 0.08,
};
const geo = { getCoords: vi.fn(), getLocationFromZipAndHouse: vi.fn() };
const openModal = vi.fn();
const openSelector = vi.fn();

function edit(location: Partial<LegacyLocation>): LocationComponent {
  vi.resetAllMocks();
  TestBed.configureTestingModule({
    providers: [
      { provide: AppController, useValue: { trackScreen: vi.fn(), _: (key: string) => key } },
      { provide: BrxModalService, useValue: { openModal } },
      { provide: BrxSelectorService, useValue: { open: openSelector } },
      { provide: SharedCountriesService, useValue: { getCountries: () => of([]) } },
    ],
  }).overrideComponent(LocationComponent, {
    set: { template: '', imports: [], providers: [{ provide: GeoService, useValue: geo }] },
  });
  const fixture = TestBed.createComponent(LocationComponent);
  fixture.componentRef.setInput('location', { ...home, ...location });
  fixture.detectChanges();
  return fixture.componentInstance;
}

it.each([
  [{ street: '', nr: '', city: '' }, true],
  [{ street: '', nr: '7', city: '' }, false],
])('with %o it begins with the search: %s', (location, isSearch) => {
  expect(edit(location).googleSearchVisible()).toBe(isSearch);
});

it('finds a Dutch street by zip code and number, once both can be right', async () => {
  const editor = edit({});
  expect(editor.editStreetCity()).toBe(false);
  editor.change({ zip: '1094' });
  await editor.checkAndGetNLAddress();
  expect(geo.getLocationFromZipAndHouse).not.toHaveBeenCalled();

  const found = { street: 'Damrak', city: 'Amsterdam', latitude: 0.914, longitude: 0.085 };
  geo.getLocationFromZipAndHouse.mockResolvedValue({ status: 'OK', location: found });
  editor.change({ zip: '1012 JS' });
  await editor.checkAndGetNLAddress();
  expect(editor.location()).toMatchObject({ ...found, nr: '90', getaddresscoords: false });
  expect(editor.editStreetCity()).toBe(false);

  geo.getLocationFromZipAndHouse.mockResolvedValue({ status: 'NOK' });
  editor.change({ zip: '9999 ZZ' });
  await editor.checkAndGetNLAddress();
  expect(editor.location()).toMatchObject({ street: '', city: '', getaddresscoords: true });
  expect([editor.editStreetCity(), editor.message()]).toEqual([true, 'settings.location.notvalid']);
});

it('looks up where an address elsewhere is when a filled field has changed', async () => {
  const editor = edit({ country: 'DE', bus: '' });
  geo.getCoords.mockResolvedValue({ status: 'ERR' });
  editor.change({ bus: '3' });
  await editor.checkAndGetNLAddress();
  expect(geo.getCoords).not.toHaveBeenCalled();

  editor.change({ nr: '91' });
  await editor.checkAndGetNLAddress();
  expect(editor.location()).toMatchObject({ nr: '91', latitude: 0, longitude: 0 });
  expect(editor.isPlaced()).toBe(false);
});

it('takes a city from the finder, and forgets it with the country', async () => {
  const editor = edit({ country: 'BE' });
  geo.getCoords.mockResolvedValue({ location: { latitude: 0.89, longitude: 0.07 } });
  openModal.mockResolvedValue({ name: 'Gent', zipcode: '9000' });
  await editor.openCityFinder();
  expect(editor.location()).toMatchObject({ city: 'Gent', zip: '9000', latitude: 0.89 });

  openSelector.mockResolvedValue({ choice: { id: 'NL' } });
  await editor.openSelecterCountry();
  expect(editor.location()).toMatchObject({ country: 'NL', city: '', zip: '', street: 'Javastraat', latitude: 0.89 });
  expect(editor.editStreetCity()).toBe(false);
});
