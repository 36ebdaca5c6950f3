import { averageStars } from '#shared/people/reviews/star-rows';
import { canSendOffer } from './feedback/can-send-offer';
import { calcAllowedHours, earliestStart, firstDay, firstTimes, withFittingEnd } from './schedule/interview-times';

const at = (time: string) => new Date(`2026-03-09T${time}`);
const today = at('00:00');

describe('interview times', () => {
  it.each([
    ['14:00', 1020],
    ['14:07', 1035],
    ['14:50', 1080],
    ['21:00', 1440],
  ])('at %s the earliest start is %i', (now, start) => {
    expect(earliestStart(today, at(now))).toBe(start);
    expect(firstTimes(today, at(now))).toEqual({ start, end: start + 15 });
  });

  it.each([
    ['20:45', 9],
    ['20:46', 10],
  ])('at %s the first day is the %ith', (now, day) => expect(firstDay(at(now))).toEqual(new Date(2026, 2, day)));

  it('another day begins at eight', () => {
    expect(firstTimes(new Date(2026, 2, 10), at('14:07'))).toEqual({ start: 480, end: 495 });
  });

  it.each([
    [1140, 1095],
    [1035, 1050],
    [1065, 1065],
  ])('an end at %i becomes %i when it starts at 17:15', (end, fitting) => {
    expect(withFittingEnd({ start: 1035, end })).toEqual({ start: 1035, end: fitting });
  });

  it('offers the hours that are left', () => {
    expect(calcAllowedHours(1035, 1425)).toEqual([17, 18, 19, 20, 21, 22, 23]);
    expect(calcAllowedHours(1425, 1530)).toEqual([23, 0, 1]);
    expect(calcAllowedHours(1440, 1425)).toEqual([]);
  });
});

it.each([
  [[4, 5, 0, 0], 5],
  [[3, 4, 4, 0], 4],
  [[2, 3, 0, 0], 3],
  [[0, 0, 0, 0], 0],
])('ratings of %j make %i stars', (ratings, stars) => {
  expect(averageStars(ratings)).toBe(stars);
});

it.each([
  ['2026-03-08', 1200, false],
  ['2026-03-09', 825, false],
  ['2026-03-09', 840, true],
  ['2026-03-10', 0, true],
])('at 14:10 a shift of %s at minute %i can be offered: %s', (day, start, canOffer) => {
  const parts = [
    { start: 1300, stop: 1400 },
    { start, stop: start + 60 },
  ];
  expect(canSendOffer({ at: day, parts }, at('14:10'))).toBe(canOffer);
});
