import { of, type Observable } from 'rxjs';

/** Asks for each id once, and for nothing when there are none: the backend would send everything. */
export function readByIds<T>(
  ids: readonly number[],
  read: (ids: readonly number[]) => Observable<T[]>,
): Observable<T[]> {
  return ids.length ? read([...new Set(ids)]) : of([]);
}
