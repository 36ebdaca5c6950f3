/*
 * Maps pages to the requirements that can be put right on them, for candidates, for customers and
 * for what a vacancy asks. The keys are mostly routes, so whoever finds a missing item also knows
 * where to send people. Within each table an item stands in one section only, which means that one
 * missing item never counts as two pages to visit. Candidates have two tables that share most
 * sections and differ in where the national number belongs. The tables are plain constants, and
 * their order is the order of display, so moving an entry changes what people see.
 */
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import type { ApiProfileRequirementKey } from '#core/common/wire/rest-models/candidate-models';
import type {
  ApiCustomerProfileRequirementKey,
  ApiRequirementCategory,
} from '#core/common/wire/rest-models/requirement-models';
import type { ValueOf } from '#core/common/values/value-of';

/**
 * Item narrows the keys to those of one API type. With the default a table of any kind fits, which
 * lets the same counting code serve candidates and customers.
 */
interface ProfileSection<Item extends string = string> {
  /** Key of the section's title. */
  readonly translation: string;
  /** What can be put right there. */
  readonly items: readonly Item[];
}

/** By the page that puts the items right, in the order in which people see them. */
export type ProfileSections<Item extends string = string> = Readonly<Record<string, ProfileSection<Item>>>;

/**
 * Every candidate table has this type, so a key that the API doesn't know is refused by the
 * compiler.
 */
type CandidateSections = ProfileSections<ApiProfileRequirementKey>;

/**
 * Shared by both candidate tables, so a change here reaches France and all other countries. The
 * check with satisfies compares the items with the known keys but keeps the exact type of the
 * object, where an annotation would widen it to a record of any string. Identity is missing on
 * purpose, since its items differ between the two tables. The routes serve as keys and must have
 * different values: with two equal ones the later section would replace the earlier one.
 */
const commonSections = {
  [CandidateRoutes.name]: { translation: 'tk.name', items: ['FirstAndLastName', 'CallingName'] },
  [CandidateRoutes.personalinfoemail]: { translation: 'settings.email', items: ['ValidatedEmailAddress'] },
  [CandidateRoutes.mobile]: { translation: 'settings.mobile', items: ['ValidatedPhoneNumber'] },
  [CandidateRoutes.permits]: {
    translation: 'account.legalinformation.permits',
    items: ['ValidWorkPermitIfRequired', 'ValidResidencePermitIfRequired'],
  },
  [CandidateRoutes.bank]: {
    translation: 'settings.bank',
    items: ['BicNumber', 'IbanNumber', 'ImageOfBankCard', 'FreelanceIbanNumber'],
  },
  [CandidateRoutes.address]: { translation: 'tk.address', items: ['ValidOfficialLocation'] },
  [CandidateRoutes.proofOfRegistrationEducation]: {
    translation: 'account.legalinformation.registrationeducation',
    items: ['EducationDocument'],
  },
  [CandidateRoutes.taxInformation]: { translation: 'settings.taxinfo', items: ['ValidTaxInformation'] },
  [CandidateRoutes.experienceAndPension]: {
    translation: 'settings.experiencetitle',
    items: ['RetirementRights', 'LastYearIncome'],
  },
  [CandidateRoutes.statute]: { translation: 'tk.statute', items: ['ValidStatute', 'MedicalData', 'FlexiAgreement'] },
  [CandidateRoutes.statuteFr]: {
    translation: 'tk.misp.siret.item',
    items: ['ValidSiretNumberRequired', 'SiretDocumentRequired'],
  },
  [CandidateRoutes.bsnDeclaration]: { translation: 'settings.bsnDeclaration', items: ['BsnDeclarationRequired'] },
} satisfies CandidateSections;

/**
 * For countries where the national number is part of identity: a missing ValidNationalNr leads to
 * that page. The spread comes first, so identity is shown after the shared sections. The table for
 * France spells out its own list for identity, so an item added here has to be added there as well
 * if it applies to both.
 */
export const candidateProfileSections: CandidateSections = {
  ...commonSections,
  [CandidateRoutes.identity]: {
    translation: 'settings.identity',
    items: [
      'CountryAndPlaceOfBirth',
      'DateOfBirth',
      'Nationality',
      'NationalNrIfRequired',
      'ValidNationalNr',
      'IdCardNumber',
      'IdExpiryDate',
      'IdImages',
      'ResidenceCardNatureCommentInvalid',
    ],
  },
};

/** France, where the national number comes with a document of its own. */
export const candidateProfileSectionsSocialSecurity: CandidateSections = {
  ...commonSections,
  [CandidateRoutes.identity]: {
    translation: 'settings.identity',
    items: [
      'CountryAndPlaceOfBirth',
      'DateOfBirth',
      'Nationality',
      'IdCardNumber',
      'IdExpiryDate',
      'IdImages',
      'ResidenceCardNatureCommentInvalid',
    ],
  },
  [CandidateRoutes.socialSecurity]: {
    translation: 'settings.socialSecurity',
    items: ['SocialSecurityDocument', 'NationalNrIfRequired', 'ValidNationalNr'],
  },
};

/** What a vacancy can ask for. Its entries are named after the requirement itself. */
export const vacancyRequirementSections: ProfileSections<ApiRequirementCategory | 'WorkHistory'> = {
  [CandidateRoutes.driversLicenceV2]: { translation: '', items: ['DriverLicense'] },
  [CandidateRoutes.educationAndSkillProfessionalCertifications]: {
    translation: '',
    items: ['ProfessionalCertificates'],
  },
  [CandidateRoutes.vehicles]: { translation: '', items: ['Vehicles'] },
  [CandidateRoutes.equipments]: { translation: '', items: ['Equipment'] },
  [CandidateRoutes.educationAndSkillLanguages]: { translation: '', items: ['Language'] },
  [CandidateRoutes.educationAndSkillHardSkills]: { translation: '', items: ['Software'] },
  ProgrammingLanguage: { translation: '', items: ['ProgrammingLanguage'] },
  [CandidateRoutes.experienceAndPension]: { translation: '', items: ['WorkHistory'] },
  [CandidateRoutes.yourContract]: { translation: '', items: ['TaxBreak'] },
  [CandidateRoutes.goodConduct]: { translation: '', items: ['CertificateOfGoodConduct'] },
  [CandidateRoutes.statuteFr]: { translation: '', items: ['Siret'] },
};

/** "worklocation" and "subfunctionSigning" are no pages: they open over the page that lists what is missing. */
export const customerProfileSections: ProfileSections<ApiCustomerProfileRequirementKey> = {
  [CustomerRoutes.personalinfoname]: { translation: 'tk.name', items: ['FirstAndLastName'] },
  [CustomerRoutes.personalinfomobile]: { translation: 'settings.mobilephone', items: ['ValidatedPhoneNumber'] },
  [CustomerRoutes.personalinfoemail]: { translation: 'settings.email', items: ['ValidatedEmailAddress'] },
  [CustomerRoutes.companyinfocompany]: {
    translation: 'company.title',
    items: [
      'CieName',
      'CieType',
      'CommercialName',
      'VatNumber',
      'Iban',
      'CityOfImmatriculation',
      'ZipOfImmatriculation',
      'EnterpriseNumber',
    ],
  },
  [CustomerRoutes.companyinfoaddress]: { translation: 'tk.address', items: ['OfficialLocation'] },
  worklocation: { translation: 'tk.misp.worklocation.item', items: ['WorkLocation'] },
  [CustomerRoutes.companyinfofunctions]: {
    translation: 'company.contractdefaults',
    items: ['JointCommittees', 'TotalWorkingPeople', 'Safety'],
  },
  [CustomerRoutes.createsfx]: {
    translation: 'settings.sfxdefaults.title',
    items: ['Subfunctions', 'SubfunctionsApproved'],
  },
  subfunctionSigning: { translation: 'settings.subfunctionsigning.title', items: ['SubfunctionsSigned'] },
  [CustomerRoutes.openinghours]: {
    translation: 'tk.accountCompanyOpeningDaysAndHours.openingHoursTitle',
    items: ['OpeningHours'],
  },
  [CustomerRoutes.companyInfoPaymentMethod]: {
    translation: 'tk.customerSettings.companyMenu.paymentMethod',
    items: ['PaymentMethod', 'PaymentMethodSigned'],
  },
};

/** Tells a page that it was opened from the list of what is missing. */
export const missingPageReferrer = 'missing-page';

/**
 * An object with const values instead of an enum: code can name a member or write the plain
 * string, and the type below accepts both.
 */
export const MissingItemStatus = { done: 'DONE', pending: 'PENDING', todo: 'TODO' } as const;
/**
 * Has the same name as the object above. TypeScript keeps values and types apart, so one import
 * brings both.
 */
export type MissingItemStatus = ValueOf<typeof MissingItemStatus>;
