import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { CustomerGeolocationApi } from './customer-geolocation-api';
import { type CustomerLocation, CustomerLocationService, type ValidLocation } from './customer-location-service';

const place = (id: number, street: string, latitude = 0.89): CustomerLocation => ({
  id,
  name: null,
  street,
  number: '12',
  bus: null,
  zipcode: '2000',
  city: 'Antwerpen',
  country: 'BE',
  latitude,
  longitude: 0.08,
  additionalInformation: null,
});
const chosen: ValidLocation = {
  street: 'Meir',
  number: '12',
  bus: null,
  zipcode: '2000',
  city: 'Antwerpen',
  country: 'BE',
  latitude: 0.89,
  longitude: 0.08,
  additionalInformation: null,
  locationName: 'Shop',
  saveAsWorkAddress: true,
  hash: 'seal',
};
const api = {
  getOfficialLocation: vi.fn(() => of(place(1, 'Meir'))),
  getWorkLocations: vi.fn(() => of([place(2, 'Nowhere', 0), place(3, 'Markt'), place(4, 'Markt')])),
  createWorkLocation: vi.fn(() => of({ id: 9 })),
};
const openModalObservable = vi.fn();
let service: CustomerLocationService;

beforeEach(() => {
  vi.clearAllMocks();
  TestBed.configureTestingModule({
    providers: [
      { provide: BX_ACTIVE_USER, useValue: { id: 7, country: 'BE' } },
      { provide: BrxModalService, useValue: { openModalObservable } },
      { provide: CustomerGeolocationApi, useValue: api },
    ],
  });
  service = TestBed.inject(CustomerLocationService);
});

it.each([
  ['Meir', 1],
  ['Markt', 3],
  ['Nowhere', undefined],
])('knows the stored location in %s', async (street, id) => {
  // Jobs have an empty text where a place has nothing.
  expect(await firstValueFrom(service.getLocationId({ ...place(0, street), bus: '' }))).toBe(id);
});

it('keeps a new address as place of work when the customer wants it, and shows it in open lists', async () => {
  openModalObservable.mockReturnValue(of(chosen));
  service.getWorkLocations().subscribe();
  const location = await firstValueFrom(service.openNewLocationWidget('title'));
  expect(location.id).toBe(9);
  expect(api.createWorkLocation).toHaveBeenCalledWith(expect.objectContaining({ name: 'Shop', hash: 'seal' }));
  expect(api.getWorkLocations).toHaveBeenCalledTimes(2);
});

it('sends no address that nobody has validated', async () => {
  const saved = firstValueFrom(service.saveWorkLocation({ ...chosen, hash: null }));
  await expect(saved).rejects.toThrow('Cant map Location to Customer Location: Missing Hash');
  expect(api.createWorkLocation).not.toHaveBeenCalled();
});
