/*
 * Lists the words for reference data such as languages, countries and sectors, and one for the
 * wage tables of joint committees. The vocabulary spec does not load these sets, so a mistyped
 * word here goes unnoticed by it.
 */
import type { ValueOf } from '#core/common/values/value-of';

/**
 * The words cannot be derived by lower-casing: Licenses is sent with a "c", as "licences", and the
 * last four keep underscores, as in "working_tasks". Jointcommittees and AllJointcommittees are
 * separate requests.
 */
export const MasterDataRequests = {
  Hello: 'hello',
  Languages: 'languages',
  Countries: 'countries',
  Cities: 'cities',
  Cietypes: 'cietypes',
  Jointcommittees: 'jointcommittees',
  AllJointcommittees: 'alljointcommittees',
  Holidays: 'holidays',
  HolidaysName: 'holidaysname',
  Educations: 'educations',
  Subfunctions: 'subfunctions',
  Licenses: 'licences',
  Wagetables: 'wagetables',
  Wagetablecategories: 'wagetablecategories',
  Searchcities: 'searchcities',
  References: 'references',
  Disallowedpatterns: 'disallowedpatterns',
  Disallowedreasons: 'disallowedreasons',
  Schooldayworkreasons: 'schooldayworkreasons',
  Translationlanguages: 'translationlanguages',
  Brellixcountries: 'brellixcountries',
  OcrCountries: 'ocrcountries',
  Motives: 'motives',
  Domains: 'domains',
  Workplaces: 'workplaces',
  Sectors: 'sectors',
  Inflow: 'inflow',
  Offices: 'offices',
  Customergroups: 'customergroups',
  Idcardtypes: 'idcardtypes',
  Risklevels: 'risklevels',
  DriversLicenceSections: 'driverslicencesections',
  IsStudentAllowed: 'isstudentallowed',
  WorkingTasks: 'working_tasks',
  WorkingResources: 'working_resources',
  WorkingRisks: 'working_risks',
  ExternalLmraServices: 'external_lmra_services',
} as const;
export type MasterDataRequests = ValueOf<typeof MasterDataRequests>;

export const JointcommitteesRequests = {
  GetWagetables: 'getwagetables',
} as const;
export type JointcommitteesRequests = ValueOf<typeof JointcommitteesRequests>;
