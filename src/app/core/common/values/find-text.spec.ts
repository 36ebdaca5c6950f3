import { lookFor } from './find-text';

it.each([
  ['jos', 'José Peeters', true],
  ['renee', 'Renée Dubois', true],
  ['dub ren ', 'Renée Dubois', true],
  ['renée', 'Renée Dubois', true],
  ['renée', 'Renee Dubois', false],
  ['ren x', 'Renée Dubois', false],
  ['', 'Renée Dubois', true],
  ['', undefined, true],
])('looks for "%s" in %s: %s', (search, name, isFound) => {
  expect(lookFor(search)(name)).toBe(isFound);
});
