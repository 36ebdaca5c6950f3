/*
 * Lists the request words that concern candidates, grouped into constant objects, with URL strings
 * beside some of the groups. Each object shares its name with a type drawn from its values, so one
 * import serves both as a value and as a type. Code should refer to the member and not retype the
 * word, since a few words differ from their names. The vocabulary spec compares names and words
 * and has to be told of each new difference.
 */
import type { ValueOf } from '#core/common/values/value-of';

export const CandJobURL = 'candjob';

/**
 * Two words here break the lower-case rule: VacanciesOverview gains a "get" and becomes
 * "getvacanciesoverview", while GetMessages loses its own and becomes "messages". Deriving the
 * word from the name would send something else for these. The capitals within names are uneven
 * (Getjobdetails beside GetJobDetailsForFeedback), but that has no effect on the lower-case words.
 */
export const CandJobRequests = {
  VacanciesByDate: 'vacanciesbydate',
  VacanciesOverview: 'getvacanciesoverview',
  VacanciesById: 'vacanciesbyid',
  VacancyDetails: 'vacancydetails',
  Shiftsoverview: 'shiftsoverview',
  Applications: 'applications',
  HiresByDate: 'hiresbydate',
  Getjobdetails: 'getjobdetails',
  GetJobDetailsForFeedback: 'getjobdetailsforfeedback',
  Todolist: 'todolist',
  Todoreasons: 'todoreasons',
  Cancelcontract: 'cancelcontract',
  Submitfeedback: 'submitfeedback',
  Requestjobvacancy: 'requestjobvacancy',
  Checkcredit: 'checkcredit',
  Respondeditnego: 'respondeditnego',
  Respondcancelnego: 'respondcancelnego',
  Pendingshift: 'pendingshift',
  PendingShifts: 'pendingshifts',
  Acceptvacancyananoffer: 'acceptvacancyananoffer',
  AcceptVacancyAsAnOfferV2: 'acceptvacancyasanofferv2',
  Getshiftdtlfornego: 'getshiftdtlfornego',
  Clockinout: 'clockinout',
  Shifttoclockin: 'shifttoclockin',
  Shifttoclockout: 'shifttoclockout',
  Getclockinpossibilities: 'getclockinpossibilities',
  Firstclockin: 'firstclockin',
  Clockinbreak: 'clockinbreak',
  Clockinlocationchange: 'clockinlocationchange',
  Lastclockout: 'lastclockout',
  Findjobs: 'findjobs',
  Acceptoffer: 'acceptoffer',
  Declineoffer: 'declineoffer',
  Showinterest: 'showinterest',
  Notinterested: 'notinterested',
  NotInterestedAfterAll: 'notinterestedafterall',
  InfoDoc_get: 'infodoc_get',
  InfoDoc_sign: 'infodoc_sign',
  GetMessages: 'messages',
  ConfirmHire: 'confirmhire',
  AcceptInstantContractVacancy: 'acceptinstantcontractvacancy',
} as const;
export type CandJobRequests = ValueOf<typeof CandJobRequests>;

/**
 * CustomerDetail and CustomersDetails give "customerdetail" and "customersdetail", which differ by
 * a single "s" in the middle; the plural name loses its last "s" on the wire. Both are valid
 * members of the type, so the compiler does not notice when one is used for the other.
 */
export const CandidateRequests = {
  Hello: 'hello',
  Get: 'get',
  Getextradata: 'getextradata',
  Saveextradata: 'saveextradata',
  Update: 'update',
  Updatefields: 'updatefields',
  Updatelanguages: 'updatelanguages',
  Updatelicences: 'updatelicences',
  Updateiban: 'updateiban',
  Updatelocation: 'updatelocation',
  Saveidcard: 'saveidcard',
  Trycode: 'trycode',
  Sendcode: 'sendcode',
  Sendverificationemail: 'sendverificationemail',
  Updatepreferredlanguage: 'updatepreferredlanguage',
  Makelink: 'makelink',
  Getcandidatelinks: 'getcandidatelinks',
  Updateprefsjobs: 'updateprefsjobs',
  UpdateAvailabilities: 'updateavailabilities',
  DeleteAvailabilities: 'deleteavailabilities',
  GetAvailabilities: 'getavailabilities',
  Deletelocation: 'deletelocation',
  Forgetaboutme: 'forgetaboutme',
  Updateabouttext: 'updateabouttext',
  Updatepicture: 'updatepicture',
  Getmyreviews: 'getmyreviews',
  Getprofile: 'getprofile',
  Schooldayworkreasons: 'schooldayworkreasons',
  Hasfuturejobs: 'hasfuturejobs',
  Verifypassword: 'verifypassword',
  Hascurrentmonthorfuturejobs: 'hascurrentmonthorfuturejobs',
  RequestFlexibleContract: 'requestflexiblecontract',
  ContractType: 'contracttype',
  GetTaxbreak: 'gettaxbreak',
  GetTaxbreakByDates: 'gettaxbreakbydates',
  CustomerDetail: 'customerdetail',
  CustomersDetails: 'customersdetail',
  UpdateIsBrellixOnlyEmployer: 'updateisbrellixonlyemployer',
  DeleteFunctionRatings: 'deletefunctionratings',
} as const;
export type CandidateRequests = ValueOf<typeof CandidateRequests>;

/**
 * MakeLink carries the same word as CandidateRequests.Makelink, "makelink", whereas MakeFollowLink
 * has a word of its own.
 */
export const CandidateLinkRoutes = {
  FollowCustomer: 'followcustomer',
  UnfollowCustomer: 'unfollowcustomer',
  FollowedCustomers: 'followedcustomers',
  MakeLink: 'makelink',
  MakeFollowLink: 'makefollowlink',
} as const;
export type CandidateLinkRoutes = ValueOf<typeof CandidateLinkRoutes>;

/**
 * The words for getting, deleting and updating availabilities also stand in CandidateRequests with
 * equal values. Changing one of them here leaves its twin there untouched, so both places need a
 * look. Only GetAvailabilitiesForPool is not repeated there.
 */
export const CandidateAvailabilityRequests = {
  GetAvailabilitiesForPool: 'getavailabilitiesforpool',
  GetAvailabilities: 'getavailabilities',
  DeleteAvailabilities: 'deleteavailabilities',
  UpdateAvailabilities: 'updateavailabilities',
} as const;
export type CandidateAvailabilityRequests = ValueOf<typeof CandidateAvailabilityRequests>;

/**
 * Written in mixed case, unlike the other URL strings of the candidate sets. The vocabulary spec
 * passes over plain strings, so a change of case here would not make it fail.
 */
export const CandWorkHistoryURL = 'CandWorkHistory';

export const CandWorkHistoryRequests = {
  Get: 'get',
  Insert: 'insert',
} as const;
export type CandWorkHistoryRequests = ValueOf<typeof CandWorkHistoryRequests>;

/**
 * Member names start with a small letter here, unlike in the neighbouring sets. The spec
 * lower-cases the whole name before comparing, so saveTaxId and "savetaxid" still agree.
 */
export const CandidateTaxRequest = {
  getTaxInformation: 'gettaxinformation',
  saveTaxInformation: 'savetaxinformation',
  saveTaxId: 'savetaxid',
} as const;
export type CandidateTaxRequest = ValueOf<typeof CandidateTaxRequest>;

export const CandidateWorklogURL = 'candidateworklog';

/**
 * Reading is split by period, a year or a week, and writing by subject, other employers or weekly
 * hours.
 */
export const CandidateWorklogRequests = {
  GetForYear: 'getforyear',
  GetForWeek: 'getforweek',
  UpdateOtherEmployers: 'updateotheremployers',
  UpdateWeeklyHours: 'updateweeklyhours',
} as const;
export type CandidateWorklogRequests = ValueOf<typeof CandidateWorklogRequests>;

export const CandidateLegalInfoURL = 'candidatelegalinfo';

/**
 * The yearly information and the yearly intention are asked for with separate words, and the
 * update is named after the work intent.
 */
export const CandidateLegalInfoRequests = {
  GetYearlyInformation: 'getyearlyinformation',
  GetYearlyIntention: 'getyearlyintention',
  UpdateWorkIntent: 'updateworkintent',
} as const;
export type CandidateLegalInfoRequests = ValueOf<typeof CandidateLegalInfoRequests>;

/**
 * "get" recurs in several sets, so the word means something only together with the set it is taken
 * from.
 */
export const GoodConductRequests = {
  Get: 'get',
  Save: 'save',
} as const;
export type GoodConductRequests = ValueOf<typeof GoodConductRequests>;
