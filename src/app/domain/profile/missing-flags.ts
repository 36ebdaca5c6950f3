/*
 * Turns the lists of missing requirements in a profile status into booleans, one for each menu or
 * page, which tell where to put a mark. Fixed tables say which requirements belong to which menu
 * and page, for candidates and customers apart. Each exported function picks a table, collects the
 * missing keys of the interim and freelance profiles together and leaves the matching to flagsOf.
 * Menus look at what a complete profile lacks, pages also at what contracts lack, so a page can
 * have a mark while its menu has none.
 */
import { Country } from '#core/common/places/country';
import type { ApiProfileRequirementKey } from '#core/common/wire/rest-models/candidate-models';
import type { ApiCustomerProfileRequirementKey } from '#core/common/wire/rest-models/requirement-models';
import type { ValueOf } from '#core/common/values/value-of';
import { isDefined } from '#core/common/values/values';
import type { WorkingProfileStatus } from './profile-completeness';

/** Marks for the account menus: where something is missing. */

/** The menu that asks for the marks of its pages. */
export const CandidateProfileSection = {
  personalInfo: 'personalinfo',
  legalInfo: 'legalinfo',
  educationAndSkills: 'educationAndSkills',
} as const;
export type CandidateProfileSection = ValueOf<typeof CandidateProfileSection>;

export const CustomerProfileSection = {
  personalInfo: 'personalinfo',
  companyInformation: 'companyinformation',
} as const;
export type CustomerProfileSection = ValueOf<typeof CustomerProfileSection>;

/**
 * Item ties the tables to the requirement keys of the API, so a misspelt key doesn't compile.
 * Without it any string is accepted, which is what flagsOf works with.
 */
type Groups<Name extends string, Item extends string = string> = Readonly<Record<Name, readonly Item[]>>;
type Flags<Name extends string = string> = Readonly<Record<Name, boolean>>;
/**
 * Partial, because the names depend on the section: a caller has to expect undefined for a page
 * that belongs to another one.
 */
export type PageFlags = Partial<Flags>;

/**
 * One group for each menu. The empty group for education still yields a flag, which is always
 * false.
 */
const candidateSectionGroups: Groups<'personalInfo' | 'legalInformation' | 'education', ApiProfileRequirementKey> = {
  personalInfo: [
    'FirstAndLastName',
    'ValidatedPhoneNumber',
    'ValidatedEmailAddress',
    'DateOfBirth',
    'ValidOfficialLocation',
    'IdCardNumber',
    'IdExpiryDate',
    'IdImages',
    'Nationality',
    'CountryAndPlaceOfBirth',
    'NationalNrIfRequired',
    'ValidNationalNr',
    'CallingName',
    'SocialSecurityDocument',
    'BsnDeclarationRequired',
  ],
  legalInformation: [
    'ValidTaxInformation',
    'IbanNumber',
    'BicNumber',
    'ImageOfBankCard',
    'ValidWorkPermitIfRequired',
    'ValidResidencePermitIfRequired',
    'ValidStatute',
    'LastYearIncome',
    'RetirementRights',
    'MedicalData',
    'FlexiAgreement',
    'EducationDocument',
    'ValidSiretNumberRequired',
    'SiretDocumentRequired',
  ],
  education: [],
};

const customerSectionGroups: Groups<'personalInfo' | 'companyInformation', ApiCustomerProfileRequirementKey> = {
  personalInfo: ['FirstAndLastName', 'ValidatedPhoneNumber', 'ValidatedEmailAddress'],
  companyInformation: [
    'CommercialName',
    'CieName',
    'CieType',
    'Iban',
    'OfficialLocation',
    'WorkLocation',
    'JointCommittees',
    'TotalWorkingPeople',
    'OpeningHours',
    'CityOfImmatriculation',
    'VatNumber',
    'SubfunctionsApproved',
    'Subfunctions',
    'Safety',
    'PaymentMethod',
    'PaymentMethodSigned',
  ],
};

/**
 * Kept apart from identity so that the page for identity can be built with or without these two
 * keys.
 */
const nationalNumber: readonly ApiProfileRequirementKey[] = ['NationalNrIfRequired', 'ValidNationalNr'];
const identity: readonly ApiProfileRequirementKey[] = [
  'Nationality',
  'IdCardNumber',
  'IdExpiryDate',
  'IdImages',
  'CountryAndPlaceOfBirth',
  'DateOfBirth',
  'BsnDeclarationRequired',
  'ResidenceCardNatureCommentInvalid',
];

/**
 * A key may stand in several groups and then marks each of them: a missing BsnDeclarationRequired
 * sets both identity and bsnDeclaration. The names of the groups become the names of the flags, so
 * renaming one changes what callers receive.
 */
const candidatePages: Readonly<Record<CandidateProfileSection, Groups<string, ApiProfileRequirementKey>>> = {
  [CandidateProfileSection.personalInfo]: {
    identity: [...identity, ...nationalNumber],
    name: ['FirstAndLastName', 'CallingName'],
    phone: ['ValidatedPhoneNumber'],
    email: ['ValidatedEmailAddress'],
    address: ['ValidOfficialLocation'],
    bsnDeclaration: ['BsnDeclarationRequired'],
    socialSecurity: ['SocialSecurityDocument', ...nationalNumber],
  },
  [CandidateProfileSection.legalInfo]: {
    statute: ['ValidStatute', 'ValidSiretNumberRequired', 'SiretDocumentRequired'],
    bank: ['ImageOfBankCard', 'IbanNumber', 'BicNumber', 'FreelanceIbanNumber'],
    experience: ['RetirementRights', 'LastYearIncome'],
    taxinformation: ['ValidTaxInformation'],
    permit: ['ValidWorkPermitIfRequired', 'ValidResidencePermitIfRequired'],
    education: ['EducationDocument'],
  },
  [CandidateProfileSection.educationAndSkills]: { education: ['EducationDocument'] },
};

/**
 * A requirement that is listed in no group here sets no mark at all, as with SubfunctionsSigned.
 */
const customerPages: Readonly<Record<CustomerProfileSection, Groups<string, ApiCustomerProfileRequirementKey>>> = {
  [CustomerProfileSection.personalInfo]: {
    name: ['FirstAndLastName'],
    email: ['ValidatedEmailAddress'],
    phone: ['ValidatedPhoneNumber'],
  },
  [CustomerProfileSection.companyInformation]: {
    company: [
      'CommercialName',
      'CieName',
      'CieType',
      'Iban',
      'VatNumber',
      'EnterpriseNumber',
      'CityOfImmatriculation',
      'ZipOfImmatriculation',
    ],
    payment: ['PaymentMethod', 'PaymentMethodSigned'],
    address: ['OfficialLocation', 'WorkLocation'],
    jointCommittee: ['JointCommittees', 'TotalWorkingPeople', 'Safety'],
    functions: ['Subfunctions', 'SubfunctionsApproved'],
    openingHours: ['OpeningHours'],
  },
};

/** All that is missing for a complete profile or for contracts, each once. */
function missingKeys({ interim, freelance }: WorkingProfileStatus): string[] {
  // Either profile may be absent. For one that lacks IbanNumber for a complete profile and
  // IbanNumber and IdImages for contracts, this gives three keys, of which the Set below keeps
  // two.
  const keys = [interim, freelance]
    .filter(isDefined)
    .flatMap(({ missingSettings }) => [...missingSettings.profileComplete, ...missingSettings.contractReady]);
  return [...new Set(keys)];
}

/**
 * Leaves contractReady out of account: somebody who lacks IdImages for contracts alone sees no
 * mark at the menu, but does see one at the page.
 */
export function candidateSectionFlags(status: WorkingProfileStatus) {
  return flagsOf(candidateSectionGroups, profileKeys(status));
}

export function customerSectionFlags(status: WorkingProfileStatus) {
  return flagsOf(customerSectionGroups, profileKeys(status));
}

/** Other than the marks of the menus, those of the pages also tell what is missing for contracts alone. */
export function candidatePageFlags(
  status: WorkingProfileStatus,
  section: CandidateProfileSection,
  country: Country,
): PageFlags {
  const pages = candidatePages[section];
  // In France the national number has a page of its own.
  const isFrench = country === Country.France && section === CandidateProfileSection.personalInfo;
  // The later identity replaces the one from pages and has no national number. In France a missing
  // ValidNationalNr therefore marks socialSecurity alone, elsewhere identity as well. The copy
  // leaves the shared table as it is.
  return flagsOf(isFrench ? { ...pages, identity } : pages, missingKeys(status));
}

export function customerPageFlags(status: WorkingProfileStatus, section: CustomerProfileSection): PageFlags {
  return flagsOf(customerPages[section], missingKeys(status));
}

export { candidatePageFlags as missingGroupsInSection };

/**
 * The same key may come from both profiles. That does no harm, as flagsOf only asks whether a key
 * is present.
 */
function profileKeys({ interim, freelance }: WorkingProfileStatus): string[] {
  return [interim, freelance].filter(isDefined).flatMap(({ missingSettings }) => missingSettings.profileComplete);
}

/**
 * Every group gets a flag, true as soon as one of its items is missing. Without groups the result
 * is an empty object, and keys that no group knows are ignored.
 */
function flagsOf<Name extends string>(groups: Groups<Name> | undefined, missing: readonly string[]): Flags<Name> {
  const flags = Object.entries<readonly string[]>(groups ?? {}).map(([name, items]) => [
    name,
    items.some((item) => missing.includes(item)),
  ]);
  // Object.fromEntries forgets the exact names, hence the cast. It holds because the entries come
  // from the groups themselves.
  return Object.fromEntries(flags) as Flags<Name>;
}
