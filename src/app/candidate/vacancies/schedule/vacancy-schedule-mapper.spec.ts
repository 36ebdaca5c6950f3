import { VacancyScheduleMapper } from './vacancy-schedule-mapper';

type Slot = readonly [from: number, to: number];

const day = (date: number, ...slots: readonly Slot[]) => ({
  id: date,
  inviteId: 0,
  at: new Date(2026, 2, date),
  slots: slots.map(([from, to], id) => ({ id, from, to, break: null })),
});
const halves: readonly Slot[] = [
  [480, 720],
  [780, 1020],
];

describe('VacancyScheduleMapper', () => {
  it.each<{ name: string; others: readonly (readonly Slot[])[]; varies: boolean }>([
    { name: 'one day', others: [], varies: false },
    { name: 'the same hours in another order', others: [[halves[1], halves[0]]], varies: false },
    { name: 'an hour that differs', others: [[[480, 730], halves[1]]], varies: true },
    { name: 'a day without the afternoon', others: [[halves[0]]], varies: true },
    { name: 'a day without hours', others: [[]], varies: true },
  ])('knows whether hours vary: $name', ({ others, varies }) => {
    const days = [day(9, ...halves), ...others.map((slots, index) => day(10 + index, ...slots))];
    expect(VacancyScheduleMapper.mapSchedule(days)!.hasVariableHours).toBe(varies);
  });

  it('finds the first and the last of the days, however they come, and counts each once', () => {
    const schedule = VacancyScheduleMapper.mapSchedule([day(12), day(9), day(12, ...halves)])!;
    expect([schedule.firstDay.getDate(), schedule.lastDay.getDate(), schedule.amountOfUniqueDays]).toEqual([9, 12, 2]);
    expect(VacancyScheduleMapper.mapSchedule([])).toBeUndefined();
  });
});
