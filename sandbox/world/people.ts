import { getCountryCodeForRegionCode } from 'awesome-phonenumber';
import { PaymentMethod } from '#core/common/work/customer-kinds';
import { ContractPhasesNL } from '#core/common/work/dutch-contracts';
import type { Company } from './companies';
import type { Address, Brand, Country, Language, Role } from './places';

/** What the identity provider knows of somebody, who may have no profile yet. */
export interface Login {
  readonly id: number;
  readonly role: Role;
  readonly brand: Brand;
  email: string;
  password: string;
  /** The number that another brand of the group has of a newcomer. */
  readonly knownPhone?: string;
}

interface Account extends Login {
  readonly country: Country;
  language: Language;
  firstName: string;
  lastName: string;
  /** The national number without its leading zero. */
  phone: string;
  intentions: readonly Intention[];
  /** What makes this person worth signing in as. */
  readonly note: string;
  profile: Profile;
  /** One of the crowd: nobody can sign in as them. */
  readonly isExtra?: boolean;
  /** The code that somebody came with, and when. */
  readonly invitation?: { readonly code: string; readonly at: string; isRewarded?: boolean };
  /** Has told no more than registration asks for, and never worked or hired. */
  readonly isNewcomer?: boolean;
}

/** How somebody wants to work, or to hire. */
export type Intention = 'Interim' | 'Freelance';

/** What the legacy record says besides, under its own names. Screens save most of it as they got it. */
export type Profile = Record<string, unknown>;

export interface Candidate extends Account {
  readonly role: 'candidate';
  /** yyyy-MM-dd */
  birthday: string;
  address: Address;
  readonly extraData: Record<string, unknown>;
  /** Hours of work that were agreed on when a student last said how many are left. */
  agreedHours?: { readonly year: number; readonly hours: number };
  /** Nobody has rated them so far. */
  readonly isUnrated?: boolean;
}

/** A customer signs in for a company. */
export interface Customer extends Account {
  readonly role: 'customer';
  readonly company: Company;
}

export type Person = Candidate | Customer;

/** Whether the platform keeps somebody from working. */
export const isBlocked = ({ profile }: Candidate): boolean => profile['allActivitiesDisallowed'] === true;

/** How long Dutch candidates have worked for the platform, in the letters of their contracts. */
export const contractPhaseOf = ({ country, profile }: Candidate): ContractPhasesNL | undefined =>
  country === 'NL' ? ((profile['contractphase'] as ContractPhasesNL | undefined) ?? ContractPhasesNL.A) : undefined;

/** Minors belong at school from Monday to Friday. */
export function isSchoolDay({ birthday }: Candidate, day: string): boolean {
  const date = new Date(day);
  const grownUp = new Date(birthday);
  grownUp.setFullYear(grownUp.getFullYear() + 18);
  return date < grownUp && date.getDay() % 6 !== 0;
}

/** Without the country's dial code and the zero before it. */
export const nationalNumber = (phone: string): string =>
  phone
    .replace(/\D/g, '')
    .replace(/^(00)?(31|32|33|49)(?=\d{9})/, '')
    .replace(/^0/, '');

/** As others dial it, wherever they are. */
export const internationalNumber = ({ phone, country, profile }: Person): string =>
  phone && `+${getCountryCodeForRegionCode(String(profile['countryphone'] ?? country))}${nationalNumber(phone)}`;

/** The code by which others find somebody, in links and as a QR code. */
export function referralOf({ firstName, id }: Person): string {
  return `${firstName.slice(0, 3).toUpperCase()}${id}`;
}

/** Customers have a second code for people whom they invite into their pool. */
export function isCodeOf(code: string, person: Person): boolean {
  return [referralOf(person), `POOL${person.id}`].includes(code.trim().toUpperCase());
}

/** The language and country of a person as one code: "nl_BE". */
export const fullLanguage = ({ language, country }: Person): string => `${language}_${country}`;

export const paymentMethodOf = ({ profile }: Customer): PaymentMethod =>
  (profile['paymentmethod'] ?? PaymentMethod.ApprovedDirectDebit) as PaymentMethod;

/** Whether the bank may take what temps cost. The Dutch say so themselves, and need an account. */
export function agreesToDebits(customer: Customer): boolean {
  const { agreeautomaticincasso: answer, iban } = customer.profile;
  return answer === undefined
    ? paymentMethodOf(customer) === PaymentMethod.ApprovedDirectDebit
    : answer === 'Y' && iban !== '';
}

/** Whether people clock in and out there, unless the company has switched it off. */
export const canClock = ({ profile }: Customer): boolean => profile['allowcico'] !== 'N';
