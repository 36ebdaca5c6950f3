import { TestBed } from '@angular/core/testing';
import { of, Subject, throwError } from 'rxjs';
import { Trouble } from '#core/errors/trouble';
import { Refusal } from '#core/transport/refusal';
import { RequestFailure } from '#core/transport/request-failure';
import type { GeolocationAddressDetail, GeolocationWidgetConfig } from '../creation/geolocation-records';
import { GeolocationStepper } from '../creation/geolocation-stepper';
import { LocationCreationService } from '../creation/location-creation-service';
import { GeolocationAddressControls } from './geolocation-address-controls';
import { GeolocationAddressFacade } from './geolocation-address-facade';

const found: GeolocationAddressDetail = {
  street: 'Naamsestraat',
  number: '61',
  bus: null,
  zipcode: '3000',
  city: 'Leuven',
  country: 'BE',
  countryName: 'Belgium',
  latitude: 0.88,
  longitude: 0.08,
};
const elsewhere = { latitude: 0.9, longitude: 0.07 };
const goNext = vi.fn();
const getCoordinates = vi.fn();
const tell = vi.fn();

function open(detail: Partial<GeolocationAddressDetail> = {}, widgetConfig: GeolocationWidgetConfig = {}) {
  vi.clearAllMocks();
  TestBed.configureTestingModule({
    providers: [
      LocationCreationService,
      GeolocationAddressControls,
      GeolocationAddressFacade,
      { provide: GeolocationStepper, useValue: { goNext, validateCurrentStep: vi.fn() } },
      { provide: Trouble, useValue: { tell } },
    ],
  });
  const service = TestBed.inject(LocationCreationService);
  Object.assign(service, { widgetConfig, searchResultDetail: { ...found, ...detail }, getCoordinates });
  const facade = TestBed.inject(GeolocationAddressFacade);
  const { controls } = TestBed.inject(GeolocationAddressControls).locationCreationForm;
  const type = (field: 'streetNumber' | 'zipCode' | 'additionalInformation' | 'locationName', text: string) => {
    controls[field].markAsDirty();
    controls[field].setValue(text);
  };
  return { service, facade, controls, type };
}

it('keeps a changed name when somebody goes a step back to look again', () => {
  const { service, facade, type } = open({}, { requireLocationName: true });
  service.initialLocationName = 'Bij Noor';
  type('locationName', 'Bij Piet');
  facade.goNext();
  const again = TestBed.runInInjectionContext(() => new GeolocationAddressControls());
  expect(again.value.locationName).toBe('Bij Piet');
});

const fails = () => throwError(() => new Refusal([]));

it.each([
  ['nothing', undefined, fails, 0, found],
  ['only how to find it', 'additionalInformation', fails, 0, found],
  ['the number', 'streetNumber', () => of(elsewhere), 1, elsewhere],
  ['the number, and the map does not know it', 'streetNumber', fails, 1, found],
  ['the postcode', 'zipCode', () => of(elsewhere), 1, elsewhere],
] as const)('moves on after a change of %s', (_, field, lookUp, requests, place) => {
  getCoordinates.mockImplementation(lookUp);
  const { service, facade, type } = open();
  if (field) type(field, '9000');
  facade.goNext();
  const { latitude, longitude } = place;
  expect(getCoordinates).toHaveBeenCalledTimes(requests);
  expect(goNext).toHaveBeenCalled();
  expect(service.coordinates).toEqual({ latitude, longitude });
  expect(service.locationCreationFormResult).toMatchObject({ latitude, longitude, country: 'BE' });
});

it.each([
  ['a postcode that the map does not know', {}, 'zipCode'],
  ['a place that has no position', { latitude: 0, longitude: 0 }, undefined],
] as const)('warns about %s until something changes', (_, detail, field) => {
  getCoordinates.mockImplementation(fails);
  const { facade, type } = open(detail);
  if (field) type(field, '9999');
  facade.goNext();
  expect(goNext).not.toHaveBeenCalled();
  expect(facade.cannotResolveLocation()).toBe(true);
  expect(facade.nextButtonProperties()).toEqual({ loading: false, disabled: true });
  type('streetNumber', '62');
  expect(facade.nextButtonProperties()).toEqual({ loading: false, disabled: false });
});

it('leads nobody on who has gone back meanwhile', () => {
  const answer = new Subject<typeof elsewhere>();
  getCoordinates.mockReturnValue(answer);
  const { facade, type } = open();
  type('streetNumber', '62');
  facade.goNext();
  TestBed.resetTestingModule();
  answer.next(elsewhere);
  expect(goNext).not.toHaveBeenCalled();
});

it('doesn’t blame the address when the map is out of reach, and lets people try again', () => {
  getCoordinates.mockImplementation(() => throwError(() => new RequestFailure('unreachable', 'offline')));
  const { facade, type } = open();
  type('zipCode', '9000');
  facade.goNext();
  expect(tell).toHaveBeenCalledOnce();
  expect(facade.cannotResolveLocation()).toBe(false);
  expect(facade.nextButtonProperties()).toEqual({ loading: false, disabled: false });
});

it.each([
  [{ number: null }, {}, '', true],
  [{ number: null }, { optionalStreetNumber: true }, '', false],
  [{ zipcode: '12' }, {}, '', true],
  [{ city: null }, {}, '', true],
  [{ street: ' ' }, {}, '', true],
  [{}, { requireLocationName: true }, '', true],
  [{}, { requireLocationName: true }, 'Kitchen', false],
  [{}, { requireLocationName: true }, 'K'.repeat(33), true],
])('with %o, %o and the name "%s" the form is invalid: %s', (detail, config, name, isInvalid) => {
  const { facade, type } = open(detail, config);
  type('locationName', name);
  expect(facade.nextButtonProperties().disabled).toBe(isInvalid);
});
