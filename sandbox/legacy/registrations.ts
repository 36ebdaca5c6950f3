import { PaymentMethod } from '#core/common/work/customer-kinds';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import { demoCode } from '../rest/demo-code';
import { find } from '../world/find';
import { nationalNumber } from '../world/people';
import { address, type Country, type Language, type Place } from '../world/places';
import type { Registration } from '../world/registrations';
import type { Area } from './area';
import { findByReferral } from './customer-record';

interface CustomerAnswers {
  readonly email: string;
  readonly password?: string;
  readonly oauthtoken?: string;
  readonly language: string;
  readonly firstname: string;
  readonly lastname: string;
  readonly phone: string;
  readonly ciename: string;
  readonly commercialname: string;
  readonly vatnumber?: string;
  readonly enterprisenumber?: string;
  readonly inviteCode?: string;
  readonly title?: string;
  readonly cietype?: number | string;
}

/** The register of companies knows their address. There are candidates near each. */
const registeredOffices: Readonly<Record<Country, Place>> = {
  BE: ['Anspachlaan', '30', '1000', 'Brussel', 50.8466, 4.3528],
  NL: ['Damrak', '66', '1012 JS', 'Amsterdam', 52.3731, 4.8926],
  FR: ['Rue Mercière', '101', '69002', 'Lyon', 45.7575, 4.8324],
  DE: ['Hohe Straße', '68', '50667', 'Köln', 50.9384, 6.9569],
};

/** The record of a registration in progress, and the codes that belong to it. */
export const registrations: Area = {
  startregistration: ({ country }: { country: Country }, { world }) => {
    const id = world.newId();
    world.registrations.push({ id, country, answers: {} });
    return { id };
  },
  updateregistersteps: (given: { id: number; registration: Registration['answers'] }, { world }) => {
    find(world.registrations, given.id).answers = given.registration;
  },
  checklink: ({ referral }: { referral: string }, { asker, world }) => {
    const person = findByReferral(referral, world.people);
    const { firstName: firstname, lastName: lastname, role: domain } = person;
    if (domain === 'candidate') return { domain, candidate: { firstname, lastname } };
    const isInPool = world.dossiers.customer(person.id).pool.some(({ candidateId }) => candidateId === asker?.id);
    if (isInPool) return { message: 'link.existed' };
    return { domain, customer: { profilecomplete: 'Y', commercialname: person.company.name } };
  },
};

/** Codes by text message. Candidates and customers ask for them under the same word. */
export const registrationChecks: Area = {
  sendsmscode: ({ id }: { id: number }, { world }) => void find(world.registrations, id),
  checkcode: ({ id, code, phonenumber }: { id: number; code: string; phonenumber: string }, { world }) => {
    const registration = find(world.registrations, id);
    registration.phone = code === demoCode ? phonenumber : undefined;
    return { res: registration.phone ? { status: 'OK' } : { status: 'NOK', message: 'Code is incorrect' } };
  },
  checkemail: ({ email }: { email: string }, { world }) => {
    if (world.hasLogin(email)) throw new Refusal('emailalreadyused');
  },
  subfunctions: ({ referral }: { referral: string }, call) => {
    const { company } = findByReferral(referral, call.world.customers);
    return {
      subfunctions: company.subfunctions.map(({ subfunction }) => ({
        subfunctionid: subfunction.id,
        subfunctionname: call.say(subfunction.name),
        functionname: call.say(subfunction.function.name),
      })),
    };
  },
};

export const customerRegistrations: Area = {
  register: ({ id, customer }: { id: number; customer: CustomerAnswers }, call) => {
    const { world } = call;
    const registration = find(world.registrations, id);
    if (registration.phone !== customer.phone) throw new Refusal(refusals.phoneUnconfirmed);
    // Somebody who signed in before registering keeps that account.
    const { sub } = customer.oauthtoken ? call.sandbox.tokens.read(customer.oauthtoken) : {};
    const login = world.newcomers.find(({ id }) => String(id) === sub);
    if (!login && world.hasLogin(customer.email)) throw new Refusal(refusals.emailInUse);
    return register(registration, { ...customer, ...login }, call);
  },
  /** The bank has told who it is. */
  ravolaregister: (given: CustomerAnswers & { registrationId: number }, call) => {
    const { sandbox, world, login, language } = call;
    const registration = find(world.registrations, given.registrationId);
    const answer = register(registration, { ...given, ...login, firstname: 'Anna', lastname: 'Maes', language }, call);
    return { ...answer, accessToken: sandbox.tokens.issueTicket(login) };
  },
};

function register({ country }: Registration, given: CustomerAnswers & { id?: number }, { sandbox, world }: Call) {
  const login = world.newcomers.findIndex(({ id }) => id === given.id);
  if (login >= 0) world.newcomers.splice(login, 1);
  const id = given.id ?? world.newId();
  const companyId = world.newId();
  world.companies.push({
    id: companyId,
    country,
    name: given.commercialname,
    about: '',
    legalName: given.ciename,
    vatNumber: given.vatnumber ?? '',
    enterpriseNumber: given.enterprisenumber ?? '',
    locations: [address(world.newId(), country, registeredOffices[country])],
    subfunctions: [],
    formerSubfunctions: [],
  });
  world.people.push({
    id,
    role: 'customer',
    brand: country === 'FR' ? 'ferrowa' : 'brellix',
    email: given.email.toLowerCase(),
    password: given.password ?? '',
    country,
    language: given.language.slice(0, 2) as Language,
    firstName: given.firstname,
    lastName: given.lastname,
    phone: nationalNumber(given.phone),
    intentions: ['Interim'],
    note: 'Registered here',
    isNewcomer: true,
    invitation: given.inviteCode ? { code: given.inviteCode, at: sandbox.clock.day() } : undefined,
    profile: {
      ...(given.title && { title: given.title }),
      ...(given.cietype && { cietype: given.cietype }),
      // Nobody has asked for an account so far.
      iban: '',
      paymentmethod: PaymentMethod.NoDirectDebit,
    },
    company: find(world.companies, companyId),
  });
  return { id };
}
