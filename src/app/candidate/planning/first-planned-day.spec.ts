import { getFirstVacancyForWeek } from './first-planned-day';

/** Days of March 2026; the 9th is a Monday. */
const march = (day: number) => new Date(2026, 2, day, 15);

it.each([
  { name: 'the next day with work', asked: 11, planned: [10, 14, 13], day: 13 },
  { name: 'the asked day, which has some', asked: 11, planned: [11, 13], day: 11 },
  { name: 'the asked day once all work is done', asked: 11, planned: [9, 10], day: 11 },
  { name: 'the asked day of an empty week', asked: 18, planned: [11], day: 18 },
  { name: 'Monday of an empty week that is over', asked: 5, planned: [11], day: 2 },
  { name: 'Sunday with the days before it', asked: 15, planned: [16], day: 15 },
])('shows $name', ({ asked, planned, day }) =>
  expect(getFirstVacancyForWeek(march(asked), planned.map(march), march(11)).getDate()).toBe(day),
);
