import type { Call } from '../call';
import { Refusal } from '../refusal';
import type { Line } from './line';

/** Answered without a session: what somebody needs who has no account yet. */
const open = new Set([
  'candidateRegistrationBERegisterCandidate',
  'candidatesRegistrationFRRegisterCandidate',
  'candidatesRegistrationNLRegisterCandidate',
  'candidatesRegistrationDERegisterCandidate',
  'customerVerifyVerifyEmail',
  'customerVerifyVerifyPassword',
  'candidatesPhoneValidateVerifyPhoneNumber',
  'candidatesRegistrationVerifyEmail',
  'candidatesRegistrationVerifyPassword',
  'candidatesRegistrationVerifyPhoneNumber',
  'candidatesRegistrationStartPhoneVerification',
  'candidatesRegistrationCheckPhoneVerification',
  'countriesGet',
  'geoLocationGetSuggestions',
  'geoLocationGetSuggestionDetails',
  'geoLocationGetCoordinates',
  'geoLocationValidate',
]);

/** What one person may do with another's record: the operations by verb and the part of the path after the number. */
const shared = {
  'candidate with candidates': /^(GET (card|picture|qualities)|POST qualities\/endorsement)$/,
  'candidate with customers':
    /^GET (|card|logo|reviews|openinghours|subfunctions\/{sf}\/basic|candidates\/{candidateid}\/statistics\/count)$/,
  'customer with candidates': new RegExp(
    '^(GET (|card|picture|languages|qualities|ratings|certificates|educations|experience|software|socials|reviews' +
      '|programminglanguages|driverlicence/licences|vehicles|equipments|disallowedinformation|functions|strikes|workhistories' +
      '|profile/status)|PUT (certificates/{\\w+}/(approve|deny)|ratings|workhistories)' +
      '|POST (qualities/review|reviews|workhistories))(/|$)',
  ),
  'customer with customers': /^GET (card|logo)$/,
};

/** Turns away who is not signed in, and who is after somebody else's record. */
export function checkRights({ name, verb, path }: Line, given: Readonly<Record<string, unknown>>, call: Call): void {
  if (open.has(name)) return;
  const { id, role } = call.login;
  const [, owners, key, rest] = /\/(candidates|customers|users)\/\{(\w+)\}\/?(.*)$/.exec(path) ?? [];
  if (!owners || Number(given[key]) === id) return;
  const allowed = owners !== 'users' && shared[`${role} with ${owners as 'candidates' | 'customers'}`];
  if (!allowed || !allowed.test(`${verb} ${rest}`)) throw new Refusal('You have no right to see or change this.', 403);
}
