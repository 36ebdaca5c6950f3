import { candidateStepsBE } from './candidate-steps';
import { customerStepsBE } from './customer-steps';
import { hasField, type RegistrationStep } from './registration-step';
import { selectSteps } from './select-steps';

const usual = { asksTracking: false, asksInviteCode: true, hasSignedIn: false };
const fieldsOf = (steps: readonly RegistrationStep[]) => steps.flatMap(({ inputs }) => inputs);

it('asks about tracking only on phones that want to know', () => {
  expect(selectSteps(candidateStepsBE, { ...usual, asksTracking: true })).toHaveLength(13);
  expect(selectSteps(candidateStepsBE, usual)).toHaveLength(12);
});

it('leaves out the e-mail address and password of those who have signed in', () => {
  const steps = selectSteps(customerStepsBE, { ...usual, hasSignedIn: true, asksInviteCode: false });
  expect(['email', 'password', 'code'].filter((field) => steps.some((step) => hasField(step, field)))).toEqual([]);
  expect(steps).toHaveLength(8);
});

it('locks what the group knows of a candidate, and asks no code for a confirmed phone', () => {
  const steps = selectSteps(candidateStepsBE, {
    ...usual,
    knownInfo: {
      firstName: 'Nina',
      email: { email: 'nina@example.com' },
      phone: { phoneNumber: '+32470123456', countryPhone: 'BE', phoneVerificationCode: '12345' },
    },
  });
  const locked = fieldsOf(steps).filter(({ disabled }) => disabled);
  expect(locked.map(({ field }) => field)).toEqual(['firstname', 'email', 'emailcheck', 'countryphone', 'phonenumber']);
  expect(steps.some((step) => hasField(step, 'password') || hasField(step, 'phoneverificationcode'))).toBe(false);
});
