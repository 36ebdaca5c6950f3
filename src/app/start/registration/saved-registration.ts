import type { RegistrationType } from '../../core/common/navigation-kinds';
import { withoutSecrets } from './services/registration-secrets';
import type { RegisterItem } from './services/register-item';
import type { RegistrationStep } from './steps/registration-step';

/** A registration as the device keeps it, to go on after the app was closed. */
export interface SavedRegistration {
  readonly type: RegistrationType;
  readonly country: string;
  readonly steps: readonly RegistrationStep[];
  readonly currentStep: number;
  readonly registerItem: RegisterItem;
  readonly registerStepsServerId: number;
}

const storageKey = 'REGISTRATION_progress';
/** Others may use the device later. */
const lifetime = 24 * 60 * 60 * 1000;

export function saveRegistration(registration: SavedRegistration): void {
  const registerItem = withoutSecrets(registration.registerItem);
  localStorage.setItem(storageKey, JSON.stringify({ ...registration, registerItem, savedAt: Date.now() }));
}

export function forgetRegistration(): void {
  localStorage.removeItem(storageKey);
}

export function isRegistrationSaved(): boolean {
  return !!readRegistration();
}

export function readRegistration(): SavedRegistration | undefined {
  const saved = JSON.parse(localStorage.getItem(storageKey) ?? 'null') as
    (SavedRegistration & { readonly savedAt: number }) | null;
  if (saved && Date.now() - saved.savedAt < lifetime) return saved;
  forgetRegistration();
  return undefined;
}

/** Secrets are not kept, so the steps that asked for them come once more, at the end. */
export function askSecretsLast({ steps, currentStep, ...registration }: SavedRegistration): SavedRegistration {
  const asksSecret = ({ inputs }: RegistrationStep, index: number) =>
    index < currentStep && inputs.some(({ type }) => type === 'password' || type === 'phone-verify-code');
  const again = steps.filter(asksSecret);
  const others = steps.filter((step) => !again.includes(step));
  return { ...registration, steps: [...others, ...again], currentStep: currentStep - again.length };
}
