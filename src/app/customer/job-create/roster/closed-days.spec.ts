import { closedDays } from './closed-days';

const open = { start: 480, stop: 1080 };
const week = {
  monday: null,
  tuesday: open,
  wednesday: open,
  thursday: open,
  friday: open,
  saturday: open,
  sunday: null,
};

it.each([
  ['a long period', '2026-03-10', '2026-03-31', undefined, []],
  ['a shop that is closed on two days', '2026-03-10', '2026-03-31', week, ['monday', 'sunday']],
  ['Thursday to Sunday', '2026-03-12', '2026-03-15', undefined, ['monday', 'tuesday', 'wednesday']],
  // Midnight in Brussels on both sides of the change to summer time.
  ['a week of 167 hours', '2026-03-22T23:00:00.000Z', '2026-03-28T23:00:00.000Z', undefined, []],
])('%s', (_, from, to, openingHours, closed) => expect(closedDays(from, to, openingHours)).toEqual(closed));
