import { hoursPerWeekOf, type RosterDay, type WeeklyRoster } from './blanket-job';
import { describeRoster } from './roster-overview';
import { mapRosterDaysToRows, summarizeWeeklyRoster } from './weekly-roster';

const translate = (key: string) => `${key[0].toUpperCase()}${key.slice(1, 3)}`;
const day = (hasBreak: boolean, ...parts: [number, number][]): RosterDay => ({
  hasBreak,
  parts: parts.map(([start, stop]) => ({ start, stop })),
});
const split = day(true, [480, 720], [750, 1020]);

describe('the summary of a week', () => {
  it('makes one line of a run of equal days', () => {
    const { monday, tuesday, wednesday } = { monday: split, tuesday: { ...split }, wednesday: split };
    expect(summarizeWeeklyRoster({ monday, tuesday, wednesday, sunday: null }, translate)).toEqual([
      { title: 'Mon\u00a0–\u00a0Wed', partStart: { from: '08:00', to: '17:00' }, break: '00:30' },
    ]);
    expect(summarizeWeeklyRoster({ saturday: day(false, [1320, 1500]) }, translate)).toEqual([
      { title: 'Sat', partStart: { from: '22:00', to: '01:00' } },
    ]);
  });

  it.each<[string, WeeklyRoster]>([
    ['a day is missing in between', { monday: split, wednesday: split }],
    ['the days differ', { monday: split, tuesday: day(false, [480, 720], [750, 1020]) }],
    ['nobody works', {}],
  ])('shows all days when %s', (_, roster) => {
    const rows = summarizeWeeklyRoster(roster, translate);
    expect(rows.map(({ title }) => title)).toEqual(['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun']);
    expect(rows.filter(({ partStart }) => partStart)).toHaveLength(Object.keys(roster).length);
  });

  it('names the breaks inside a part', () => {
    const parts = [
      { start: 480, stop: 720, break: 15 },
      { start: 780, stop: 1020, break: 0 },
    ];
    expect(mapRosterDaysToRows([{ dayOfWeek: 'friday', parts }], translate)).toEqual([
      {
        title: 'Fri',
        parts: [
          { from: '08:00', to: '12:00', break: '00:15' },
          { from: '13:00', to: '17:00' },
        ],
      },
    ]);
  });
});

it('a week in words tells the breaks, which nobody is paid for', () => {
  const { description } = describeRoster({ type: 'fixed', monday: split }, (key) => key);
  expect(description).toBe('monday.short 08:00\u00a0–\u00a017:00 (shiftHours.break 00:30)');
});

it('a week that is always the same has the hours of its days, unless the backend names them', () => {
  const roster = { type: 'fixed', monday: split, tuesday: null, friday: day(false, [480, 600]) } as const;
  expect(hoursPerWeekOf(roster)).toBe(10.5);
  expect(hoursPerWeekOf({ ...roster, hoursPerWeek: 10 })).toBe(10);
});
