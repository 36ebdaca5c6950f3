import { format, subYears } from 'date-fns';
import { CandidateStatute } from '../../src/app/core/common/candidate-kinds';
import type { Clock } from '../clock';
import type { Company } from './companies';
import { address, type Address, type Brand, type Country, type Language, type Place, type Role } from './places';

/** What the identity provider knows of somebody, who may have no profile yet. */
export interface Login {
  readonly id: number;
  readonly role: Role;
  readonly brand: Brand;
  email: string;
  password: string;
}

/** What the legacy record says besides, under its own names. Screens save most of it as they got it. */
export type Profile = Record<string, unknown>;

interface Account extends Login {
  readonly country: Country;
  language: Language;
  firstName: string;
  lastName: string;
  /** The national number without its leading zero. */
  phone: string;
  /** What makes this person worth signing in as. */
  readonly note: string;
}

export interface Candidate extends Account {
  readonly role: 'candidate';
  /** yyyy-MM-dd */
  birthday: string;
  address: Address;
  profile: Profile;
}

/** A customer signs in for a company. */
export interface Customer extends Account {
  readonly role: 'customer';
  readonly company: Company;
  profile: Profile;
}

export type Person = Candidate | Customer;

export const demoPassword = 'Welcome-1';

export function people(clock: Clock, companies: readonly Company[]): Person[] {
  const born = (years: number, day: string) => `${format(subYears(clock.now(), years), 'yyyy')}-${day}`;
  const company = (id: number) => companies.find((one) => one.id === id)!;

  return [
    candidate(1001, 'BE', 'nl', 'Emma', 'Peeters', '470000101', born(22, '04-17'), {
      statute: CandidateStatute.Student,
      note: 'Student with a full profile, ready to work',
      home: ['Naamsestraat', '61', '3000', 'Leuven', 50.8742, 4.7003],
    }),
    candidate(1002, 'BE', 'fr', 'Karim', 'Benali', '470000102', born(34, '11-02'), {
      statute: CandidateStatute.Flex,
      note: 'Flexi-jobber with a main job',
      home: ['Rue de Fer', '23', '5000', 'Namur', 50.4665, 4.8662],
    }),
    customer(2001, 'BE', 'nl', 'Sofie', 'Claes', '470000201', company(501), 'Restaurant with two places'),

    candidate(1003, 'FR', 'fr', 'Camille', 'Laurent', '639980103', born(27, '06-30'), {
      statute: CandidateStatute.Normal,
      note: 'Works in shops and at the till',
      home: ['Rue Gambetta', '112', '59000', 'Lille', 50.6267, 3.0521],
    }),
    candidate(1004, 'FR', 'fr', 'Hugo', 'Moreau', '639980104', born(41, '01-19'), {
      statute: CandidateStatute.Normal,
      note: 'Freelancer and temp worker',
      brand: 'ferrowa',
      home: ['Cours Lafayette', '54', '69003', 'Lyon', 45.7632, 4.8447],
    }),
    customer(2003, 'FR', 'fr', 'Nadia', 'Fournier', '639980202', company(502), 'Grocery store in the city'),
    customer(
      2004,
      'FR',
      'fr',
      'Julien',
      'Mercier',
      '639980205',
      company(505),
      'Event agency that also hires freelancers',
      'ferrowa',
    ),

    candidate(1006, 'NL', 'nl', 'Daan', 'de Vries', '600000105', born(19, '09-08'), {
      statute: CandidateStatute.Student,
      note: 'Order picker, evenings and weekends',
      home: ['Javastraat', '90', '1094 HL', 'Amsterdam', 52.3637, 4.9389],
    }),
    candidate(1005, 'NL', 'en', 'Priya', 'Sharma', '600000106', born(29, '12-12'), {
      statute: CandidateStatute.Normal,
      note: 'Reads the app in English',
      home: ['Oudegracht', '208', '3511 NR', 'Utrecht', 52.0886, 5.1214],
    }),
    customer(2002, 'NL', 'nl', 'Ruben', 'Bakker', '600000203', company(503), 'Warehouse with early shifts'),

    candidate(1007, 'DE', 'de', 'Lena', 'Hoffmann', '1713920107', born(24, '03-05'), {
      statute: CandidateStatute.Student,
      note: 'Student, serves breakfast before lectures',
      home: ['Venloer Straße', '241', '50823', 'Köln', 50.9493, 6.9198],
    }),
    candidate(1008, 'DE', 'de', 'Murat', 'Yıldız', '1713920108', born(38, '08-21'), {
      statute: CandidateStatute.Normal,
      note: 'Experienced cook, part-time',
      home: ['Friedrichstraße', '15', '53111', 'Bonn', 50.7362, 7.0996],
    }),
    customer(2005, 'DE', 'de', 'Katrin', 'Becker', '1713920204', company(504), 'Hotel on the river'),
  ];
}

function candidate(
  id: number,
  country: Country,
  language: Language,
  firstName: string,
  lastName: string,
  phone: string,
  birthday: string,
  {
    home,
    note,
    brand = 'brellix',
    ...profile
  }: { home: Place; note: string; brand?: Brand; statute: CandidateStatute },
): Candidate {
  return {
    ...account({ id, country, brand, language, firstName, lastName, phone, note }),
    role: 'candidate',
    birthday,
    address: address(id * 10, country, home),
    profile,
  };
}

function customer(
  id: number,
  country: Country,
  language: Language,
  firstName: string,
  lastName: string,
  phone: string,
  company: Company,
  note: string,
  brand: Brand = 'brellix',
): Customer {
  return {
    ...account({ id, country, brand, language, firstName, lastName, phone, note }),
    role: 'customer',
    company,
    profile: {},
  };
}

function account(given: Omit<Account, 'role' | 'email' | 'password'>): Omit<Account, 'role'> {
  return { ...given, email: `${plain(given.firstName)}@example.com`, password: demoPassword };
}

const plain = (name: string) =>
  name
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^a-z]/g, '');
