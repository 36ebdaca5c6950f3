/*
 * Checks how days are read, written, compared and counted. Most cases sit in one table whose
 * results are computed while it is built, so its rows must not depend on a stubbed zone or a faked
 * clock. The tests that need either set it up themselves and undo it at their end, before later
 * tests run.
 */
import {
  dateTimeToDateFormatString,
  dateTimeToDateString,
  dateSortCallback,
  diffInDays,
  diffInWeeks,
  getAge,
  getDaySlashMonthFrom,
  isPastDay,
  isToday,
  parseApiDate,
} from './dates';

describe('dates', () => {
  // Half an hour before midnight, so that counting elapsed hours instead of calendar days, or
  // slipping into another zone, would show.
  const march = new Date(2024, 2, 5, 23, 30);

  // Weeks are rounded from days: 4 / 7 is 0.57 and gives 1, while 3 / 7 is 0.43 and gives 0.
  // Somebody born on 29 February turns a year older on 1 March in a year without that day.
  it.each([
    ['ISO day', dateTimeToDateString(march), '2024-03-05'],
    ['day without leading zeros', dateTimeToDateString('2024-3-5'), '2024-03-05'],
    ['slashes', dateTimeToDateFormatString(march, 'dd/mm/yyyy'), '05/03/2024'],
    ['birthday in a number', dateTimeToDateFormatString(march, 'ddmmyy'), '050324'],
    ['unknown format', dateTimeToDateFormatString(march, 'yyyy'), '2024-03-05'],
    ['short day', getDaySlashMonthFrom(march), '5/3'],
    ['days over midnight', diffInDays(new Date(2023, 11, 31, 23, 30), new Date(2024, 0, 1, 0, 10)), 1],
    ['days over a clock change', diffInDays(new Date(2024, 2, 31), new Date(2024, 3, 1)), 1],
    ['four days are a week', diffInWeeks(new Date(2024, 2, 9), march), 1],
    ['three days are none', diffInWeeks(march, new Date(2024, 2, 8)), 0],
    ['age on 28 February, born on the 29th', getAge(new Date(2004, 1, 29), new Date(2023, 1, 28)), 18],
    ['age on 1 March, born on 29 February', getAge(new Date(2004, 1, 29), new Date(2023, 2, 1)), 19],
    ['age without birth date', getAge(undefined), 0],
  ])('%s', (_, result, expected) => expect(result).toBe(expected));

  it('reads a text that holds only a day as that day, also west of Greenwich', () => {
    vi.stubEnv('TZ', 'America/New_York');
    // 300 minutes behind UTC confirms that the stub works. Here midnight UTC still falls on the
    // evening before, so a plain parse of the day would give 4 March.
    expect(new Date(2024, 2, 5).getTimezoneOffset()).toBe(300);
    expect(parseApiDate('2024-03-05')).toEqual(new Date(2024, 2, 5));
    expect(parseApiDate('2024-03-05T10:00:00Z')).toEqual(new Date(2024, 2, 5, 5));
    vi.unstubAllEnvs();
  });

  it('tells today from the days before', () => {
    // Only Date is faked, so real timers keep running. The day is nearly over, yet it must not
    // count as past.
    vi.useFakeTimers({ now: march, toFake: ['Date'] });
    expect([isToday('2024-3-5'), isPastDay('2024-3-5'), isToday('2024-3-4'), isPastDay('2024-3-4')]).toEqual([
      true,
      false,
      false,
      true,
    ]);
    vi.useRealTimers();
  });

  it('sorts both ways', () => {
    const [first, second] = [new Date(1), new Date(2)];
    expect([second, first].sort(dateSortCallback())).toEqual([first, second]);
    expect([first, second].sort(dateSortCallback(false))).toEqual([second, first]);
  });
});
