import { daysOfRoster, type RosterEntry, toFixedRoster } from './roster-days';

it('gives the backend breaks as gaps, and reads them back', () => {
  const days: RosterEntry[] = [
    { dayOfWeek: 'monday', parts: [{ start: 480, stop: 1020, break: 30 }] },
    {
      dayOfWeek: 'friday',
      parts: [
        { start: 480, stop: 720, break: 0 },
        { start: 1320, stop: 1560, break: 0 },
      ],
    },
  ];
  const roster = toFixedRoster(days);
  if (roster.type !== 'fixed') throw new Error('It is a fixed one.');
  expect(roster).toMatchObject({
    monday: {
      parts: [
        { start: 480, stop: 735 },
        { start: 765, stop: 1020 },
      ],
      hasBreak: true,
    },
    tuesday: null,
    friday: { hasBreak: false },
  });
  expect(daysOfRoster(roster)).toEqual(days);
});
