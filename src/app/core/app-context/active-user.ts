import { InjectionToken } from '@angular/core';
import type { Country } from '../common/country';

export interface ActiveUser {
  readonly id: number;
  readonly country: Country;
}

/** Whoever uses the app: the customer when one is known, else the candidate. */
export const BX_ACTIVE_USER = new InjectionToken<ActiveUser>('BX_ACTIVE_USER');
