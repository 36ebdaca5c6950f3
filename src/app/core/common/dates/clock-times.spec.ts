/*
 * Runs the same expectations with the device set to three time zones, so that a result leaning on
 * the phone's own clock fails in at least one of them. Expected moments are written in UTC, which
 * no zone setting shifts. The days chosen are an ordinary one and the two of 2024 on which
 * Brussels changes its clocks, since there a time of day can be missing or occur twice.
 */
import { addIntervalMinute, getDiff, getTime, localDateTime, minuteInterval, setMinutes } from './clock-times';

/**
 * Months count from 0, so these are 15 May, 31 March and 27 October 2024.
 */
const ordinary = [2024, 4, 15] as const;
const clocksForward = [2024, 2, 31] as const;
const clocksBack = [2024, 9, 27] as const;

/** Shifts are timed by Brussels clocks, wherever the phone is. */
describe.each(['Europe/Brussels', 'America/New_York', 'Asia/Tokyo'])('clock times on a phone in %s', (phone) => {
  beforeAll(() => {
    vi.stubEnv('TZ', phone);
    // Proves that the stubbed zone took effect; otherwise the three runs could silently test the
    // same one.
    expect(new Intl.DateTimeFormat().resolvedOptions().timeZone).toBe(phone);
  });
  afterAll(() => vi.unstubAllEnvs());

  // 150 is 02:30. On 31 March that time is skipped and lands at 01:30Z, when the clocks show
  // 03:30; on 27 October it occurs twice and the second is meant, also 01:30Z.
  it.each([
    ['morning', ordinary, 540, '2024-05-15T07:00Z'],
    ['midnight at the end of the day', ordinary, 1440, '2024-05-15T22:00Z'],
    ['two days later', ordinary, 2940, '2024-05-16T23:00Z'],
    ['before the clocks go forward', clocksForward, 119, '2024-03-31T00:59Z'],
    ['skipped', clocksForward, 150, '2024-03-31T01:30Z'],
    ['after the clocks went forward', clocksForward, 180, '2024-03-31T01:00Z'],
    ['before the clocks go back', clocksBack, 119, '2024-10-26T23:59Z'],
    ['repeated', clocksBack, 150, '2024-10-27T01:30Z'],
  ])('%s', (_, [year, month, day], minutes, moment) =>
    expect(localDateTime(new Date(year, month, day), minutes)).toEqual(new Date(moment)),
  );

  // From 60 to 300 is 01:00 to 05:00, four hours on the clock, with the change in between: three
  // hours pass in March and five in October.
  it.each([
    ['an ordinary day', ordinary, 240],
    ['the day the clocks go forward', clocksForward, 180],
    ['the day the clocks go back', clocksBack, 300],
  ])('counts the minutes that pass on %s', (_, [year, month, day], minutes) => {
    const date = new Date(year, month, day);
    expect(minuteInterval(date, 60, 300)).toBe(minutes);
    expect(addIntervalMinute(date, 60, minutes)).toBe(300);
    expect(getDiff(new Date(year, month, day, 1), new Date(year, month, day, 5))).toBe(minutes * 60_000);
  });

  it('counts a night in two parts like one in a single part, though a break lies in the skipped hour', () => {
    // The stops are 22:00, 01:53, 02:08 and 06:00. The skipped 02:08 counts as 01:08Z, 15 minutes
    // after 01:53, so the pieces add up to 420 minutes, the seven hours that really pass.
    const [night, parts] = [new Date(2024, 2, 30), [1320, 1553, 1568, 1800]];
    const [first, pause, second] = parts.slice(1).map((stop, index) => minuteInterval(night, parts[index], stop));
    expect([first, pause, second]).toEqual([233, 15, 172]);
  });

  it('rolls local clock times into the next day', () => {
    // The clock time of the date passed in is dropped: 1500 minutes count from midnight, not from
    // noon, and give 01:00 on the next day.
    const noon = new Date(...ordinary, 12);
    expect(setMinutes(noon, 1500)).toEqual(new Date(2024, 4, 16, 1));
    expect(getTime(noon, '540')).toBe(new Date(2024, 4, 15, 9).getTime());
  });
});

it('takes another zone when asked', () => {
  expect(localDateTime(new Date(...ordinary), 540, 'America/New_York')).toEqual(new Date('2024-05-15T13:00Z'));
});
