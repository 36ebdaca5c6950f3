/*
 * Checks how minutes become clock text, how that text is read back, and how typed times fall into
 * pieces.
 */
import { minutesToHoursAndMinutes, minutesToTime, splitTimeText, timeToMinutes } from './time-texts';

describe('time texts', () => {
  it('show minutes of the day, less one day', () => {
    // 2940 less one day is 1500, still 25 hours.
    expect([510, 1440, 1500, 2940].map(minutesToTime)).toEqual(['08:30', '00:00', '01:00', '25:00']);
    expect(minutesToHoursAndMinutes(1500)).toEqual({ hours: '25', minutes: '00' });
    expect(minutesToHoursAndMinutes(605)).toEqual({ hours: '10', minutes: '05' });
  });

  it('are read back, or refused', () => {
    // An empty part counts as 0, so '8:' is 8 * 60 + 0 = 480.
    expect(['08:5', '8:'].map(timeToMinutes)).toEqual([485, 480]);
    for (const text of ['8', 'ab:10']) expect(() => timeToMinutes(text)).toThrow(`cant convert (${text}) to minutes`);
  });

  // Without a delimiter the digits go in pairs, and an odd last one is dropped: '830' gives '83'.
  it.each([
    ['8:30', ['8', '30']],
    ['8u30', ['8', '30']],
    ['8h30', ['8', '30']],
    ['0830', ['08', '30']],
    ['830', ['83']],
    ['8', ['8']],
  ])('split %s', (text, pieces) => {
    expect(splitTimeText(text)).toEqual(pieces);
  });
});
