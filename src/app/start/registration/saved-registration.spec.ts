import { candidateStepsBE } from './steps/candidate-steps';
import { askSecretsLast, readRegistration, saveRegistration } from './saved-registration';

const registration = {
  type: 'candreg',
  country: 'be',
  steps: candidateStepsBE,
  currentStep: 9,
  registerStepsServerId: 12,
  registerItem: { email: 'nina@example.com', password: 'Welcome-1', phoneverificationcode: '12345' },
} as const;

afterEach(() => localStorage.clear());

it('keeps no secrets, and asks for them once more at the end', () => {
  saveRegistration(registration);
  const saved = readRegistration()!;
  expect(saved.registerItem).toEqual({ email: 'nina@example.com' });
  const { steps, currentStep } = askSecretsLast(saved);
  expect(steps[currentStep].type).toBe('officialLocation');
  expect(steps.slice(-2).map(({ type }) => type)).toEqual(['password-UT', 'phoneVerify-UT']);
});

it('forgets what was left for a day', () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 1) });
  saveRegistration(registration);
  vi.setSystemTime(new Date(2026, 2, 2, 1));
  expect(readRegistration()).toBeUndefined();
  vi.useRealTimers();
});
