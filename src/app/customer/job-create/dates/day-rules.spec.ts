import { canWorkOn } from './day-rules';

const free = { allowSunday: true, allowHoliday: true };
const hours = { start: 480, stop: 1080 };
const open = { tuesday: hours, wednesday: hours, thursday: hours, friday: hours, saturday: hours, sunday: hours };

it.each([
  ['a Sunday', '2026-03-08', free, true],
  ['a Sunday that the law keeps free', '2026-03-08', { ...free, allowSunday: false }, false],
  ['a holiday', '2026-04-06', { ...free, holidays: ['2026-04-06'] }, true],
  ['a holiday that the law keeps free', '2026-04-06', { ...free, allowHoliday: false, holidays: ['2026-4-6'] }, false],
  ['a day on which the place is closed', '2026-03-09', { ...free, openingHours: { ...open, monday: null } }, false],
])('%s can be chosen or not', (_, day, rules, isOpen) => {
  expect(canWorkOn(new Date(`${day}T00:00`), rules)).toBe(isOpen);
});
