import type { ApiKnownInfo } from '#api/core/models/accounts';
import type { RegisterItem } from '../services/register-item';
import { RegistrationStepKind, type RegistrationStep } from './registration-step';

interface Circumstances {
  /** The phone has a question of its own about tracking. */
  readonly asksTracking: boolean;
  readonly asksInviteCode: boolean;
  /** At the identity provider, which knows e-mail and password. */
  readonly hasSignedIn: boolean;
  /** What another brand of the group knows of the candidate. */
  readonly knownInfo?: ApiKnownInfo;
}

/** Leaves out the questions that need no answer, and locks the answers that are known. */
export function selectSteps(
  steps: readonly RegistrationStep[],
  { asksTracking, asksInviteCode, hasSignedIn, knownInfo }: Circumstances,
): readonly RegistrationStep[] {
  const isAsked = ({ type, inputs }: RegistrationStep): boolean => {
    if (type === RegistrationStepKind.appTracking && !asksTracking) return false;
    if (type === RegistrationStepKind.inviteCode && !asksInviteCode) return false;
    if (hasSignedIn && inputs.every((input) => input.type === 'email' || input.type === 'password')) return false;
    if (type === RegistrationStepKind.password && knownInfo) return false;
    return !(type === RegistrationStepKind.phoneVerify && knownInfo?.phone?.phoneVerificationCode);
  };
  const known = Object.keys(toKnownAnswers(knownInfo));
  return steps.filter(isAsked).map((step) => ({
    ...step,
    inputs: step.inputs.map((input) => (known.includes(input.field ?? '') ? { ...input, disabled: true } : input)),
  }));
}

/** Under the names of the fields that ask for them. */
export function toKnownAnswers({ firstName, lastName, email, phone }: ApiKnownInfo = {}): Partial<RegisterItem> {
  const answers = {
    firstname: firstName,
    lastname: lastName,
    email: email?.email,
    emailcheck: email?.email,
    phonenumber: phone?.phoneNumber,
    countryphone: phone?.countryPhone,
  };
  return Object.fromEntries(Object.entries(answers).filter(([, value]) => value));
}
