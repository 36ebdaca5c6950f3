import { TestBed } from '@angular/core/testing';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { AppTranslateService } from '#core/texts/app-translate-service';
import type { GeolocationAddressDetail, GeolocationWidgetConfig } from '../creation/geolocation-records';
import { LocationCreationService } from '../creation/location-creation-service';
import { GeolocationSearchControls } from './geolocation-search-controls';

const invalidCountry = 'tk.geolocationWidget.error.invalidCountry';

function controls(widgetConfig: GeolocationWidgetConfig, userCountry?: string) {
  const stranger = {
    get country() {
      throw new Error('User is not defined in BrxApp');
    },
  };
  TestBed.configureTestingModule({
    providers: [
      GeolocationSearchControls,
      { provide: LocationCreationService, useValue: { widgetConfig } },
      { provide: AppTranslateService, useValue: { translate: (key: string) => key } },
      { provide: BX_ACTIVE_USER, useValue: userCountry ? { country: userCountry } : stranger },
    ],
  });
  return TestBed.inject(GeolocationSearchControls).googleSearchDetailControl;
}

it.each([
  [{}, undefined, 'ES', []],
  [{ enforceBrellixSupportedCountry: true }, undefined, 'LU', [invalidCountry]],
  [{ enforceBrellixSupportedCountry: true }, undefined, 'NL', []],
  [{ enforceSameCountry: true, country: 'FR' }, 'BE', 'FR', [invalidCountry]],
  [{ enforceSameCountry: true, country: 'FR' }, undefined, 'FR', []],
])('with %o and a user from %s, an address in %s has the errors %o', (config, user, country, errors) => {
  const control = controls(config, user);
  expect(Object.keys(control.errors!)).toEqual(['tk.geolocationWidget.error.cannotResolveLocation']);
  control.setValue({ country } as GeolocationAddressDetail);
  expect(Object.keys(control.errors ?? {})).toEqual(errors);
});

it('tells the developer when there is no country to compare with', () => {
  const control = controls({ enforceSameCountry: true });
  expect(() => control.setValue({ country: 'BE' } as GeolocationAddressDetail)).toThrow('missing country');
});
