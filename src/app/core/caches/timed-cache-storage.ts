interface Entry<T> {
  readonly entity: T;
  /** The last moment at which the record may be used. */
  readonly ttl: number;
}

/** Records by key, each for a limited time. */
export class TimedCacheStorage<T, Key = number> {
  private readonly entries = new Map<Key, Entry<T>>();

  constructor(private readonly timeToLiveInSeconds: number) {}

  getByKey(key: Key): T | undefined {
    const entry = this.entries.get(key);
    if (!entry) return undefined;
    if (Date.now() <= entry.ttl) return entry.entity;
    this.entries.delete(key);
    return undefined;
  }

  setByKey(key: Key, entity: T): void {
    this.entries.set(key, { entity, ttl: Date.now() + this.timeToLiveInSeconds * 1000 });
  }

  removeByKey(key: Key): boolean {
    return this.entries.delete(key);
  }

  clear(): void {
    this.entries.clear();
  }

  /** Those that have expired too, until somebody reads them by key. */
  getAllEntities(): T[] {
    return [...this.entries.values()].map(({ entity }) => entity);
  }
}
