import { addYears, format, subYears } from 'date-fns';
import type { ApiCommunicationSettings, ApiDevice } from '#api/core/models/accounts';
import type { ApiEducation, ApiEducationDocument } from '#api/core/models/educations';
import type { ApiLocation } from '#api/core/models/locations';
import type { ApiCandidateCertificate, ApiDriverLicences, ApiIdCardAnswer, ApiPermit } from '#api/core/models/papers';
import type { ApiReview } from '#api/core/models/reviews';
import type {
  ApiCandidateLanguage,
  ApiCandidateProgrammingLanguage,
  ApiCandidateSoftware,
  ApiExperience,
  ApiFunctionRating,
  ApiQuality,
  ApiSocialAccount,
} from '#api/core/models/skills';
import type { ApiFreelanceBank, ApiInterimBank } from '#api/fr/models/bank';
import type { ApiPublicTransport, ApiResidenceCard, ApiSiret } from '#api/fr/models/candidates';
import type { ApiInvoice } from '#api/fr/models/invoices';
import type { ApiBsnDeclaration, ApiTaxBreak, ApiWorkHistory } from '#api/nl/models/candidates';
import { formatBelgianNationalNumber } from '#core/common/identity/identity-documents';
import type { ApiEquipmentType, ApiVehicleType } from '#core/common/wire/rest-models/vacancy-models';
import type { CandidateTaxInformation } from '#domain/profile/candidate-tax-service';
import type { Clock } from '../clock';
import { isOfEconomicArea } from './countries';
import type { Candidate, Person } from './people';

/** What the newer road knows of a candidate beside the person: papers, skills and settings. */
export interface CandidateDossier {
  readonly locations: ApiLocation[];
  communication: ApiCommunicationSettings;
  devices: ApiDevice[];
  followedCustomers: number[];
  /** What has to be settled at the next login: new terms, brands to share data with, an older login to join. */
  atLogin: { newTerms?: boolean; brands?: readonly string[]; olderLogin?: string };
  socials: readonly ApiSocialAccount[];

  languages: readonly ApiCandidateLanguage[];
  programmingLanguages: readonly ApiCandidateProgrammingLanguage[];
  software: readonly ApiCandidateSoftware[];
  vehicles: readonly ApiVehicleType[];
  equipment: readonly ApiEquipmentType[];
  experience: ApiExperience;
  /** Those that belong to a review have its number. */
  readonly qualities: (ApiQuality & { readonly reviewId?: number })[];
  ratings: ApiFunctionRating[];
  readonly reviews: ApiReview[];
  readonly workHistories: ApiWorkHistory[];

  hasEducations: boolean;
  sharesEducations: boolean;
  educations: ApiEducation[];
  readonly diplomas: Map<number, string>;
  educationDocument?: ApiEducationDocument;
  goodConduct?: { readonly expiresAt: string; readonly fileName: string; readonly url: string };

  idCard: ApiIdCardAnswer;
  licences: ApiDriverLicences;
  /** Information documents of companies, by the number of the job sheet. */
  readonly signedSheets: Set<number>;
  /** What was agreed to with an offer, as the older road tells it. */
  agreements: Readonly<Record<string, string>>;
  certificates: ApiCandidateCertificate[];
  residencePermit: ApiPermit;
  workPermit: ApiPermit;
  bank?: ApiInterimBank;
  /** Address of the picture of the card. */
  bankCard?: string;
  freelanceBank?: ApiFreelanceBank;

  siret?: ApiSiret;
  /** While the back office reads the document. */
  siretSentAt?: Date;
  residenceCard?: ApiResidenceCard;
  socialSecurity?: string;
  transport: ApiPublicTransport;
  invoices: readonly ApiInvoice[];

  tax: CandidateTaxInformation;
  bsn: ApiBsnDeclaration;
  taxBreaks: readonly ApiTaxBreak[];
  hasAutoBackup: boolean;
  /** What the candidate tells of other work: days by year, hours by year and week. */
  readonly worklog: {
    readonly days: Map<number, number>;
    readonly hours: Map<string, number>;
    readonly intentions: Map<number, boolean>;
  };
}

const mainLanguage = { en: 1, nl: 2, fr: 3, de: 4 };
const ibans = {
  BE: ['BE68539007547034', 'DEMOBEBB'],
  FR: ['FR7630006000011234567890189', 'DEMOFRPP'],
  NL: ['NL91ABNA0417164300', 'DEMONL2A'],
  DE: ['DE89370400440532013000', 'DEMODEFF'],
};

export function candidateDossier(candidate: Candidate, clock: Clock): CandidateDossier {
  const { id, country, firstName, lastName, address, birthday, language, intentions, isNewcomer } = candidate;
  const day = (date: Date) => format(date, 'yyyy-MM-dd');
  const [iban, bic] = ibans[country];
  const bank = { iban, bic, fullName: `${firstName} ${lastName}`, bankName: 'Demo Bank' };
  const isFreelancer = intentions.includes('Freelance');

  return {
    locations: [{ ...address, name: null, radius: 50 }],
    communication: communicationSettings(),
    devices: [],
    followedCustomers: [],
    atLogin: {},
    socials: [],

    languages: [
      { languageId: mainLanguage[language], score: 5 },
      ...(language === 'en' ? [] : [{ languageId: 1, score: 3 }]),
    ],
    programmingLanguages: [],
    software: [],
    vehicles: [],
    equipment: [],
    experience: {
      experience: '',
      relevantSalesExperience: 0,
      relevantHairBeautyExperience: 0,
      relevantEntertainmentExperience: 0,
    },
    qualities: [
      {
        id: id * 10,
        candidateId: id,
        qualityType: 'CandidateTraits',
        traits: [1, 2, 4],
        createdById: id,
        created: clock.day(-90),
        published: true,
      },
    ],
    ratings: [],
    reviews: [],
    workHistories: [],

    tax: { maritalStatus: 'S', children: 0, officialChildren: 0, church: 'none', taxBracket: 1, taxId: '' },
    hasEducations: true,
    sharesEducations: true,
    educations: [],
    diplomas: new Map(),

    idCard: isNewcomer
      ? {
          firstName,
          lastName,
          dateOfBirth: birthday,
          front: null,
          back: null,
          isValidated: false,
          nationality: candidate.profile['nationality'] as string | undefined,
        }
      : {
          firstName,
          lastName,
          gender: 'X',
          nationality: nationalityOf(candidate),
          countryOfBirth: country,
          cityOfBirth: address.city,
          dateOfBirth: birthday,
          issueDate: day(subYears(clock.now(), 4)),
          expiryDate: day(addYears(clock.now(), 6)),
          nationalNr: nationalNumber(candidate),
          number: `DEMO${id}`,
          type: 1,
          isValidated: true,
        },
    licences: { driverLicences: [] },
    signedSheets: new Set(),
    // Dutch companies let top workers take jobs at once, if those have agreed to this with an earlier contract.
    agreements: country === 'NL' && !isNewcomer ? { idvalidationagreedate: clock.day(-60) } : {},
    certificates: [],
    residencePermit: permit(candidate, clock),
    workPermit: permit(candidate, clock),
    bank: isNewcomer ? undefined : { ...bank, isOcr: false },
    freelanceBank: isFreelancer && !isNewcomer ? { ...bank, fileUrl: null } : undefined,

    siret: isFreelancer && !isNewcomer ? siret(candidate, '99900012900016', clock) : undefined,
    transport: { subscription: false, duration: null, expirationdate: null, price: null, front: null },
    invoices: isFreelancer && !isNewcomer ? invoices(id, clock) : [],

    bsn: { isValidated: !isNewcomer },
    taxBreaks: [],
    hasAutoBackup: false,
    worklog: { days: new Map(), hours: new Map(), intentions: new Map() },
  };
}

/** The countries that print it on their cards. */
function nationalNumber({ country, birthday, id }: Candidate): string | undefined {
  if (country === 'NL') return '123456782';
  if (country !== 'BE') return undefined;
  const [year, month, day] = birthday.split('-');
  const person = `${year.slice(2)}${month}${day}${String(id).slice(-3)}`;
  const check = 97 - (Number(`${Number(year) < 2000 ? '' : '2'}${person}`) % 97);
  return formatBelgianNationalNumber(`${person}${String(check).padStart(2, '0')}`);
}

const nationalityOf = ({ profile, country }: Candidate) => (profile['nationality'] as string | undefined) ?? country;

/** Who comes from outside Europe needs one, and has it unless they are new here. */
function permit(candidate: Candidate, clock: Clock): ApiPermit {
  if (isOfEconomicArea(nationalityOf(candidate))) return { isRequired: false };
  if (candidate.isNewcomer) return { isRequired: true };
  return { isRequired: true, expiresAt: clock.day(200), document: { front: null, back: null } };
}

/** The entry of a French company register. */
export function siret({ firstName, lastName, address }: Candidate, siretNumber: string, clock: Clock): ApiSiret {
  return {
    status: 'Verified',
    siretNumber,
    url: null,
    firstName,
    lastName,
    address,
    validatedOn: null,
    validatedBy: null,
    startedOn: clock.now().toISOString(),
    endedOn: null,
  };
}

export const communicationSettings = (): ApiCommunicationSettings => ({
  canSMS: true,
  quietHours: null,
  bannedNotifications: [],
});

function invoices(candidate: number, clock: Clock): ApiInvoice[] {
  return [40, 70, 100].map((days, index) => ({
    invoiceId: candidate * 100 + index,
    invoiceNumber: `F-${candidate}-${3 - index}`,
    amount: 312.5 + index * 48,
    startDate: clock.day(-days),
    payoutAt: index ? clock.day(14 - days) : null,
    expirationDate: clock.day(30 - days),
    payOutStatus: index ? 'Paid' : 'Open',
    subfunctionId: 411,
  }));
}

/** How others see somebody. */
export const fullName = ({ firstName, lastName }: Person): string => `${firstName} ${lastName}`;
