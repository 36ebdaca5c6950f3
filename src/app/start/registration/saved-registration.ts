import type { RegistrationType } from '#core/common/app/navigation-kinds';
import { SessionStorageKey, StorageKey } from '#core/common/app/storage-keys';
import type { StartLoginResult } from '#domain/start/start-answers';
import { withoutSecrets } from './services/registration-secrets';
import type { RegisterItem } from './services/register-item';
import type { RegistrationStep } from './steps/registration-step';

/** A registration as the device keeps it, to go on after the app was closed. */
export interface SavedRegistration {
  readonly type: RegistrationType;
  /** Who had signed in before registering. Nobody else goes on with it. */
  readonly owner?: string;
  readonly country: string;
  /** The titles of the steps that are answered: a later version of the app may ask more, or in another order. */
  readonly answered: readonly string[];
  readonly registerItem: RegisterItem;
  readonly registerStepsServerId: number;
  /** The code of the link that has brought somebody here, until its question comes. */
  readonly invitation?: string;
  /** When the last code went out by text message. */
  readonly codeSentAt?: number;
}

interface Kept extends SavedRegistration {
  readonly version: number;
  readonly savedAt: number;
}

const storageKey = StorageKey.registration;
/** Goes up when the answers change their names or meaning. */
const version = 3;
/** Others may use the device later. */
const lifetime = 24 * 60 * 60 * 1000;
/** A text message may take that long. */
const wayOfCode = 60 * 1000;
/** Stays as long as the tab. After a reload the same person is here, after a later start it may be another. */
const markOfTab = 'registering';

export function saveRegistration(registration: SavedRegistration): void {
  const registerItem = withoutSecrets(registration.registerItem);
  localStorage.setItem(storageKey, JSON.stringify({ ...registration, registerItem, version, savedAt: Date.now() }));
  claimRegistration();
}

/** The registration belongs to the person who is here: this tab asks no more whether it does. */
export function claimRegistration(): void {
  sessionStorage.setItem(markOfTab, 'yes');
}

export const isClaimed = ({ owner }: SavedRegistration) => !!owner || !!sessionStorage.getItem(markOfTab);

export function rememberCode(codeSentAt?: number): void {
  const saved = parse<Kept>(localStorage.getItem(storageKey));
  if (saved) localStorage.setItem(storageKey, JSON.stringify({ ...saved, codeSentAt }));
}

export const isCodeOnItsWay = ({ codeSentAt = 0 }: SavedRegistration) => Date.now() - codeSentAt < wayOfCode;

export function forgetRegistration(): void {
  localStorage.removeItem(storageKey);
}

/** The partner bank's token serves once, so a reload needs what came of it. */
export function keepBankUser(user: StartLoginResult['user']): void {
  sessionStorage.setItem(SessionStorageKey.bankUser, JSON.stringify(user));
}

export function readBankUser(): StartLoginResult['user'] | undefined {
  return parse<StartLoginResult['user']>(sessionStorage.getItem(SessionStorageKey.bankUser)) ?? undefined;
}

export function forgetBankUser(): void {
  sessionStorage.removeItem(SessionStorageKey.bankUser);
}

export function isRegistrationSaved(): boolean {
  return !!readRegistration();
}

export function readRegistration(owner?: string): SavedRegistration | undefined {
  const saved = parse<Kept>(localStorage.getItem(storageKey));
  const isWhole = saved?.version === version && Array.isArray(saved.answered) && !!saved.registerItem;
  if (isWhole && Date.now() - saved.savedAt < lifetime) return saved.owner === owner ? saved : undefined;
  forgetRegistration();
  return undefined;
}

function parse<Value>(text: string | null): Value | null {
  try {
    return JSON.parse(text ?? 'null') as Value | null;
  } catch {
    return null;
  }
}

/**
 * What is answered comes first, then what is left. Secrets are not kept, so the steps that asked for them come
 * once more, at the end.
 */
export function goOnAfter(answered: readonly string[], steps: readonly RegistrationStep[]) {
  const isAnswered = ({ title }: RegistrationStep) => answered.includes(title);
  const asksSecret = ({ inputs }: RegistrationStep) =>
    inputs.some(({ type }) => type === 'password' || type === 'phone-verify-code');
  // At an earlier start it was put off, and nobody has come to it since.
  const isPutOff = (step: RegistrationStep, index: number) =>
    asksSecret(step) && !isAnswered(step) && steps.slice(index).some(isAnswered);
  const done = steps.filter((step) => isAnswered(step) && !asksSecret(step));
  const open = steps.filter((step, index) => !isAnswered(step) && !isPutOff(step, index));
  const again = steps.filter((step) => isAnswered(step) && asksSecret(step));
  return { steps: [...done, ...open, ...steps.filter(isPutOff), ...again], currentStep: done.length };
}
