import { isNewPrice } from './new-price';

it.each([
  ['another one', 12.5, 12, true],
  ['one that nobody knew before', 12, undefined, true],
  ['less than a cent', 12.0004, 12, false],
  ['none any more', null, 12, false],
  ['nothing', 0, 12, false],
])('tells a new price from the one that people have read: %s', (_, now, read, isNew) => {
  expect(isNewPrice(now, read)).toBe(isNew);
});
