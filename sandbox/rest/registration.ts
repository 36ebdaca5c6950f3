import type { ApiCandidateRegistration } from '#api/core/models/registration';
import { getAge } from '#core/common/dates/dates';
import { checkPasswordPolicyRequirements } from '#core/common/identity/password-policy';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import { type Candidate, nationalNumber } from '../world/people';
import type { Country, Language } from '../world/places';
import { demoCode } from './demo-code';
import type { RestHandlers } from './handlers';

/** The way in for new people: checks on what they type, codes by text message, and the account itself. */
export const registration: RestHandlers = {
  candidatesRegistrationVerifyEmail: ({ verifyEmailCandidateRequest: asked }, call) => ({
    isInUse: isKnown({ email: asked?.email }, call),
  }),
  candidatesRegistrationVerifyPhoneNumber: ({ verifyCandidateRPhoneNumberRequest: asked }, call) => ({
    isInUse: isKnown({ phone: asked?.phoneNumber }, call),
  }),
  candidatesPhoneValidateVerifyPhoneNumber: ({ candidatesPhoneValidateVerifyPhoneNumberRequest: asked }, call) => {
    const isAvailable = !isKnown({ phone: asked?.phoneNumber }, call);
    return { isAvailable, errors: isAvailable ? [] : [{ message: 'This number is already in use.' }] };
  },
  candidatesRegistrationVerifyPassword: ({ verifyCandidatePasswordRequest: asked }) => ({
    isValid: checkPasswordPolicyRequirements(asked?.password).isValid,
  }),
  candidatesRegistrationStartPhoneVerification: () => ({ success: true }),
  candidatesRegistrationCheckPhoneVerification: ({ checkPhoneNumberVerificationRequest: given }) => ({
    success: given?.code === demoCode,
  }),
  customerVerifyVerifyEmail: ({ candidatesEmailStartEmailVerificationUserRequest: asked }, call) => ({
    isInUse: isKnown({ email: asked?.email }, call),
  }),
  customerVerifyVerifyPassword: ({ customerVerifyVerifyPasswordRequest: asked }) => ({
    isValid: checkPasswordPolicyRequirements(asked?.password).isValid,
  }),

  candidateRegistrationBERegisterCandidate: ({ candidateRegistrationRequest: given }, call) => register(given, call),
  candidatesRegistrationFRRegisterCandidate: ({ candidateRegistrationRequestFR: given }, call) => register(given, call),
  candidatesRegistrationNLRegisterCandidate: ({ candidatesRegistrationNLRegisterCandidateRequest: given }, call) =>
    register(given, call),
  candidatesRegistrationDERegisterCandidate: ({ candidateRegistrationRequestDE: given }, call) => register(given, call),
};

function isKnown({ email, phone }: { email?: string; phone?: string }, { world }: Call): boolean {
  const number = phone && nationalNumber(phone);
  return (
    world.logins.some((login) => login.email === email?.toLowerCase()) ||
    (Boolean(number) && world.people.some((person) => person.phone === number))
  );
}

/** Somebody who has signed in before registering keeps that account; the others get one. */
export function register(given: ApiCandidateRegistration | null | undefined, call: Call) {
  const { world, country } = call;
  if (!given) throw new Refusal('Tell us who you are first.', 400);
  // Nobody knows their language yet but by what they send.
  const language = given.language.slice(0, 2) as Language;
  const known = world.newcomers.findIndex(({ id }) => String(id) === given.identityId);
  const [login] = known < 0 ? [] : world.newcomers.splice(known, 1);
  const email = login?.email ?? given.email.toLowerCase();
  if (!login && world.logins.some((one) => one.email === email)) throw new Refusal(refusals.emailInUse[language], 418);

  if (getAge(String(given.dateOfBirth)) < 15) throw new Refusal(refusals.tooYoung[language], 418);
  if (!given.identityId && given.phoneVerificationCode !== demoCode)
    throw new Refusal(refusals.phoneUnconfirmed[language], 418);

  const { referralCode: code } = { ...given, ...(given['referral'] as { referralCode: string } | undefined) };
  const isFreelancer = given['hasFreelanceIntention'] === true;
  const candidate: Candidate = {
    id: login?.id ?? world.newId(),
    role: 'candidate',
    brand: login?.brand ?? (country === 'FR' ? 'ferrowa' : 'brellix'),
    email,
    password: login?.password ?? given.password ?? '',
    country,
    language,
    firstName: given.firstName,
    lastName: given.lastName,
    phone: nationalNumber(given.phoneNumber),
    intentions: isFreelancer ? ['Interim', 'Freelance'] : ['Interim'],
    note: 'Registered here',
    isNewcomer: true,
    birthday: String(given.dateOfBirth).slice(0, 10),
    address: {
      ...given.address,
      bus: given.address.bus ?? undefined,
      country: given.address.country as Country,
      id: world.newId(),
    },
    invitation: code ? { code, at: call.sandbox.clock.day() } : undefined,
    profile: {},
    extraData: {},
  };
  world.people.push(candidate);
  return { candidateId: candidate.id };
}
