import { format, subYears } from 'date-fns';
import { PaymentMethod } from '#core/common/work/customer-kinds';
import { CandidateStatute } from '#core/common/work/candidate-kinds';
import type { Clock } from '../clock';
import type { Company } from './companies';
import type { Candidate, Customer, Login, Person } from './people';
import { address, type Place } from './places';

/** All of them sign in with it. */
const password = 'Welcome-1';

/** The people one can sign in as, country by country. */
export function demoPeople(clock: Clock, companies: readonly Company[]): Person[] {
  const born = (years: number, day: string) => `${format(subYears(clock.now(), years), 'yyyy')}-${day}`;
  const company = (id: number) => companies.find((one) => one.id === id)!;

  return [
    candidate('Emma Peeters', {
      id: 1001,
      country: 'BE',
      language: 'nl',
      note: 'Student with a full profile, ready to work',
      phone: '470000101',
      birthday: born(22, '04-17'),
      home: ['Naamsestraat', '61', '3000', 'Leuven', 50.8742, 4.7003],
      profile: { statute: CandidateStatute.Student, studenthours: 412 },
    }),
    candidate('Karim Benali', {
      id: 1002,
      country: 'BE',
      language: 'fr',
      note: 'Flexi-jobber with a main job',
      phone: '470000102',
      birthday: born(34, '11-02'),
      home: ['Rue de Fer', '23', '5000', 'Namur', 50.4665, 4.8662],
      profile: { statute: CandidateStatute.Flex },
    }),
    candidate('Lotte Janssens', {
      id: 1009,
      country: 'BE',
      language: 'nl',
      isNewcomer: true,
      note: 'New: identity card and bank account are missing',
      phone: '470000109',
      birthday: born(26, '02-14'),
      home: ['Mechelsestraat', '35', '3000', 'Leuven', 50.8813, 4.6985],
      profile: { statute: CandidateStatute.Normal },
    }),
    customer('Sofie Claes', {
      id: 2001,
      country: 'BE',
      language: 'nl',
      note: 'Restaurant with two places',
      phone: '470000201',
      company: company(501),
    }),
    candidate('Camille Laurent', {
      id: 1003,
      country: 'FR',
      language: 'fr',
      note: 'Works in shops and at the till',
      phone: '639980103',
      birthday: born(27, '06-30'),
      home: ['Rue Gambetta', '112', '59000', 'Lille', 50.6267, 3.0521],
      profile: { statute: CandidateStatute.Normal },
    }),
    candidate('Hugo Moreau', {
      id: 1004,
      country: 'FR',
      language: 'fr',
      brand: 'ferrowa',
      intentions: ['Interim', 'Freelance'],
      note: 'Freelancer and temp worker',
      phone: '639980104',
      birthday: born(41, '01-19'),
      home: ['Cours Lafayette', '54', '69003', 'Lyon', 45.7632, 4.8447],
      profile: { statute: CandidateStatute.Normal },
    }),
    candidate('Louise Garnier', {
      id: 1010,
      country: 'FR',
      language: 'fr',
      brand: 'ferrowa',
      intentions: ['Interim', 'Freelance'],
      note: 'Freelancer who welcomes guests',
      phone: '639980110',
      birthday: born(31, '10-11'),
      home: ['Rue Victor Hugo', '18', '69002', 'Lyon', 45.7533, 4.8293],
      profile: { statute: CandidateStatute.Normal },
    }),
    customer('Nadia Fournier', {
      id: 2003,
      country: 'FR',
      language: 'fr',
      note: 'Grocery store in the city',
      phone: '639980203',
      company: company(502),
    }),
    customer('Julien Mercier', {
      id: 2004,
      country: 'FR',
      language: 'fr',
      brand: 'ferrowa',
      intentions: ['Interim', 'Freelance'],
      note: 'Event agency that also hires freelancers',
      phone: '639980204',
      company: company(505),
    }),
    candidate('Daan de Vries', {
      id: 1006,
      country: 'NL',
      language: 'nl',
      note: 'Order picker, evenings and weekends',
      phone: '612000106',
      birthday: born(19, '09-08'),
      home: ['Javastraat', '90', '1094 HL', 'Amsterdam', 52.3637, 4.9389],
      profile: { statute: CandidateStatute.Student, contractProposedAt: clock.day(-1) },
    }),
    candidate('Priya Sharma', {
      id: 1005,
      country: 'NL',
      language: 'en',
      note: 'Reads the app in English',
      phone: '612000105',
      birthday: born(29, '12-12'),
      home: ['Oudegracht', '208', '3511 NR', 'Utrecht', 52.0886, 5.1214],
      profile: {
        statute: CandidateStatute.Normal,
        contractphase: 'B',
        contracttype: 'W',
        contractenddate: clock.day(120),
        hoursperweek: 24,
      },
    }),
    customer('Ruben Bakker', {
      id: 2002,
      country: 'NL',
      language: 'nl',
      note: 'Warehouse with early shifts',
      phone: '612000202',
      // Pays afterwards, so good people can be his top workers.
      profile: { paymentmethod: PaymentMethod.PostPaid },
      company: company(503),
    }),
    candidate('Lena Hoffmann', {
      id: 1007,
      country: 'DE',
      language: 'de',
      note: 'Student, serves breakfast before lectures',
      phone: '1713920107',
      birthday: born(24, '03-05'),
      home: ['Venloer Straße', '241', '50823', 'Köln', 50.9493, 6.9198],
      profile: { statute: CandidateStatute.Student, asksForWeek: true },
    }),
    candidate('Murat Yıldız', {
      id: 1008,
      country: 'DE',
      language: 'de',
      note: 'Experienced cook, part-time',
      phone: '1713920108',
      birthday: born(38, '08-21'),
      home: ['Friedrichstraße', '15', '53111', 'Bonn', 50.7362, 7.0996],
      profile: { statute: CandidateStatute.Normal, nationality: 'TR', asksForWeek: true },
    }),
    customer('Katrin Becker', {
      id: 2005,
      country: 'DE',
      language: 'de',
      note: 'Hotel on the river',
      phone: '1713920205',
      company: company(504),
    }),
  ];
}

/** What most of them have in common can be left out. */
type Given<P extends Person> = Omit<
  P,
  keyof Login | 'role' | 'firstName' | 'lastName' | 'intentions' | 'profile' | 'extraData'
> &
  Pick<P, 'id'> &
  Partial<P>;

export function candidate(
  name: string,
  { home, ...given }: Omit<Given<Candidate>, 'address'> & { home: Place },
): Candidate {
  return {
    ...common(name),
    ...given,
    role: 'candidate',
    extraData: {},
    address: address(given.id * 10, given.country, home),
  };
}

export function customer(name: string, given: Given<Customer>): Customer {
  return { ...common(name), ...given, role: 'customer' };
}

function common(name: string) {
  const [firstName, ...rest] = name.split(' ');
  return {
    firstName,
    lastName: rest.join(' '),
    email: `${firstName.toLowerCase()}@example.com`,
    password,
    brand: 'brellix',
    intentions: ['Interim'],
    profile: {},
  } as const;
}
