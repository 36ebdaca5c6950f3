import { chooseDay } from './choose-day';

/** Days of March 2026; the 9th and the 30th are Mondays, and the clocks change in the night to the 29th. */
const march = (day: number, hour = 0) => new Date(2026, 2, day, hour);

describe('chooseDay', () => {
  it.each([
    { name: 'today, though others have something', chosen: 12, shown: 12, marked: [10, 14], day: 12 },
    { name: 'what was tapped', chosen: 14, shown: 12, marked: [10, 14], day: 14 },
    { name: 'what was tapped in a week without anything', chosen: 18, shown: 16, marked: [], day: 18 },
    { name: 'the first that has something in another week', chosen: 12, shown: 16, marked: [20, 18], day: 18 },
    { name: 'the first day of a week without anything', chosen: 12, shown: 16, marked: [14], day: 16 },
    { name: 'today after the way back', chosen: 18, shown: 9, marked: [10], day: 12 },
    { name: 'Sunday with the Monday before it', chosen: 15, shown: 9, marked: [], day: 15 },
    { name: 'Monday once the clocks have changed', chosen: 29, shown: 30, marked: [29, 30], day: 30 },
  ])('shows $name', ({ chosen, shown, marked, day }) => {
    const days = marked.map((one) => march(one));
    expect(chooseDay(march(chosen, 23), march(shown, 1), days, march(12)).getDate()).toBe(day);
  });
});
