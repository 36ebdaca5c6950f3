import type { Subfunction } from './functions';
import { subfunctions } from './functions';
import type { Address, Country } from './places';

export interface Company {
  readonly id: number;
  readonly country: Country;
  /** The name over the door, and the one in the register. */
  name: string;
  legalName: string;
  vatNumber: string;
  enterpriseNumber: string;
  /** The registered office comes first, then the other places where people work. */
  readonly locations: Address[];
  /** The kinds of work that the company has described and signed for. */
  readonly subfunctions: CompanySubfunction[];
}

export interface CompanySubfunction {
  readonly id: number;
  readonly subfunction: Subfunction;
  state: 'A' | 'P';
  signedOn?: string;
}

/** Company numbers pass the checks of their country but belong to nobody. */
export const companies = (): Company[] => [
  {
    id: 501,
    country: 'BE',
    name: 'Brasserie Zon',
    legalName: 'Zon Horeca BV',
    vatNumber: 'BE0999000129',
    enterpriseNumber: '0999000129',
    locations: [
      {
        street: 'Vismarkt',
        number: '12',
        zipcode: '3000',
        city: 'Leuven',
        country: 'BE',
        latitude: 50.8809,
        longitude: 4.7009,
      },
      {
        street: 'Korenmarkt',
        number: '4',
        zipcode: '9000',
        city: 'Gent',
        country: 'BE',
        latitude: 51.0546,
        longitude: 3.7218,
      },
    ],
    subfunctions: offered(501, 111, 121, 122, 131),
  },
  {
    id: 502,
    country: 'FR',
    name: 'Le Petit Marché',
    legalName: 'Petit Marché SAS',
    vatNumber: 'FR29999000128',
    enterpriseNumber: '99900012800010',
    locations: [
      {
        street: 'Rue Solférino',
        number: '48',
        zipcode: '59000',
        city: 'Lille',
        country: 'FR',
        latitude: 50.6321,
        longitude: 3.0524,
      },
    ],
    subfunctions: offered(502, 211, 212, 221),
  },
  {
    id: 503,
    country: 'NL',
    name: 'Pakhuis Noord',
    legalName: 'Pakhuis Noord B.V.',
    vatNumber: 'NL999000123B01',
    enterpriseNumber: '99900012',
    locations: [
      {
        street: 'Distelweg',
        number: '85',
        zipcode: '1031 HD',
        city: 'Amsterdam',
        country: 'NL',
        latitude: 52.3951,
        longitude: 4.8966,
      },
    ],
    subfunctions: offered(503, 311, 312),
  },
  {
    id: 504,
    country: 'DE',
    name: 'Hotel Rheinblick',
    legalName: 'Rheinblick Hotel GmbH',
    vatNumber: 'DE999000121',
    enterpriseNumber: 'HRB 99012',
    locations: [
      {
        street: 'Rheingasse',
        number: '7',
        zipcode: '50676',
        city: 'Köln',
        country: 'DE',
        latitude: 50.9322,
        longitude: 6.9603,
      },
    ],
    subfunctions: offered(504, 111, 112, 121, 411),
  },
  {
    id: 505,
    country: 'FR',
    name: 'Ateliers Lumière',
    legalName: 'Ateliers Lumière SARL',
    vatNumber: 'FR11999000219',
    enterpriseNumber: '99900021900017',
    locations: [
      {
        street: 'Quai Rambaud',
        number: '30',
        zipcode: '69002',
        city: 'Lyon',
        country: 'FR',
        latitude: 45.7421,
        longitude: 4.8155,
      },
    ],
    subfunctions: offered(505, 411, 412, 132),
  },
];

function offered(company: number, ...ids: number[]): CompanySubfunction[] {
  return subfunctions
    .filter(({ id }) => ids.includes(id))
    .map((subfunction) => ({ id: company * 1000 + subfunction.id, subfunction, state: 'A', signedOn: '2025-01-15' }));
}
