import { jobCreateStepAt, jobCreateStepsFor } from './job-create-steps';

describe('the steps to a job', () => {
  it.each([
    ['BE', 'fixed', false, 5, 'overview'],
    ['FR', 'fixed', false, 2, 'select-motive'],
    ['FR', 'blanket', true, 4, 'create-blanket-roster'],
    ['NL', 'fixed', true, 2, 'select-dates'],
    ['LU', 'fixed', false, 6, undefined],
  ] as const)(
    'in %s for %s work, requirements skipped: %s, have as number %i "%s"',
    (country, type, skip, at, name) => {
      expect(jobCreateStepAt(country, type, at, skip)).toBe(name);
      expect(jobCreateStepsFor(country, type, skip).steps.at(-1)?.name).toBe('overview');
    },
  );
});
