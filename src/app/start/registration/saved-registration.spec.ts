import { goOnAfter, readRegistration, saveRegistration } from './saved-registration';
import { candidateStepsBE } from './steps/candidate-steps';
import type { RegistrationStep } from './steps/registration-step';

const titlesOf = (steps: readonly RegistrationStep[]) => steps.map(({ title }) => title);
const titles = titlesOf(candidateStepsBE);
const registration = {
  type: 'candreg',
  country: 'be',
  answered: titles.slice(0, 9),
  registerStepsServerId: 12,
  registerItem: { email: 'nina@example.com', password: 'Welcome-1', phoneverificationcode: '12345' },
} as const;

afterEach(() => localStorage.clear());

it('keeps no secrets, and asks for them once more at the end', () => {
  saveRegistration(registration);
  const { registerItem, answered } = readRegistration()!;
  expect(registerItem).toEqual({ email: 'nina@example.com' });
  const { steps, currentStep } = goOnAfter(answered, candidateStepsBE);
  expect(steps[currentStep].type).toBe('officialLocation');
  expect(steps.slice(-2).map(({ type }) => type)).toEqual(['password-UT', 'phoneVerify-UT']);

  const later = goOnAfter(titlesOf(steps.slice(0, currentStep + 1)), candidateStepsBE);
  expect(later.steps[later.currentStep].title).toBe('register.student.title');
  // Who is waiting for the code is asked for nothing else first.
  const last = goOnAfter(titlesOf(steps.slice(0, -1)), candidateStepsBE);
  expect(last.steps[last.currentStep].type).toBe('phoneVerify-UT');
});

it('keeps what somebody answered who had signed in for nobody else', () => {
  saveRegistration({ ...registration, owner: 'noor' });
  for (const other of [undefined, 'ann']) expect(readRegistration(other)).toBeUndefined();
  expect(readRegistration('noor')).toBeDefined();
});

it('asks what an update of the app has added, and passes over what it has dropped', () => {
  const { steps, currentStep } = goOnAfter([titles[0], 'dropped', titles[2]], candidateStepsBE);
  expect(steps).toHaveLength(titles.length);
  expect(steps[currentStep].title).toBe(titles[1]);
});

it('forgets what was left for a day', () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 1) });
  saveRegistration(registration);
  vi.setSystemTime(new Date(2026, 2, 2, 1));
  expect(readRegistration()).toBeUndefined();
  vi.useRealTimers();
});

it.each([
  ['damaged', '{"type":"candreg","steps":['],
  ['without its answers', JSON.stringify({ version: 3, type: 'candreg', savedAt: Date.now() })],
  ['of a version without a number', JSON.stringify({ type: 'candreg', steps: [], savedAt: Date.now() })],
])('drops a registration that is %s', (_, text) => {
  localStorage.setItem('REGISTRATION_progress', text);
  expect(readRegistration()).toBeUndefined();
  expect(localStorage.getItem('REGISTRATION_progress')).toBeNull();
});
