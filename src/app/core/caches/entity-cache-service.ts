import type { EntityCache } from './entity-cache';

/** Base of the services that answer from a cache of their own. */
export abstract class EntityCacheService<T extends object, Field extends keyof T = keyof T> {
  protected abstract readonly cache: EntityCache<T, Field>;

  /** Forgets the records with these keys; all records without keys. */
  invalidateCache(keys: readonly T[Field][] = []): void {
    if (keys.length) this.cache.removeByKeys(keys);
    else this.cache.clear();
  }
}
