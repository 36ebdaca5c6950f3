import { inject, InjectionToken } from '@angular/core';
import { Country } from '../common/places/country';
import { BrxApp } from './brx-app';

export interface ActiveUser {
  readonly id: number;
  readonly country: Country;
}

/**
 * The person who uses the app: the customer when one is known, else the candidate. Each read looks anew, so
 * that a service never keeps a former user.
 */
export const BX_ACTIVE_USER = new InjectionToken<ActiveUser>('BX_ACTIVE_USER', {
  factory: () => {
    const brxApp = inject(BrxApp);
    const user = () => {
      const current = brxApp.customer ?? brxApp.candidate;
      if (!current) throw new Error('User is not defined in BrxApp');
      return current;
    };
    return {
      get id() {
        return user().id;
      },
      get country() {
        // Requests take people without a country for Belgians, too.
        return (user().country as Country | null | undefined) ?? Country.Belgium;
      },
    };
  },
});
