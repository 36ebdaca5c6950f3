import { defer, firstValueFrom, of } from 'rxjs';
import { getCachedAll, getCachedByIds, getCachedByKey } from './cached-reads';
import { EntityCache } from './entity-cache';
import { EntityCacheService } from './entity-cache-service';
import { TimedCacheStorage } from './timed-cache-storage';

interface Person {
  id: number;
  name?: string;
}

describe('cached reads', () => {
  let cache: EntityCache<Person, 'id'>;
  const fetchByIds = vi.fn((ids: number[]) => of(ids.filter((id) => id !== 9).map((id) => ({ id, name: 'fresh' }))));
  const readIds = (...ids: number[]) => firstValueFrom(getCachedByIds(cache, fetchByIds, ids));

  beforeEach(() => {
    vi.useFakeTimers({ toFake: ['Date'] });
    fetchByIds.mockClear();
    cache = new EntityCache('id', new TimedCacheStorage(60));
  });
  afterEach(() => vi.useRealTimers());

  it('keeps a record up to its last second', async () => {
    const fetch = vi.fn(() => of({ id: 3 }));
    const read = () => firstValueFrom(getCachedByKey(cache, defer(fetch), 3));
    await read();
    vi.advanceTimersByTime(60_000);
    await read();
    expect(fetch).toHaveBeenCalledTimes(1);
    vi.advanceTimersByTime(1000);
    expect(cache.getAllEntities()).toHaveLength(1);
    await read();
    expect(fetch).toHaveBeenCalledTimes(2);
  });

  it('fetches only the missing ids and answers in the order asked', async () => {
    cache.setByEntity({ id: 3 });
    expect(await readIds(3, 7, 3)).toEqual([{ id: 3 }, { id: 7, name: 'fresh' }, { id: 3 }]);
    expect(fetchByIds.mock.calls).toEqual([[[7]]]);
    await readIds(7, 3);
    expect(fetchByIds).toHaveBeenCalledTimes(1);
  });

  it('leaves out and reports what the server does not know', async () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
    cache.setByEntity({ id: 3 });
    expect(await readIds(3, 9)).toEqual([{ id: 3 }]);
    expect(warn).toHaveBeenCalledWith('Not all entities could be matched', [3, 9], [{ id: 3 }]);
    warn.mockRestore();
  });

  it('fetches all again once a record is gone', async () => {
    const fetchAll = vi.fn(() => of([{ id: 1 }, { id: 2 }]));
    const readAll = () => firstValueFrom(getCachedAll(cache, fetchAll));
    await readAll();
    expect(await readAll()).toHaveLength(2);
    expect(fetchAll).toHaveBeenCalledTimes(1);
    cache.removeByKey(1);
    await readAll();
    expect(fetchAll).toHaveBeenCalledTimes(2);
  });

  it('forgets the named records, or all', () => {
    class People extends EntityCacheService<Person, 'id'> {
      protected readonly cache = cache;
    }
    const people = new People();
    [4, 6, 8].forEach((id) => cache.setByEntity({ id }));
    people.invalidateCache([4, 8]);
    expect(cache.getAllEntities()).toEqual([{ id: 6 }]);
    people.invalidateCache();
    expect(cache.getAllEntities()).toEqual([]);
  });
});
