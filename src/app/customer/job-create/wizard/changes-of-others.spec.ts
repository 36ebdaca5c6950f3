import { Job } from '#domain/jobs/job';
import { changesOfOthers } from './changes-of-others';

const before = { description: 'Bar', rgphnormal: 15, street: 'Vismarkt', city: 'Leuven', locationId: undefined };
const job = (fields: object) => new Job({ id: 1, sameloc: 'N', ...before, ...fields }, false);

it.each([
  ['another wage', { rgphnormal: 18 }, { description: 'Café' }, { rgphnormal: 18 }],
  ['nothing that the customer changes, too', { rgphnormal: 18 }, { rgphnormal: 20 }, {}],
  [
    'a place as a whole',
    { city: 'Gent', locationId: 7 },
    { locationId: 3 },
    { street: 'Vismarkt', city: 'Gent', locationId: 7 },
  ],
  ['no half of a place', { city: 'Gent' }, { street: 'Markt', locationId: 4 }, {}],
])('of a colleague stays %s', (_, theirs, own, expected) => {
  const found = changesOfOthers(job({}), job(theirs), job(own));
  expect(found).toMatchObject(expected);
  expect(Object.keys(found).length > 0).toBe(Object.keys(expected).length > 0);
});
