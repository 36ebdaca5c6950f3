import { groupByDate, type PendingReview } from './pending-review';

it('begins with the oldest day, though days come without zeros', () => {
  const reviews = ['2026-10-2', '2026-9-30', '2026-10-2'].map((at, id) => ({ id, at }) as PendingReview);
  expect(groupByDate(reviews).map(({ date, reviews: all }) => [date, all.length])).toEqual([
    ['2026-9-30', 1],
    ['2026-10-2', 2],
  ]);
});
