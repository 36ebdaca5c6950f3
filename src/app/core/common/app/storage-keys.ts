import type { ValueOf } from '../values/value-of';

/** The names of what the app keeps in local storage. `actAs` lives in session storage. */
export const StorageKey = {
  userAccessToken: 'USER_accesstoken',
  userId: 'USER_id',
  userRegistrationId: 'USER_registrationId',
  userDomain: 'USER_domain',
  serverUrl: 'SERVER_url',
  /** By a tester, in place of the one that the app belongs to. */
  chosenServer: 'SERVER_chosen',
  appId: 'APP_id',
  appBuild: 'APP_build',
  appVersion: 'APP_version',
  brand: 'APP_brand',
  featureVersion: 'FEATURE_VERSION',
  platform: 'platform',
  actAs: 'actAs',
  ravolaOneTimeToken: 'ravolaOneTimeToken',
  language: 'language',
  readMessages: 'readmessages',
  interestedAlert: 'interestedalert',
  paymentAlert: 'paymentalert',
  strikeAlert: 'strikeAlert',
  acceptOfferAlert: 'acceptofferalert',
  /** Whose session has ended without them. */
  interrupted: 'interrupted',
  /** What newcomers have answered so far. */
  registration: 'REGISTRATION_progress',
  showProfileCard: 'showProfileCard',
  poolAdviceRequested: 'pooladvicerequested',
  showMore: 'showmore',
  selectedCompanyUnit: 'selectedCu',
  deviceIdLastSentToServer: 'deviceIdLastSentToServer',
  /** Messages to several people that have not reached all of them yet. */
  broadcast: 'outgoingBroadcast',
  showPoolBuilderPromoPage: 'showPoolBuilderPromoPage',
  showCustomerPoolFavorites: 'showCustomerPoolFavorites',
  showCustomerPoolPayroll: 'showCustomerPoolPayroll',
  showCustomerPoolPotentials: 'showCustomerPoolPotentials',
  showContractReadyCandidates: 'showContractReadyCandidates',
  showCandidatesWithMissingItems: 'showCandidatesWithMissingItems',
  showBlockedCandidates: 'showBlockedCandidates',
  vacanciesCandidateOverviewViewType: 'CAN_vacancies_view_pref',
} as const;
export type StorageKey = ValueOf<typeof StorageKey>;

/** What single features keep in session storage. */
export const SessionStorageKey = {
  candidateIdToEndorse: 'candidateIdToEndorse',
  /** Whose master data are kept, and in which language. */
  masterDataReader: 'masterDataReader',
  /** A company of the partner bank that registers. */
  bankUser: 'bankUser',
  unanswered: 'unanswered',
  /** Where this tab was then. */
  interrupted: 'interrupted',
  /** The way back from the screen on show. */
  screens: 'screens',
  /** A message to several people that is not sent yet. */
  broadcast: 'broadcast',
  CustomerPoolTypePillSelectedFilter: 'customerPoolTypePill',
  PoolPickerTypePillSelectedFilter: 'poolPickerTypePill',
} as const;
export type SessionStorageKey = ValueOf<typeof SessionStorageKey>;

/** What is fetched once and kept in session storage until the web view closes. */
export const SessionCacheKey = {
  inviteOrigin: 'inviteOrigin',
  languages: 'masterdata.languages',
  vehicles: 'masterdata.vehicles',
  cieTypes: 'masterdata.cieTypes',
  jointCommittees: 'masterdata.jointCommittees',
  holidays: 'masterdata.holidays',
  translationLanguages: 'masterdata.translationLanguages',
  brellixCountries: 'masterdata.brellixCountries',
  countries: 'masterdata.countries',
  educations: 'masterdata.educations',
  licenses: 'masterdata.licenses',
  disallowedPatterns: 'masterdata.disallowedPatterns',
  motives: 'masterdata.motives',
  idcardTypes: 'masterdata.idcardTypes',
  countryIdcardTypes: 'masterdata.countryIdcardTypes',
  workplaces: 'masterdata.workplaces',
  externalServices: 'masterdata.externalServices',
  schoolDayWorkReasons: 'masterdata.schoolDayWorkReasons',
  educationCategories: 'masterdata.educationCategories',
} as const;
export type SessionCacheKey = ValueOf<typeof SessionCacheKey>;
