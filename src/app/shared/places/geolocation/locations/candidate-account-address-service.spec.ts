import { TestBed } from '@angular/core/testing';
import { firstValueFrom, of } from 'rxjs';
import { BrxRouter } from '#core/navigation/brx-router';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import type { GeolocationResult } from '../creation/geolocation-records';
import { CandidateAccountAddressService } from './candidate-account-address-service';
import { CandidateGeolocationApi } from './candidate-geolocation-api';

const result: GeolocationResult = {
  street: 'Meir',
  number: '12',
  bus: null,
  zipcode: '2000',
  city: 'Antwerpen',
  country: 'BE',
  latitude: 0.89,
  longitude: 0.08,
  locationName: 'Shop',
  additionalInformation: 'Ring twice',
  saveAsWorkAddress: null,
  hash: 'seal',
};
const done = () => vi.fn(() => of({}));
const api = {
  getWorkLocations: vi.fn(() => of([])),
  saveOfficialLocation: done(),
  createWorkLocation: done(),
  saveWorkLocation: done(),
  deleteWorkLocation: done(),
};
const openModalObservable = vi.fn();
let service: CandidateAccountAddressService;

beforeEach(() => {
  vi.clearAllMocks();
  TestBed.configureTestingModule({
    providers: [
      { provide: CandidateGeolocationApi, useValue: api },
      { provide: BrxModalService, useValue: { openModalObservable } },
      { provide: BrxRouter, useValue: {} },
    ],
  });
  service = TestBed.inject(CandidateAccountAddressService);
});

it.each([
  [{ hash: null }, 'Hash'],
  [{ number: null }, 'Number'],
])('sends nothing when a result with %o lacks its %s', async (change, missing) => {
  const saved = firstValueFrom(service.saveOfficiallocation({ ...result, ...change }, 20, 5));
  await expect(saved).rejects.toThrow(`Cant map Location to Candidate Location: Missing ${missing}`);
  expect(api.saveOfficialLocation).not.toHaveBeenCalled();
});

it('adds or changes a work address and reads the list again, once', async () => {
  service.getWorkLocations().subscribe();
  await firstValueFrom(service.saveWorklocation(result, 20));
  const { locationName: name, saveAsWorkAddress: _, ...address } = result;
  expect(api.createWorkLocation).toHaveBeenCalledWith({ ...address, name, radius: 20 });
  expect(api.getWorkLocations).toHaveBeenCalledTimes(2);

  await firstValueFrom(service.saveWorklocation(result, 20, 5));
  expect(api.saveWorkLocation).toHaveBeenCalledWith({ ...address, name, radius: 20, id: 5 });
  expect(api.getWorkLocations).toHaveBeenCalledTimes(3);
});

it('edits the official address without its name, and ends silently when the user leaves', async () => {
  openModalObservable.mockReturnValue(of(null));
  const { hash: _, ...location } = { ...result, id: 5, name: 'Shop' };
  const outcome = firstValueFrom(service.openOfficiallocationWidget('title', location as never), {
    defaultValue: 'nothing',
  });
  expect(await outcome).toBe('nothing');
  expect(openModalObservable.mock.lastCall?.[1]).toMatchObject({
    location: { id: 5, name: null, additionalInformation: 'Ring twice' },
    requireLocationName: false,
    canDelete: undefined,
  });
});
