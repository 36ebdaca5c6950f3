/*
 * Checks the ISO week helpers around a turn of the year, where the week's year and the calendar
 * year differ, and the next Monday against a fixed clock.
 */
import {
  getISOWeekDays,
  getWeekAndYearISO8601,
  getWeekNrISO8601,
  mondayOfTheWeek,
  nextSaturday,
  nextSunday,
  nextWeekMonday,
} from './weeks';

describe('weeks', () => {
  // The last day of ISO week 1, and day 0 for getDay(): nextSunday adds (7 - 0) % 7 = 0 days,
  // nextSaturday adds 6.
  const sunday = new Date(2021, 0, 10);

  it.each([
    ['week of 1 January', getWeekNrISO8601(new Date(2021, 0, 1)), { year: 2020, week: 53, yearAndWeek: '202053' }],
    ['one-digit week', getWeekNrISO8601(sunday).yearAndWeek, '202101'],
    ['week as a number', getWeekAndYearISO8601(sunday), 202101],
    ['first week of 2021', getISOWeekDays(1, 2021), { monday: new Date(2021, 0, 4), sunday }],
    ['first week of 2020', getISOWeekDays(1, 2020).monday, new Date(2019, 11, 30)],
    ['last week of 2020', getISOWeekDays(53, 2020).monday, new Date(2020, 11, 28)],
    ['Monday of a Sunday', mondayOfTheWeek(sunday), new Date(2021, 0, 4)],
    ['Sunday of a Sunday', nextSunday(sunday), sunday],
    ['Sunday of a Monday', nextSunday(new Date(2021, 0, 4)), sunday],
    ['Saturday of a Sunday', nextSaturday(sunday), new Date(2021, 0, 16)],
  ])('%s', (_, result, expected) => expect(result).toEqual(expected));

  // The 4th is a Monday and the 10th a Sunday, the two ends of one ISO week. The late hour shows
  // that the time of day is dropped.
  it.each([4, 9, 10])('the week after that of %i March 2024 starts on the 11th', (day) => {
    vi.useFakeTimers({ now: new Date(2024, 2, day, 23) });
    try {
      expect(nextWeekMonday()).toEqual(new Date(2024, 2, 11));
    } finally {
      // Runs even if the expectation fails, or later tests would keep the fixed clock.
      vi.useRealTimers();
    }
  });
});
