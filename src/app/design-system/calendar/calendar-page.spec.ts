import { format } from 'date-fns';
import { CalendarPage, extendRange, toggleDay } from './calendar-page';

const written = (days: readonly Date[]) => days.map((day) => format(day, 'yyyy-MM-dd'));

describe('CalendarPage', () => {
  it.each([
    { month: 'on a clock change in spring', of: [2026, 2, 29], from: '2026-02-23', to: '2026-04-05' },
    { month: 'on a clock change in autumn', of: [2026, 9, 25], from: '2026-09-28', to: '2026-11-08' },
    { month: 'at the end of a year', of: [2025, 11, 31], from: '2025-12-01', to: '2026-01-11' },
  ])('shows each day once $month', ({ of: [year, month, day], from, to }) => {
    const days = written(CalendarPage.with(new Date(year, month, day, 2, 30)).rows.flat());
    expect(new Set(days).size).toBe(42);
    expect([days[0], days.at(-1)]).toEqual([from, to]);
  });

  it('turns weeks over the end of a year and back', () => {
    const page = CalendarPage.with(new Date(2025, 11, 28, 23, 59), 1);
    expect(written([page.first, page.last])).toEqual(['2025-12-22', '2025-12-28']);
    expect(written([page.turn(2).first])).toEqual(['2026-01-05']);
    expect(written([page.turn(2).turn(-2).first])).toEqual(['2025-12-22']);
  });

  it('keeps pairs of weeks together when it goes to a day', () => {
    const page = CalendarPage.with(new Date(2026, 2, 9), 2);
    expect(written([page.turnTo(new Date(2026, 3, 5)).first])).toEqual(['2026-03-23']);
    expect(written([page.turnTo(new Date(2026, 2, 8)).first])).toEqual(['2026-02-23']);
  });
});

describe('choosing days', () => {
  const [first, second, third] = [1, 2, 3].map((day) => new Date(2026, 2, day));

  it('adds a day in its place and removes it, whatever its time of day', () => {
    expect(toggleDay([first, third], second)).toEqual([first, second, third]);
    expect(toggleDay([first, new Date(2026, 2, 2, 15), third], second)).toEqual([first, third]);
  });

  it.each([
    { name: 'starts', range: [], tapped: second, result: [second] },
    { name: 'ends', range: [first], tapped: third, result: [first, third] },
    { name: 'ends on the day it started', range: [first], tapped: first, result: [first, first] },
    { name: 'starts anew before its start', range: [second], tapped: first, result: [first] },
    { name: 'starts anew when it was complete', range: [first, second], tapped: third, result: [third] },
  ])('a range $name', ({ range, tapped, result }) => expect(extendRange(range, tapped)).toEqual(result));
});
