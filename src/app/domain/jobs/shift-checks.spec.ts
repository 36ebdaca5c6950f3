import type { Shift } from '#core/models/shift';
import {
  allShiftDaysIdentical,
  consecutiveShiftsOverlap,
  hasOverlappingShifts,
  hasPossibleHours,
  isPeriodShorterThan,
  shiftsAreEmpty,
  shiftsEndAfterNextDay,
  shiftsHaveIncompleteParts,
  shiftsHaveOverlappingParts,
  shiftsHavePartLongerThan,
  shiftsHavePartShorterThan,
  shiftsHaveTooShortBreak,
} from './shift-checks';

type Times = readonly [start: number, stop: number, pause?: number | null];

const day = (at: string, ...times: Times[]): Shift => ({
  at,
  parts: times.map(([start, stop, pause = 0]) => ({ start, stop, break: pause })),
});
const today = (...times: Times[]) => [day('2026-03-09', ...times)];

describe('shift checks', () => {
  it.each([
    [
      [
        [480, 720],
        [720, 1020],
      ],
      true,
    ],
    [
      [
        [480, 840],
        [780, 1020],
      ],
      false,
    ],
    [
      [
        [1080, 1200],
        [480, 720],
      ],
      true,
    ],
    // One wrong hour makes a shift of 33: a part that begins before the one before it ends is on the next day.
    [
      [
        [480, 720],
        [2100, 2460],
      ],
      false,
    ],
    [
      [
        [1200, 1440],
        [1500, 2640],
      ],
      true,
    ],
    [[[480, 480]], false],
  ] as [Times[], boolean][])('says whether somebody can work %j', (times, isPossible) => {
    expect(hasPossibleHours(day('2026-03-09', ...times))).toBe(isPossible);
  });

  it.each([
    [[480, 720], [720, 1020], true],
    [[480, 720], [721, 1020], false],
    [[721, 1020], [480, 720], false],
    [[480, 1020], [600, 660], true],
  ] as [Times, Times, boolean][])('says whether parts %j and %j overlap', (first, second, overlap) => {
    expect(shiftsHaveOverlappingParts(today(first, second))).toBe(overlap);
  });

  it.each([
    [
      30,
      [
        [750, 1020],
        [480, 720],
      ],
      false,
    ],
    [
      30,
      [
        [480, 720],
        [740, 1020],
      ],
      true,
    ],
    [30, [[480, 1020, 20]], true],
    [30, [[480, 1020, 0]], false],
    [30, [[480, 1020, null]], false],
    [
      0,
      [
        [480, 720],
        [721, 1020, 1],
      ],
      false,
    ],
  ] as [number, Times[], boolean][])(
    'with a minimum break of %i finds too short breaks in %j: %s',
    (minimum, times, found) => {
      expect(shiftsHaveTooShortBreak(today(...times), minimum)).toBe(found);
    },
  );

  it('measures parts without their breaks, both limits allowed', () => {
    const days = today([480, 1020, 60]);
    expect([479, 480, 481].map((limit) => shiftsHavePartShorterThan(days, limit))).toEqual([false, false, true]);
    expect([479, 480, 481].map((limit) => shiftsHavePartLongerThan(days, limit))).toEqual([true, false, false]);
  });

  it('lets work last until noon of the next day', () => {
    expect([2160, 2161].map((stop) => shiftsEndAfterNextDay(today([1320, stop])))).toEqual([false, true]);
  });

  it('wants days, parts and whole parts', () => {
    expect([shiftsAreEmpty([]), shiftsAreEmpty(today()), shiftsAreEmpty(today([480, 720]))]).toEqual([
      true,
      true,
      false,
    ]);
    expect(shiftsHaveIncompleteParts(today([0, 720]))).toBe(false);
    expect(shiftsHaveIncompleteParts(today([0, 720, null]))).toBe(true);
  });

  const night = (first: string, next: string, start: number) => [
    day(next, [start, 300]),
    day(first, [1320, 1500], [600, 700]),
  ];
  it.each([
    ['2026-03-09', '2026-03-10'],
    ['2026-03-28', '2026-03-29'],
    ['2026-10-24', '2026-10-25'],
    ['2025-12-31', '2026-01-01'],
    ['2028-02-29', '2028-03-01'],
  ])('compares the night after %s with the work of %s by the clock on the wall', (first, next) => {
    expect([59, 60].map((start) => consecutiveShiftsOverlap(night(first, next, start)))).toEqual([true, false]);
  });

  it('counts a period in calendar days, also when the clocks change', () => {
    expect(isPeriodShorterThan(new Date(2026, 2, 27, 18), '2026-04-03', 7)).toBe(false);
    expect(isPeriodShorterThan('2026-03-09', '2026-03-16', 8)).toBe(true);
    expect(isPeriodShorterThan('2026-03-16', '2026-03-09', 0)).toBe(true);
  });

  it('recognises days alike, in whichever order their parts stand', () => {
    const first = day('2026-03-09', [480, 720, null], [780, 1020]);
    expect(allShiftDaysIdentical([first, day('2026-03-10', [780, 1020], [480, 720])])).toBe(true);
    expect(allShiftDaysIdentical([first, day('2026-03-10', [480, 720])])).toBe(false);
    expect(allShiftDaysIdentical([])).toBe(true);
  });

  it('finds shifts that overlap or touch on one day', () => {
    const morning = day('2026-03-09', [480, 720]);
    const shifts = (at: string, start: number) => [morning, day(at, [start, 960])];
    expect(hasOverlappingShifts(shifts('2026-03-09', 720))).toBe(true);
    expect(hasOverlappingShifts(shifts('2026-03-09', 780))).toBe(false);
    expect(hasOverlappingShifts(shifts('2026-03-10', 720))).toBe(false);
  });
});
