import { AvailabilityState } from '#core/common/work/candidate-kinds';
import { buildPeriods, toAvailabilities, usualHours } from './occupancies';

const march = (day: number, hour = 0) => new Date(2026, 2, day, hour);

it('joins days that follow each other, over a change of the clock and in any order', () => {
  const days = [march(30), march(4, 9), march(3, 18), march(29), march(6), march(28)];
  expect(buildPeriods(days)).toEqual([
    { startat: march(3), endat: march(4) },
    { startat: march(6), endat: march(6) },
    { startat: march(28), endat: march(30) },
  ]);
});

it('forgets the hours of somebody who can’t come, and keeps what the backend knows the day by', () => {
  const stored = { id: 7, at: '2026-03-03', from: 480, to: 720, type: AvailabilityState.available, candidate: 1 };
  expect(toAvailabilities([march(3)], AvailabilityState.unavailable, [usualHours], [stored])).toEqual([
    { at: march(3), type: 'N', id: 7, candidate: 1, timeslots: [{ from: 0, to: 1425 }] },
  ]);
  expect(toAvailabilities([march(3), march(5)], AvailabilityState.available, [usualHours, []], [])).toEqual([
    {
      at: march(3),
      type: 'A',
      timeslots: [
        { from: 480, to: 720 },
        { from: 780, to: 1020 },
      ],
    },
    { at: march(5), type: 'A', timeslots: [] },
  ]);
});
