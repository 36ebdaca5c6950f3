import { FormControl } from '@angular/forms';
import { minAmountOfDays } from './job-create-blanket-date-range-component';

it.each([
  ['nothing', null, null],
  ['no end yet', { startDate: '2026-03-01' }, { incorrect: true }],
  ['six days', { startDate: '2026-03-01', endDate: '2026-03-07' }, { minAmountOfDays: { current: 6, min: 7 } }],
  ['a week by the calendar', { startDate: '2026-03-01T23:00', endDate: '2026-03-08T01:00' }, null],
])('a period of a week at least: %s', (_, range, errors) => {
  expect(new FormControl(range, minAmountOfDays(7)).errors).toEqual(errors);
});
