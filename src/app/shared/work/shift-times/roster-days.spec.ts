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

it('leaves the break of a day that nobody changed where it was agreed', () => {
  const early = {
    parts: [
      { start: 480, stop: 600 },
      { start: 630, stop: 1020 },
    ],
    hasBreak: true,
  };
  const agreed = { monday: early, tuesday: early };
  const [monday, tuesday] = daysOfRoster(agreed);
  const shorter = { ...tuesday, parts: [{ start: 480, stop: 960, break: 30 }] };
  expect(toFixedRoster([monday, shorter], agreed)).toMatchObject({
    monday: early,
    tuesday: { parts: [{ stop: 705 }, { start: 735, stop: 960 }] },
  });
});
