import { inject } from '@angular/core';
import { EMPTY, type Observable } from 'rxjs';
import { type ActiveUser, BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';

/** For what one country alone offers: for people of the others the stream ends without a value. */
export function onlyIn<T>(country: Country, user: ActiveUser, request: Observable<T>): Observable<T> {
  return user.country === country ? request : EMPTY;
}

/** `private readonly inFrance = onlyInFrance();` in a service whose requests France alone knows. */
export function onlyInFrance(): <T>(request: Observable<T>) => Observable<T> {
  const user = inject(BX_ACTIVE_USER);
  return (request) => onlyIn(Country.France, user, request);
}
