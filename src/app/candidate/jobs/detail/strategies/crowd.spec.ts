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
    [4, 1, false, 4],
    [4.5, 2, true, 5],
    [30, 2, true, 30],
    [3, 1, false, 3],
    [1, 1, false, 0],
  ])('with %d interested for %d places', (interested, places, isShown, most) => {
    const shifts = [shift(places, 0, interested)];
    vi.spyOn(Math, 'random').mockReturnValue(0.999);
    expect(crowdOf({ shifts }).totalInterested).toEqual({ isShown, peopleLooking: most });
    vi.restoreAllMocks();
  });
});
