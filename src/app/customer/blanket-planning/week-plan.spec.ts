import { daysToPlan, gapsBetween } from './week-plan';

const hours = { start: 480, stop: 1080 };
const openingHours = {
  monday: hours,
  tuesday: hours,
  wednesday: hours,
  thursday: hours,
  friday: hours,
  saturday: hours,
  sunday: null,
};

it.each([
  [
    [
      { start: 0, stop: 480 },
      { start: 1020, stop: 1440 },
    ],
    [{ start: 480, stop: 1020 }],
  ],
  [
    [
      { start: 600, stop: 720 },
      { start: 660, stop: 780 },
    ],
    [
      { start: 0, stop: 600 },
      { start: 780, stop: 1440 },
    ],
  ],
  [[{ start: 0, stop: 1440 }], []],
])('%j leaves %j free', (parts, free) => expect(gapsBetween(parts)).toEqual(free));

it('a day is off outside the contract, when the place is closed and when the candidate is away', () => {
  const days = daysToPlan(new Date(2026, 2, 16), {
    // Ends on the Saturday, at midnight in Brussels.
    contract: { from: '2026-03-17T23:00:00.000Z', to: '2026-03-20T23:00:00.000Z' },
    openingHours,
    availabilities: [
      { at: '2026-03-19', unavailable: 'Unavailable', unavailableParts: [] },
      { at: '2026-03-20', unavailable: 'Partial', unavailableParts: [{ start: 0, stop: 600 }] },
    ] as never,
  });
  expect(days.map(({ obstacle, free }) => obstacle ?? free ?? 'free')).toEqual([
    'outsideContract',
    'outsideContract',
    'free',
    'unavailable',
    [{ start: 600, stop: 1440 }],
    'free',
    'outsideContract',
  ]);
});

it('a company that has never told its opening hours can plan any day', () => {
  const contract = { from: '2026-03-01', to: '2026-04-30' };
  const days = daysToPlan(new Date(2026, 2, 16), { contract, availabilities: [] });
  expect(days.filter(({ obstacle }) => obstacle)).toEqual([]);
});
