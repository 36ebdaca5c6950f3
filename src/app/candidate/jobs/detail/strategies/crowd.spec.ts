import { crowdOf } from './crowd';

const shift = (required: number, accepted: number, interested = 0) =>
  ({ required, accepted, interested }) as Parameters<typeof crowdOf>[0]['shifts'][number];

describe('the crowd around a job', () => {
  it.each([
    ['few places left', undefined, [shift(10, 6)], 4],
    ['half of the places left', undefined, [shift(10, 5)], undefined],
    ['a single place left', undefined, [shift(10, 9)], undefined],
    ['an answer already given', 'I' as const, [shift(10, 6)], undefined],
  ])('with %s', (_, status, shifts, openPositions) => {
    expect(crowdOf({ status, shifts }).openPositions).toBe(openPositions);
  });

  it.each([
    [[4], false, 4],
    [[7, 3], true, 7],
    [[], false, 0],
  ])('with %j interested on its days', (interested, isShown, peopleLooking) => {
    const shifts = interested.map((people) => shift(1, 0, people));
    expect(crowdOf({ shifts }).totalInterested).toEqual({ isShown, peopleLooking });
  });
});
