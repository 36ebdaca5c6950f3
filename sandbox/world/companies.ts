import { RiskLevelId } from '#core/common/work/subfunction-kinds';
import type { Demands, Subfunction } from './functions';
import { subfunctions } from './functions';
import { address, type Address, type Country } from './places';

export interface Company {
  readonly id: number;
  readonly country: Country;
  /** The name over the door, and the one in the register. */
  name: string;
  about: string;
  legalName: string;
  vatNumber: string;
  enterpriseNumber: string;
  /** Where people can work. */
  readonly locations: Address[];
  /** Where it is registered, if that isn't the first of them. */
  office?: Address;
  /** The kinds of work that the company has described and signed for. */
  readonly subfunctions: CompanySubfunction[];
  /** Those that it has deleted: past work still goes by them. */
  readonly formerSubfunctions: CompanySubfunction[];
}

export interface CompanySubfunction {
  readonly id: number;
  readonly subfunction: Subfunction;
  state: 'A' | 'P';
  signedOn?: string;
  /** While the back office reads it. */
  sentAt?: Date;
  riskLevelId: RiskLevelId;
  /** What the company told of the work. Else what usually goes with it holds. */
  details?: JobSheetDetails;
  /** Where the company asks for more than the trade. */
  demands?: Demands;
  /** Belgian temps sign it before their first day. */
  hasInformationDocument?: boolean;
}

/** Ids are those of the lists in work-details.ts and references.ts; the rest are the company's own words. */
export interface JobSheetDetails {
  readonly workplaceId?: number;
  readonly workingTaskIds?: readonly number[];
  readonly workingTaskOther?: string;
  readonly workingResourceIds?: readonly number[];
  readonly workingResourceOther?: string;
  readonly workingRiskIds?: readonly number[];
  readonly licenceIds?: readonly number[];
  readonly certificateIds?: readonly number[];
  readonly goodConductCertificateRequired?: boolean;
  readonly qualificationDetails?: string;
  readonly isDangerousOrUnhealthy?: boolean;
  readonly isMedicalExaminationRequired?: boolean;
}

export const officeOf = ({ office, locations }: Company): Address => office ?? locations[0];

/** People can also work at the office. */
export const placeWith = (company: Company, id: number | undefined): Address | undefined =>
  [...company.locations, officeOf(company)].find((place) => place.id === id);

/** Where people work unless a job says otherwise. */
export const workplaceOf = ({ locations: [office, workplace = office] }: Company): Address => workplace;

/** Company numbers pass the checks of their country but belong to nobody. */
export const companies = (): Company[] => demoCompanies().map((company) => ({ ...company, formerSubfunctions: [] }));

const demoCompanies = (): Omit<Company, 'formerSubfunctions'>[] => [
  {
    id: 501,
    country: 'BE',
    name: 'Brasserie Zon',
    about: 'Belgian classics at the market, with a terrace that is full from noon to midnight.',
    legalName: 'Zon Horeca BV',
    vatNumber: 'BE0999000129',
    enterpriseNumber: '0999000129',
    locations: [
      address(5101, 'BE', ['Vismarkt', '12', '3000', 'Leuven', 50.8809, 4.7009]),
      address(5102, 'BE', ['Korenmarkt', '4', '9000', 'Gent', 51.0546, 3.7218]),
    ],
    subfunctions: offered(501, 111, 121, 122, 131),
  },
  {
    id: 502,
    country: 'FR',
    name: 'Le Petit Marché',
    about: 'A neighbourhood grocer with fresh bread, short queues and regulars who know our names.',
    legalName: 'Petit Marché SAS',
    vatNumber: 'FR29999000128',
    enterpriseNumber: '99900012800010',
    locations: [address(5103, 'FR', ['Rue Solférino', '48', '59000', 'Lille', 50.6321, 3.0524])],
    subfunctions: offered(502, 211, 212, 221),
  },
  {
    id: 503,
    country: 'NL',
    name: 'Pakhuis Noord',
    about: 'We pack and send webshop orders across the river, from early morning till late.',
    legalName: 'Pakhuis Noord B.V.',
    vatNumber: 'NL999000123B01',
    enterpriseNumber: '99900012',
    locations: [address(5104, 'NL', ['Distelweg', '85', '1031 HD', 'Amsterdam', 52.3951, 4.8966])],
    subfunctions: offered(503, 311, 312),
  },
  {
    id: 504,
    country: 'DE',
    name: 'Hotel Rheinblick',
    about: 'Sixty rooms, one long breakfast table and the river in front of every window.',
    legalName: 'Rheinblick Hotel GmbH',
    vatNumber: 'DE999000121',
    enterpriseNumber: 'HRB 99012',
    locations: [address(5105, 'DE', ['Rheingasse', '7', '50676', 'Köln', 50.9322, 6.9603])],
    subfunctions: offered(504, 111, 112, 121, 411),
  },
  {
    id: 505,
    country: 'FR',
    name: 'Ateliers Lumière',
    about: 'We light, build and host events for up to two thousand guests.',
    legalName: 'Ateliers Lumière SARL',
    vatNumber: 'FR11999000219',
    enterpriseNumber: '99900021900017',
    locations: [address(5106, 'FR', ['Quai Rambaud', '30', '69002', 'Lyon', 45.7421, 4.8155])],
    subfunctions: offered(505, 411, 412, 132),
  },
];

export const sheetsOf = ({ subfunctions, formerSubfunctions }: Company): CompanySubfunction[] => [
  ...subfunctions,
  ...formerSubfunctions,
];

export function offered(company: number, ...ids: readonly number[]): CompanySubfunction[] {
  return subfunctions
    .filter(({ id }) => ids.includes(id))
    .map((subfunction) => ({
      id: company * 1000 + subfunction.id,
      subfunction,
      state: 'A',
      signedOn: '2025-01-15',
      riskLevelId: RiskLevelId.NoRisk,
    }));
}
