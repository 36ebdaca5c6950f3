import { judgeDueDate } from './due-date';

it.each([
  ['2026-3-13', 4, 'N'],
  ['2026-03-12', 3, 'O'],
  ['2026-03-10', 1, 'O'],
  ['2026-03-09', 0, 'R'],
  ['2026-03-02', 7, 'R'],
])('an invoice due on %s, seen on the evening of 9 March', (duedate, dueDays, alertType) =>
  expect(judgeDueDate(duedate, new Date(2026, 2, 9, 22))).toEqual({ dueDays, alertType }),
);
