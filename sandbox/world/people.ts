import { format, subYears } from 'date-fns';
import type { Clock } from '../clock';
import type { Company } from './companies';
import type { Address, Brand, Country, Language } from './places';

interface Account {
  readonly id: number;
  readonly country: Country;
  readonly brand: Brand;
  language: Language;
  firstName: string;
  lastName: string;
  email: string;
  password: string;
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
}

/** A customer signs in for a company. */
export interface Customer extends Account {
  readonly role: 'customer';
  readonly company: Company;
}

export type Person = Candidate | Customer;

export const demoPassword = 'Welcome-1';

export function people(clock: Clock, companies: readonly Company[]): Person[] {
  const born = (years: number, day: string) => `${format(subYears(clock.now(), years), 'yyyy')}-${day}`;
  const company = (id: number) => companies.find((one) => one.id === id)!;

  return [
    candidate(1001, 'BE', 'nl', 'Emma', 'Peeters', '470000101', born(22, '04-17'), {
      note: 'Student with a full profile, ready to work',
      address: ['Naamsestraat', '61', '3000', 'Leuven', 50.8742, 4.7003],
    }),
    candidate(1002, 'BE', 'fr', 'Karim', 'Benali', '470000102', born(34, '11-02'), {
      note: 'Flexi-jobber with a main job',
      address: ['Rue de Fer', '23', '5000', 'Namur', 50.4665, 4.8662],
    }),
    customer(2001, 'BE', 'nl', 'Sofie', 'Claes', '470000201', company(501), 'Restaurant with two places'),

    candidate(1003, 'FR', 'fr', 'Camille', 'Laurent', '639980103', born(27, '06-30'), {
      note: 'Works in shops and at the till',
      address: ['Rue Gambetta', '112', '59000', 'Lille', 50.6267, 3.0521],
    }),
    candidate(1004, 'FR', 'fr', 'Hugo', 'Moreau', '639980104', born(41, '01-19'), {
      note: 'Freelancer and temp worker',
      brand: 'ferrowa',
      address: ['Cours Lafayette', '54', '69003', 'Lyon', 45.7632, 4.8447],
    }),
    customer(2002, 'FR', 'fr', 'Nadia', 'Fournier', '639980202', company(502), 'Grocery store in the city'),
    customer(
      2005,
      'FR',
      'fr',
      'Julien',
      'Mercier',
      '639980205',
      company(505),
      'Event agency that also hires freelancers',
      'ferrowa',
    ),

    candidate(1005, 'NL', 'nl', 'Daan', 'de Vries', '600000105', born(19, '09-08'), {
      note: 'Order picker, evenings and weekends',
      address: ['Javastraat', '90', '1094 HL', 'Amsterdam', 52.3637, 4.9389],
    }),
    candidate(1006, 'NL', 'en', 'Priya', 'Sharma', '600000106', born(29, '12-12'), {
      note: 'Reads the app in English',
      address: ['Oudegracht', '208', '3511 NR', 'Utrecht', 52.0886, 5.1214],
    }),
    customer(2003, 'NL', 'nl', 'Ruben', 'Bakker', '600000203', company(503), 'Warehouse with early shifts'),

    candidate(1007, 'DE', 'de', 'Lena', 'Hoffmann', '1713920107', born(24, '03-05'), {
      note: 'Student, serves breakfast before lectures',
      address: ['Venloer Straße', '241', '50823', 'Köln', 50.9493, 6.9198],
    }),
    candidate(1008, 'DE', 'de', 'Murat', 'Yıldız', '1713920108', born(38, '08-21'), {
      note: 'Experienced cook, part-time',
      address: ['Friedrichstraße', '15', '53111', 'Bonn', 50.7362, 7.0996],
    }),
    customer(2004, 'DE', 'de', 'Katrin', 'Becker', '1713920204', company(504), 'Hotel on the river'),
  ];
}

type Place = [street: string, number: string, zipcode: string, city: string, latitude: number, longitude: number];

function candidate(
  id: number,
  country: Country,
  language: Language,
  firstName: string,
  lastName: string,
  phone: string,
  birthday: string,
  { address, note, brand = 'brellix' }: { address: Place; note: string; brand?: Brand },
): Candidate {
  const [street, number, zipcode, city, latitude, longitude] = address;
  return {
    ...account({ id, country, brand, language, firstName, lastName, phone, note }),
    role: 'candidate',
    birthday,
    address: { street, number, zipcode, city, country, latitude, longitude },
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
  return { ...account({ id, country, brand, language, firstName, lastName, phone, note }), role: 'customer', company };
}

function account(given: Omit<Account, 'email' | 'password'>): Account {
  return { ...given, email: `${plain(given.firstName)}@example.com`, password: demoPassword };
}

const plain = (name: string) =>
  name
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^a-z]/g, '');
