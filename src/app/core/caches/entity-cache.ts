import type { TimedCacheStorage } from './timed-cache-storage';

/** Records of the server, kept under the value of their key field. */
export class EntityCache<T extends object, Field extends keyof T = keyof T> {
  /** How many records there were when all were fetched last. */
  allEntitiesLengthThreshold: number | null = null;

  constructor(
    readonly entityIdKey: Field,
    readonly cacheStorage: TimedCacheStorage<T, T[Field]>,
  ) {}

  getByKey(key: T[Field]): T | undefined {
    return this.cacheStorage.getByKey(key);
  }

  getByKeys(keys: readonly T[Field][]): (T | undefined)[] {
    return keys.map((key) => this.getByKey(key));
  }

  getAllEntities(): T[] {
    return this.cacheStorage.getAllEntities();
  }

  setByKey(key: T[Field], entity: T): void {
    this.cacheStorage.setByKey(key, entity);
  }

  getKeyFromEntity(entity: T): T[Field] {
    return entity[this.entityIdKey];
  }

  setByEntity(entity: T): void {
    this.setByKey(this.getKeyFromEntity(entity), entity);
  }

  removeByEntity(entity: T): void {
    this.removeByKey(this.getKeyFromEntity(entity));
  }

  removeByKey(key: T[Field]): boolean {
    return this.cacheStorage.removeByKey(key);
  }

  removeByKeys(keys: readonly T[Field][]): boolean {
    return keys.map((key) => this.removeByKey(key)).includes(true);
  }

  clear(): void {
    this.cacheStorage.clear();
  }
}
