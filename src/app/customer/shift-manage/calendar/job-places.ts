import { formatAddressOneLine } from '#core/common/places/address-lines';
import { quietly } from '#core/errors/quietly';
import type { ManagedJob } from '#domain/jobs/managed-job';
import type { ShiftCalendarEntry } from '#domain/jobs/shift-calendar';

type Place = Pick<ManagedJob, 'street' | 'nr' | 'city'>;

/** Where jobs are that have the same name and hours as others of the day, by job. Nothing where the place is the same. */
export async function placesOfAlike(
  entries: readonly ShiftCalendarEntry[],
  read: (job: number) => Promise<Place>,
  isFrench: boolean,
): Promise<ReadonlyMap<number, string>> {
  const looks = new Map<string, Set<number>>();
  for (const { functionname, parts, job } of entries) {
    const look = JSON.stringify([functionname, parts]);
    looks.set(look, (looks.get(look) ?? new Set<number>()).add(job));
  }
  const groups = [...looks.values()].filter(({ size }) => size > 1);
  const named = await Promise.all(groups.map((jobs) => nameApart([...jobs], read, isFrench)));
  return new Map(named.flat());
}

async function nameApart(
  jobs: readonly number[],
  read: (job: number) => Promise<Place>,
  isFrench: boolean,
): Promise<[number, string][]> {
  const places = await Promise.all(jobs.map((job) => quietly(read(job))));
  const cities = places.map((place) => place?.city ?? '');
  const addresses = places.map((place) => {
    const { street, nr: number, city } = place ?? {};
    return formatAddressOneLine({ street, number, city }, isFrench);
  });
  const names = new Set(cities).size === jobs.length ? cities : addresses;
  if (new Set(names).size === 1) return [];
  return jobs.flatMap((job, index): [number, string][] => (names[index] ? [[job, names[index]]] : []));
}
