import type { JobShift } from '#core/models/job-shift';
import { needsFood } from '../overview/provide-food';
import { firstOfEachDay, hasSameHours, isEachDaySame, splitShift, unsplitShift, withHoursOfFirst } from './shift-list';

const shift = (day: number, start: number, stop: number, nr = 1): JobShift => ({
  at: new Date(2026, 2, day),
  parts: [{ start: start * 60, stop: stop * 60 }],
  nr,
});

it('gives each person hours of their own, and takes them back for that day alone', () => {
  const job = [shift(14, 9, 17, 3), shift(15, 18, 23)];
  const split = splitShift(job, job[0]);
  expect(split.map(({ nr }) => nr)).toEqual([1, 1, 1, 1]);
  expect(firstOfEachDay(split)).toEqual([split[0], split[3]]);
  const merged = unsplitShift(split, split[1]);
  expect(merged).toMatchObject([{ nr: 3, parts: job[0].parts }, job[1]]);
  // The evening of the second day would be lost.
  expect(isEachDaySame(merged)).toBe(false);
  expect(isEachDaySame(withHoursOfFirst(split))).toBe(true);
  expect(withHoursOfFirst(split)).toMatchObject([{ nr: 3 }, { nr: 3, parts: job[0].parts }]);
});

it('sees no change in a break that only moved to the middle', () => {
  const parts = (...times: number[][]) => times.map(([start, stop]) => ({ start, stop }));
  const before = { ...shift(14, 9, 17), hasbreak: true, parts: parts([540, 720], [750, 1020]) };
  expect(hasSameHours(before, { ...before, parts: parts([540, 765], [795, 1020]) })).toBe(true);
  expect(hasSameHours(before, { ...before, parts: parts([540, 760], [800, 1020]) })).toBe(false);
  expect(hasSameHours(before, { ...before, at: new Date(2026, 2, 15) })).toBe(false);
});

it.each([
  { hours: [[8, 15], [17, 19]], isOwed: true }, // prettier-ignore
  { hours: [[8, 12], [13, 18]], isOwed: false }, // prettier-ignore
  { hours: [[8, 19]], isOwed: true },
  { hours: [[8, 12], [12.5, 18.5]], isOwed: false }, // prettier-ignore
])('owes a meal for $hours: $isOwed', ({ hours, isOwed }) => {
  const parts = hours.map(([start, stop]) => ({ start: start * 60, stop: stop * 60 }));
  expect(needsFood({ at: '2026-03-14', parts })).toBe(isOwed);
});
