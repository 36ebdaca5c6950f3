/*
 * Keeps two independent sets of requirement words, one about vacancies and one about customer
 * profiles. In both, member name and value are the same string, so a value can also serve as a key
 * into its object. Each union type follows its object through ValueOf, so a new word goes into the
 * object alone and the type takes it up.
 */
import type { ValueOf } from '#core/common/values/value-of';

/** What a vacancy can ask of a candidate. */
export const ApiRequirementCategory = {
  DriverLicense: 'DriverLicense',
  ProfessionalCertificates: 'ProfessionalCertificates',
  Vehicles: 'Vehicles',
  Equipment: 'Equipment',
  Language: 'Language',
  Software: 'Software',
  ProgrammingLanguage: 'ProgrammingLanguage',
  CertificateOfGoodConduct: 'CertificateOfGoodConduct',
  HealthCertificate: 'HealthCertificate',
  Siret: 'Siret',
  SignedInfoDocument: 'SignedInfoDocument',
  TaxBreak: 'TaxBreak',
  SafetyShoes: 'SafetyShoes',
  SchooldayWorkReason: 'SchooldayWorkReason',
} as const;
export type ApiRequirementCategory = ValueOf<typeof ApiRequirementCategory>;

/** What can be missing from a customer's profile. */
export const ApiCustomerProfileRequirementKey = {
  FirstAndLastName: 'FirstAndLastName',
  ValidatedEmailAddress: 'ValidatedEmailAddress',
  ValidatedPhoneNumber: 'ValidatedPhoneNumber',
  OfficialLocation: 'OfficialLocation',
  WorkLocation: 'WorkLocation',
  JointCommittees: 'JointCommittees',
  TotalWorkingPeople: 'TotalWorkingPeople',
  CieName: 'CieName',
  CieType: 'CieType',
  CommercialName: 'CommercialName',
  EnterpriseNumber: 'EnterpriseNumber',
  CityOfImmatriculation: 'CityOfImmatriculation',
  ZipOfImmatriculation: 'ZipOfImmatriculation',
  OpeningHours: 'OpeningHours',
  PrimaryActivity: 'PrimaryActivity',
  Iban: 'Iban',
  VatNumber: 'VatNumber',
  Safety: 'Safety',
  SafetyDate: 'SafetyDate',
  SafetyApproved: 'SafetyApproved',
  IsApproved: 'IsApproved',
  IsAllowed: 'IsAllowed',
  Subfunctions: 'Subfunctions',
  SubfunctionsSigned: 'SubfunctionsSigned',
  SubfunctionsApproved: 'SubfunctionsApproved',
  CompanyUnit: 'CompanyUnit',
  FfaReady: 'FfaReady',
  PaymentMethod: 'PaymentMethod',
  PaymentMethodSigned: 'PaymentMethodSigned',
} as const;
/**
 * FirstAndLastName, ValidatedEmailAddress, ValidatedPhoneNumber and FfaReady are spelled the same
 * in ApiProfileRequirementKey. The compiler therefore accepts these words for either type, and
 * only the context tells whose profile they are about.
 */
export type ApiCustomerProfileRequirementKey = ValueOf<typeof ApiCustomerProfileRequirementKey>;
