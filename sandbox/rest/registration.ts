import type { ApiPoolMember } from '#api/core/models/customers';
import type { ApiWorkHistory } from '#api/nl/models/candidates';
import type { ApiCandidateRegistration } from '#api/core/models/registration';
import { getAge } from '#core/common/dates/dates';
import { checkPasswordPolicyRequirements } from '#core/common/identity/password-policy';
import { CandidateStatute } from '#core/common/work/candidate-kinds';
import type { CandidateWorklog } from '#start/registration/services/register-item';
import type { Call } from '../call';
import { enterPool } from '../legacy/candidate-links';
import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import { siret } from '../world/candidate-dossier';
import { type Candidate, isCodeOf, nationalNumber, type Profile } from '../world/people';
import type { Country, Language } from '../world/places';
import { showOpenJobs } from '../world/work/job-search';
import { tell } from '../world/work/notices';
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
    (!!email && world.hasLogin(email)) || (Boolean(number) && world.people.some((person) => person.phone === number))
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
  if (!login && world.hasLogin(email)) throw new Refusal(refusals.emailInUse[language], 418);

  if (getAge(String(given.dateOfBirth)) < 15) throw new Refusal(refusals.tooYoung[language], 418);
  if (!given.identityId && given.phoneVerificationCode !== demoCode)
    throw new Refusal(refusals.phoneUnconfirmed[language], 418);

  const { referralCode: code, origin, workHistory = [] } = { ...given, ...(given['referral'] as Referral | undefined) };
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
    profile: toProfile(given),
    extraData: {},
  };
  world.people.push(candidate);
  const customer = code && world.customers.find((one) => isCodeOf(code, one));
  if (customer) {
    enterPool(candidate.id, customer, world, origin as ApiPoolMember['origin']);
    tell(world, customer, 'CandidateRegisterdByCustomerReferrral', { by: customer, person: candidate });
    const { workHistories } = world.dossiers.candidate(candidate.id);
    for (const told of workHistory)
      workHistories.push({ ...told, id: world.newId(), customerId: customer.id, confirmedByCustomer: false });
  }
  openDossier(candidate, given, call);
  showOpenJobs(world, candidate);
  return { candidateId: candidate.id };
}

interface Referral {
  readonly referralCode: string;
  readonly origin?: string;
  /** Weeks that Dutch candidates have worked for the company before, by the kind of work. */
  readonly workHistory?: readonly Pick<ApiWorkHistory, 'subfunctionId' | 'weeks'>[];
}

/** The countries ask for it each in their own way. */
function toProfile({ callingName, ...given }: ApiCandidateRegistration): Profile {
  const statute = CandidateStatute[given['statute'] as keyof typeof CandidateStatute];
  return {
    statute: given['isStudent'] ? CandidateStatute.Student : (statute ?? CandidateStatute.Normal),
    ...(callingName && { callingname: callingName }),
    ...(given['nationality'] ? { nationality: given['nationality'] } : {}),
  };
}

function openDossier(candidate: Candidate, { siretNumber, ...given }: ApiCandidateRegistration, call: Call): void {
  const dossier = call.world.dossiers.candidate(candidate.id);
  const { clock } = call.sandbox;
  if (siretNumber) dossier.siret = { ...siret(candidate, String(siretNumber), clock), status: 'PendingDocument' };
  const { counterOthers, intention } = (given['worklog'] ?? {}) as Partial<CandidateWorklog>;
  const year = clock.now().getFullYear();
  if (counterOthers !== undefined) dossier.worklog.days.set(year, counterOthers);
  if (intention !== undefined) dossier.worklog.intentions.set(year, intention);
}
