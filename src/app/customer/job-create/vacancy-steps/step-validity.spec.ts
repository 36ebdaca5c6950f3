import type { BlanketJobState, FixedJobState } from '#domain/vacancies/job-states/job-states';
import {
  isFeeWithinBounds,
  validateFixedShifts,
  validateStableBlanketRoster,
  validateUnstableBlanketRoster,
} from './step-validity';

const limits = { minBreakDuration: 15, minSlotDuration: 120, maxSlotDuration: 720, minDays: 7 };
const parts = (...times: readonly (readonly [start: number, stop: number])[]) =>
  times.map(([start, stop]) => ({ start, stop, break: 0 }));
const usual = parts([480, 720], [780, 1020]);

/** The names of what is wrong, and "invalid" when something else is missing. */
function describeFinding({ faults = {}, isValid }: ReturnType<typeof validateFixedShifts>): string {
  const names = Object.entries(faults).flatMap(([name, isWrong]) => (isWrong ? [name] : []));
  return names.join(' ') || (isValid ? 'fine' : 'invalid');
}

const day = (at: string, ...slots: ReturnType<typeof parts>) => ({ at, parts: slots, amountOfCandidates: 1 });

it.each<[string, FixedJobState['shifts'], people: number, string]>([
  ['usual hours', [day('2026-03-12', ...usual)], 1, 'fine'],
  ['nobody asked for', [day('2026-03-12', ...usual)], 0, 'invalid'],
  ['no dates yet', undefined, 1, 'invalid'],
  ['slots that touch', [day('2026-03-12', ...parts([480, 720], [720, 1020]))], 1, 'hasOverlappingShifts'],
  ['a short pause', [day('2026-03-12', ...parts([480, 720], [725, 1020]))], 1, 'hasInvalidBreak'],
  ['a short slot', [day('2026-03-12', ...parts([480, 540]))], 1, 'hasInvalidShiftDuration'],
  ['work until the next noon and longer', [day('2026-03-12', ...parts([1500, 2200]))], 1, 'hasInvalidNightSlot'],
  [
    'a night that runs into the next day',
    [day('2026-03-12', ...parts([1320, 1980])), day('2026-03-13', ...usual)],
    1,
    'hasNightlyShiftPartsOverlapping',
  ],
])('fixed days: %s', (_, shifts, amountOfCandidates, finding) => {
  expect(describeFinding(validateFixedShifts({ shifts, amountOfCandidates }, limits))).toBe(finding);
});

it.each<[string, BlanketJobState, string]>([
  ['a week', { start: '2026-03-09', end: '2026-03-16' }, 'fine'],
  ['a day less', { start: '2026-03-09', end: '2026-03-15' }, 'hasLessThanMinimumOfDays'],
  [
    'a day without hours',
    { start: '2026-03-09', end: '2026-03-16', days: [{ dayOfWeek: 'monday', parts: [] }] },
    'hasNoDaysOrShifts',
  ],
])('a weekly roster: %s', (_, job, finding) => {
  const days = [{ dayOfWeek: 'monday', parts: usual }] as const;
  expect(describeFinding(validateStableBlanketRoster({ days, ...job }, limits))).toBe(finding);
});

it.each<[string, BlanketJobState, string]>([
  ['the fewest hours', { hoursPerWeek: 10 }, 'fine'],
  ['the most hours', { hoursPerWeek: 40 }, 'fine'],
  ['too few', { hoursPerWeek: 9 }, 'hasInvalidHoursPerweek'],
  ['too many', { hoursPerWeek: 41 }, 'hasInvalidHoursPerweek'],
  ['no description', { hoursPerWeek: 20, rosterDescription: '' }, 'hasMissingRosterdescription'],
  ['no hour to start', { hoursPerWeek: 20, startHour: undefined }, 'invalid'],
  ['limits that are not known yet', { hoursPerWeek: 20, shiftConfig: undefined }, 'invalid'],
])('free hours a week: %s', (_, job, finding) => {
  const period = { start: '2026-03-09', end: '2026-04-09', shiftConfig: { maxRosterHours: 40 } };
  const known = { ...period, rosterDescription: 'Evenings', startHour: 0, ...job };
  expect(describeFinding(validateUnstableBlanketRoster(known, { minDays: 7, minMinutesPerWeek: 600 }))).toBe(finding);
});

it.each([
  [14, 30, false],
  [15, 30, true],
  [30, 30, true],
  [31, 30, false],
  [31, undefined, true],
])('a fee of %i with a maximum of %s', (fee, maximumFeePerHour, isAllowed) => {
  expect(isFeeWithinBounds(fee, { minimumFeePerHour: 15, maximumFeePerHour } as never)).toBe(isAllowed);
});
