import { expect, it } from 'vitest';
import { lackOfRest } from './world/work/rest';

const day = [{ start: 480, stop: 1020 }];
const evening = [{ start: 1020, stop: 1380 }];
/** Until two in the morning. */
const night = [{ start: 1200, stop: 1560 }];

it.each([
  ['five days', [day, day, day, day, day], undefined],
  ['an evening before a morning', [evening, day], /11 hours/],
  ['a day off after the night', [night, undefined, day], undefined],
  ['nights', [night, night], undefined],
  ['a Sunday evening before the next Monday', [day, , , , , , evening], /11 hours/],
  ['no day off', Array(7).fill(day), /one day off/],
])('%s', (_, week, words) => {
  const lack = lackOfRest(week as Parameters<typeof lackOfRest>[0])?.en;
  if (words) expect(lack).toMatch(words);
  else expect(lack).toBeUndefined();
});
