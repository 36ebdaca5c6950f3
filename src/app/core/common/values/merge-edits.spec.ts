import { mergeEdits } from './merge-edits';

const before = { wage: 15, labels: [{ id: 1 }], street: 'Vismarkt', city: 'Leuven', place: undefined };

it.each([
  ['what a colleague has changed', { wage: 18, labels: [] }, { wage: 15 }, { wage: 18, labels: [] }],
  ['what a colleague has added', { text: 'Bar' }, {}, { text: 'Bar' }],
  ['one’s own change of the same', { wage: 18 }, { wage: 20 }, { wage: 20 }],
  ['the whole place of a colleague', { city: 'Gent' }, { place: 3 }, { city: 'Gent', place: undefined }],
  ['one’s own whole place', { city: 'Gent', place: 7 }, { street: 'Markt' }, { street: 'Markt', city: 'Leuven' }],
  ['what the form has looked up', {}, { place: 3 }, { place: 3 }],
])('saves %s', (_, theirs, own, expected) => {
  const [now, edited] = [theirs, own].map((change) => ({ ...before, ...change }));
  const saved = mergeEdits(before, now, edited, [['street', 'city', 'place']], ['place']);
  expect(saved).toEqual({ ...before, ...expected });
});
