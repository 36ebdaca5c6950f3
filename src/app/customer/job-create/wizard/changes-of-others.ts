import type { Job } from '#domain/jobs/job';

type Fields = readonly (keyof Job)[];

/** One choice each, in several fields. */
const work: Fields = ['function', 'subfunction'];
const place: Fields = ['sameloc', 'carpooltime', 'street', 'nr', 'bus', 'zip', 'city', 'country'];
/** They follow from the place. The form looks some of them up by itself. */
const ofPlace: Fields = ['additionalInformation', 'longitude', 'latitude', 'locationId', 'locationHash'];
const grouped: Fields = ['customer', ...work, ...place, ...ofPlace];

/** What colleagues have changed since a job was read, as far as the customer hasn't changed the same. */
export function changesOfOthers(
  before: Readonly<Job>,
  now: Readonly<Job>,
  edited: Readonly<Job>,
): Readonly<Partial<Job>> {
  const isSame = (one: Readonly<Job>, fields: Fields) =>
    fields.every((name) => JSON.stringify(one[name]) === JSON.stringify(before[name]));
  const single = (Object.keys(now) as (keyof Job)[]).filter((name) => !grouped.includes(name)).map((name) => [name]);
  const changed = [work, [...place], ...single]
    .filter((fields) => isSame(edited, fields) && !isSame(now, fields))
    .flat();
  const taken = changed.includes('street') ? [...changed, ...ofPlace] : changed;
  return Object.fromEntries(taken.map((name) => [name, now[name]]));
}
