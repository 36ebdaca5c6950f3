import { HireStatus } from '#core/common/work/hire-status';
import { canNotClockOut, getWorkedTime, partsUntil, shareEarned, shiftStarted } from './time-at-work';

const morning = { at: '2026-01-31', parts: [{ start: 480, stop: 720 }], status: HireStatus.ClockedIn };
const night = { ...morning, parts: [{ start: 1320, stop: 1800 }] };
const at = (day: string, time: string) => new Date(`${day}T${time}+01:00`);

it.each([
  { name: 'before the start', shift: morning, now: at('2026-01-31', '07:59'), opens: true, ends: false, worked: -60 },
  { name: 'at work', shift: morning, now: at('2026-01-31', '12:00'), opens: true, ends: true, worked: 14_400 },
  { name: 'four hours later', shift: morning, now: at('2026-01-31', '16:00'), opens: false, ends: false },
  {
    name: 'early on the next day',
    shift: night,
    now: at('2026-02-01', '05:00'),
    opens: true,
    ends: true,
    worked: 25_200,
  },
  {
    name: 'in the night that skips an hour',
    shift: { ...night, at: '2026-03-28' },
    now: new Date('2026-03-29T05:00+02:00'),
    opens: true,
    ends: true,
    worked: 21_600,
  },
  { name: 'four hours after a night', shift: night, now: at('2026-02-01', '10:00'), opens: false, ends: false },
  { name: 'two days after a night', shift: night, now: at('2026-02-02', '05:00'), opens: false, ends: false },
  {
    name: 'on a phone elsewhere',
    shift: morning,
    now: new Date('2026-01-31T07:00Z'),
    opens: true,
    ends: true,
    worked: 0,
  },
])('clocking out $name', ({ shift, now, opens, ends, worked }) => {
  expect([!canNotClockOut(shift, now), shiftStarted(shift, now)]).toEqual([opens, ends]);
  if (worked !== undefined) expect(getWorkedTime(shift, now)).toBe(worked);
});

it('takes nobody who has clocked out', () =>
  expect(canNotClockOut({ ...morning, status: HireStatus.ClockedOut }, at('2026-01-31', '09:00'))).toBe(true));

it.each([HireStatus.RequestChange, HireStatus.RequestCancel])(
  'takes people whom the company has asked (%s)',
  (status) => expect(canNotClockOut({ ...morning, status }, at('2026-01-31', '09:00'))).toBe(false),
);

it('reckons earnings from the planned hours, and never beyond them', () =>
  expect([-60, 7200, 14_400, 20_000].map((seconds) => shareEarned(morning, seconds))).toEqual([0, 0.5, 1, 1]));

const [early, late] = [
  { start: 480, stop: 720 },
  { start: 780, stop: 1020 },
];
it.each([
  { name: 'early', parts: [{ start: 480, stop: 1020 }], now: 970, expected: [{ start: 480, stop: 970 }] },
  { name: 'late', parts: [{ start: 480, stop: 1020 }], now: 1085, expected: [{ start: 480, stop: 1085 }] },
  { name: 'during the break', parts: [early, late], now: 750, expected: [{ start: 480, stop: 750 }] },
  { name: 'after the break', parts: [late, early], now: 900, expected: [early, { start: 780, stop: 900 }] },
  { name: 'before the start', parts: [early], now: 470, expected: [early] },
])('proposes the hours of a candidate who leaves $name', ({ parts, now, expected }) =>
  expect(partsUntil(parts, now)).toEqual(expected),
);
