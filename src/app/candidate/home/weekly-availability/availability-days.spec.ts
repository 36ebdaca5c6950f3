import {
  findWrongTimeSlots,
  getAllSelectableDays,
  getFirstSelectableDay,
  getMultiTimeRangeInput,
  toDayAvailabilities,
} from './availability-days';

describe('the days of the weekly availability', () => {
  it.each([
    ['a Sunday', new Date(2026, 2, 8), new Date(2026, 2, 9)],
    ['a Monday', new Date(2026, 2, 9), new Date(2026, 2, 16)],
    ['the end of the year', new Date(2025, 11, 30), new Date(2026, 0, 5)],
  ])('begin on the next Monday, seen from %s', (_, today, monday) => {
    expect(getFirstSelectableDay(today)).toEqual(monday);
  });

  it('keep their hours while they stay chosen, and start anew when they come back', () => {
    const own = { label: 'Monday', parts: [{ start: 600, stop: 720 }] };
    const without = getMultiTimeRangeInput(['Tuesday'], [own]);
    expect(getMultiTimeRangeInput(['Monday', 'Tuesday'], [own])[0]).toBe(own);
    expect(getMultiTimeRangeInput(['Monday'], without)[0].parts).toEqual([{ start: 480, stop: 1380 }]);
  });

  it('go out as fourteen records, the days off from midnight to a quarter to midnight', () => {
    const days = getAllSelectableDays(new Date(2026, 2, 9));
    const [, tuesday] = days;
    const records = toDayAvailabilities(days, [tuesday], [{ label: 'Tuesday', parts: [{ start: 600, stop: 720 }] }]);
    expect(records).toHaveLength(14);
    expect(records[0]).toEqual({ at: days[0], type: 'N', timeslots: [{ from: 0, to: 1425 }] });
    expect(records[1]).toEqual({ at: tuesday, type: 'A', timeslots: [{ from: 600, to: 720 }] });
  });

  it.each([
    { start: 1320, stop: 120, wrong: 1 },
    { start: 600, stop: 600, wrong: 1 },
    { start: 600, stop: 660, wrong: 0 },
  ])('can’t end before they start: $start to $stop', ({ start, stop, wrong }) => {
    const day = new Date(2026, 2, 9);
    const records = toDayAvailabilities([day], [day], [{ label: '', parts: [{ start, stop }] }]);
    expect(findWrongTimeSlots(records)).toHaveLength(wrong);
  });
});
