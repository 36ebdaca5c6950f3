import { endAfter } from './new-end';

it.each([
  ['22:00', 1320, 1410, 1410],
  ['22:00, over midnight', 1320, 120, 1560],
  ['22:00, just before half a day', 1320, 599, 2039],
  ['22:00, at half a day', 1320, 600, undefined],
  ['22:00, earlier', 1320, 1260, undefined],
  ['22:00, the same', 1320, 1320, undefined],
  ['02:00 of the next day', 1560, 180, 1620],
  ['02:00 of the next day, earlier', 1560, 60, undefined],
])('prolongs work that ends at %s', (_, planned, clockTime, expected) => {
  expect(endAfter(planned, clockTime)).toBe(expected);
});
