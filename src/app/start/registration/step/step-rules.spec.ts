import { Country } from '#core/common/places/country';
import { candidateStepsBE, candidateStepsFRFreelance, candidateStepsNL } from '../steps/candidate-steps';
import { customerStepsBE, customerStepsDE, customerStepsNL } from '../steps/customer-steps';
import { type Answers, hasField, type RegistrationStep } from '../steps/registration-step';
import { tidyAnswers, withAnswer } from './step-answers';
import { isComplete, judgeInput } from './step-rules';

const stepWith = (steps: readonly RegistrationStep[], field: string) => steps.find((step) => hasField(step, field))!;

describe('A step is complete', () => {
  const cases: [string, RegistrationStep, Country, Answers, boolean][] = [
    ['without optional answers', stepWith(candidateStepsBE, 'directMarketing'), 'BE', { privacyBE: true }, true],
    ['only with the box ticked', stepWith(candidateStepsBE, 'privacyBE'), 'BE', { directMarketing: true }, false],
    [
      'with the same e-mail twice',
      stepWith(candidateStepsBE, 'email'),
      'BE',
      { email: 'A@b.be', emailcheck: 'A@b.be' },
      true,
    ],
    [
      'not with two e-mails',
      stepWith(candidateStepsBE, 'email'),
      'BE',
      { email: 'a@b.be', emailcheck: 'b@b.be' },
      false,
    ],
    ['not without the agreement', stepWith(candidateStepsBE, 'flex'), 'BE', { flex: true }, false],
    ['with the agreement', stepWith(candidateStepsBE, 'flex'), 'BE', { flex: true, agreetermsflex: true }, true],
    ['without an invitation', stepWith(candidateStepsBE, 'code'), 'BE', { code: false }, true],
    ['not with an unchecked code', stepWith(candidateStepsBE, 'code'), 'BE', { code: true, inviteCode: 'A1' }, false],
    [
      'not without weeks',
      stepWith(candidateStepsNL, 'workhistory'),
      'NL',
      { isworkhistory: true, workhistory: [{ weeks: 0 }] },
      false,
    ],
    [
      'without a SIRET number yet',
      stepWith(candidateStepsFRFreelance, 'isFreelance'),
      'FR',
      { isFreelance: true },
      true,
    ],
    [
      'without a German VAT number',
      stepWith(customerStepsDE, 'vatnumber'),
      'DE',
      { enterprisenumber: '1234567890' },
      true,
    ],
    ['not with a VAT number alone', stepWith(customerStepsDE, 'vatnumber'), 'DE', { vatnumber: 'DE999000121' }, false],
  ];
  it.each(cases)('%s', (_, step, country, answers, expected) => {
    expect(isComplete(step, answers, country)).toBe(expected);
  });
});

it.each([
  ['vatno', customerStepsBE, Country.Belgium, '2999.000.129', 'register.vatnumber.muststartwithzeroOrOne'],
  ['vatno', customerStepsBE, Country.Belgium, '0999.000.128', 'tk.customer.registration.company.vat.error'],
  ['enterprisenumber', customerStepsNL, Country.Netherlands, '1234', 'register.kvknumber.invalid'],
  ['enterprisenumber', customerStepsDE, Country.Germany, '123456789', 'register.tinnumber.invalid'],
  [
    'dateofbirth',
    candidateStepsBE,
    Country.Belgium,
    `${new Date().getFullYear() - 14}-01-01`,
    'register.dateofbirth.underage',
  ],
  ['phonenumber', candidateStepsBE, Country.Belgium, '02 512 34 56', 'register.phone.not-mobile'],
] as const)('says what is wrong with the %s', (field, steps, country, answer, reason) => {
  const input = stepWith(steps, field).inputs.find((one) => one.field === field)!;
  expect(judgeInput(input, { [field]: answer, countryphone: country }, country)).toBe(reason);
});

it('lets one answer decide on others', () => {
  const checked = { code: true, inviteCode: 'A1', invitecodeok: true };
  expect(withAnswer(checked, 'inviteCode', 'A2')).toMatchObject({ inviteCode: 'A2', invitecodeok: false });
  expect(withAnswer(checked, 'code', false)['inviteCode']).toBeUndefined();
});

it.each([
  ['enterprisenumber', Country.Netherlands, '1234 5678', '12345678'],
  ['enterprisenumber', Country.France, '999 000 128 00010', '99900012800010'],
  ['siretNumber', Country.France, '999.000.128 00010', '99900012800010'],
  ['vatno', Country.Belgium, 'be 0999 000 129', '0999.000.129'],
  ['phonenumber', Country.Netherlands, '0612345678', '+31 6 12345678'],
  ['dateofbirth', Country.Belgium, '0090-03-05', '1990-03-05'],
] as const)('takes the %s in %s as people write it, also with the Enter key', (field, country, typed, sent) => {
  const answers = { [field]: typed, countryphone: country };
  expect(judgeInput({ type: 'text', field }, answers, country)).toBe(true);
  expect(tidyAnswers(answers)[field]).toBe(sent);
});
