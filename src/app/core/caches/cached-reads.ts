import { defer, map, type Observable, of, tap } from 'rxjs';
import type { EntityCache } from './entity-cache';

/** Reads that ask the server only for what the cache lacks. Each subscription looks anew. */

export function getCachedByKey<T extends object, Field extends keyof T>(
  cache: EntityCache<T, Field>,
  fetched: Observable<T>,
  key: T[Field],
): Observable<T> {
  return defer(() => {
    const entity = cache.getByKey(key);
    return entity ? of(entity) : fetched.pipe(tap((fresh) => cache.setByKey(key, fresh)));
  });
}

/** The records in the order of the ids; those that the server does not know are missing. */
export function getCachedByIds<T extends object, Field extends keyof T>(
  cache: EntityCache<T, Field>,
  fetch: (ids: T[Field][]) => Observable<T[]>,
  ids: readonly T[Field][],
): Observable<T[]> {
  return defer(() => {
    const entitiesInCache = cache.getByKeys(ids).filter((entity) => entity !== undefined);
    const idsInCache = new Set(entitiesInCache.map((entity) => cache.getKeyFromEntity(entity)));
    const idsNotInCache = [...new Set(ids)].filter((id) => !idsInCache.has(id));
    if (!idsNotInCache.length) return of(inOrder(cache, ids, entitiesInCache));
    return fetch(idsNotInCache).pipe(
      tap((entities) => entities.forEach((entity) => cache.setByEntity(entity))),
      map((entities) => inOrder(cache, ids, [...entitiesInCache, ...entities])),
    );
  });
}

function inOrder<T extends object, Field extends keyof T>(
  cache: EntityCache<T, Field>,
  ids: readonly T[Field][],
  available: T[],
): T[] {
  const byKey = new Map(available.map((entity) => [cache.getKeyFromEntity(entity), entity]));
  const matched = ids.map((id) => byKey.get(id)).filter((entity) => entity !== undefined);
  if (matched.length < ids.length) console.warn('Not all entities could be matched', ids, available);
  return matched;
}

export function getCachedAll<T extends object, Field extends keyof T>(
  cache: EntityCache<T, Field>,
  fetch: () => Observable<T[]>,
): Observable<T[]> {
  return defer(() => {
    const entities = cache.getAllEntities();
    const threshold = cache.allEntitiesLengthThreshold;
    if (threshold && entities.length >= threshold) return of(entities);
    return fetch().pipe(
      tap((fresh) => {
        fresh.forEach((entity) => cache.setByEntity(entity));
        cache.allEntitiesLengthThreshold = fresh.length;
      }),
    );
  });
}
