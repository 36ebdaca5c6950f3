import { EMPTY, type Observable } from 'rxjs';
import type { ActiveUser } from '#core/app-context/active-user';
import type { Country } from '#core/common/places/country';

/** For what one country alone offers: for people of the others the stream ends without a value. */
export function onlyIn<T>(country: Country, user: ActiveUser, request: Observable<T>): Observable<T> {
  return user.country === country ? request : EMPTY;
}
