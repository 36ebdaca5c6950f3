import { Candidate } from '#core/models/candidate';
import { amountsOf, buildPreferencesForm, hasChanged, transportFeeProblem, wageProblem } from './preferences-form';

const form = (record: object, change: object = {}) => {
  const built = buildPreferencesForm(new Candidate(record), { number: String });
  const before = built.getRawValue();
  built.patchValue(change);
  return { before, now: built.getRawValue() };
};
const [format, tooLow] = ['CreateJob.wrongFormatRgph', 'CreateJob.validateRgph'];

it.each([
  ['16', undefined, 16],
  ['16.1245', undefined, 16.1245],
  ['16,5', undefined, 16.5],
  ['16,', undefined, 16],
  ['100', format, 0],
  ['16,12345', format, 0],
  ['', format, 0],
  ['0', tooLow, 0],
])('a wage of "%s"', (wage, problem, rgph) => {
  const { now } = form({}, { wageOption: 'O', wage });
  expect([wageProblem(now), amountsOf(now).rgph]).toEqual([problem, rgph]);
});

it.each([
  ['0,5', undefined],
  ['0.49', 'CreateJob.validateExtraTransportFee'],
  ['x', format],
])('a travel allowance of "%s"', (transportFee, problem) => {
  expect(transportFeeProblem(form({}, { transportFeeOption: 'F', transportFee }).now)).toBe(problem);
});

it.each([
  [{}, false],
  [{ wageOption: 'B' }, true],
  [{ wage: '12,50' }, false],
  [{ transportFee: '3' }, false],
  [{ meexception: true }, true],
  [{ labels: [{ label: 1 }] }, true],
])('%o is a change: %s', (change, isChange) => {
  // Somebody who has left the pool and is back.
  const { before, now } = form({ rgph: 12.5, meexception: 'N', labels: [{ label: 1 }] }, change);
  expect(hasChanged(before, now)).toBe(isChange);
});
