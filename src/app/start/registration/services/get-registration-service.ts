import type { Injector, Type } from '@angular/core';
import { Country } from '#core/common/places/country';
import type { RegistrationService } from './registration-service';
import { RegistrationServiceBE } from './registration-service-be';
import { RegistrationServiceDE } from './registration-service-de';
import { RegistrationServiceFR } from './registration-service-fr';
import { RegistrationServiceNL } from './registration-service-nl';

const services: Readonly<Record<Country, Type<RegistrationService>>> = {
  [Country.Belgium]: RegistrationServiceBE,
  [Country.Netherlands]: RegistrationServiceNL,
  [Country.France]: RegistrationServiceFR,
  [Country.Germany]: RegistrationServiceDE,
};

export const getRegistrationService = (country: Country, injector: Injector): RegistrationService =>
  injector.get(services[country]);
