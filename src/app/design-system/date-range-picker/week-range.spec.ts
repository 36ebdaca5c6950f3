/*
 * Checks how picked days turn into a range within one ISO week, Monday to Sunday, and that week
 * limits hold across years and clock changes.
 */
import { isSameRange, pickRange, weekRangeOf } from './week-range';

const march = (...days: number[]) => days.map((day) => new Date(2026, 2, day));
/**
 * Monday to Sunday, a complete week.
 */
const chosenWeek = march(9, 15);

describe('Picking days of a week', () => {
  // A complete range can start anew, a lone start can't. So 11 and 18 March, seven days apart,
  // leave just the 11th, while 25 to 31 March after a lone start is cut to Sunday the 29th.
  it.each([
    { name: 'waits for the end', chosen: chosenWeek, picked: march(11), range: undefined },
    { name: 'takes some days', chosen: chosenWeek, picked: march(11, 13), range: march(11, 13) },
    { name: 'takes one day', chosen: chosenWeek, picked: march(11, 11), range: march(11, 11) },
    { name: 'starts anew in another week', chosen: chosenWeek, picked: march(3), range: march(3) },
    { name: 'starts anew with the same days', chosen: chosenWeek, picked: chosenWeek, range: march(9) },
    { name: 'starts anew a week apart', chosen: chosenWeek, picked: march(11, 18), range: march(11) },
    { name: 'ends on Sunday at the latest', chosen: march(25), picked: march(25, 31), range: march(25, 29) },
    {
      name: 'ends on Sunday at the end of a year too',
      chosen: [new Date(2025, 11, 23)],
      picked: [new Date(2025, 11, 23), new Date(2026, 0, 2)],
      range: [new Date(2025, 11, 23), new Date(2025, 11, 28)],
    },
  ])('$name', ({ chosen, picked, range }) => expect(pickRange(chosen, picked)).toEqual(range));

  it('knows weeks over the end of a year and on clock changes', () => {
    expect(weekRangeOf(new Date(2026, 0, 1, 12))).toEqual([new Date(2025, 11, 29), new Date(2026, 0, 4)]);
    expect(weekRangeOf(new Date(2026, 2, 29, 23))).toEqual([new Date(2026, 2, 23), new Date(2026, 2, 29)]);
    // Hours don't count: the Monday at 8:00 still matches the one at midnight.
    expect(isSameRange(weekRangeOf(new Date(2026, 9, 25, 2)), [new Date(2026, 9, 19, 8), new Date(2026, 9, 25)])).toBe(
      true,
    );
  });
});
