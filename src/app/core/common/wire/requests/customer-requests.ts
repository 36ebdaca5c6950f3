/*
 * Lists the request words that concern customers: their jobs, shifts, hires, planning, profile,
 * access and work history. Each constant object is paired with a type of the same name drawn from
 * its values, and two of them have a URL string beside them. Several words occur in more than one
 * set, and because the types are built from plain literals, an equal word from another set is
 * accepted by the compiler. The choice of set is therefore a matter for the caller, not something
 * the types enforce.
 */
import type { ValueOf } from '#core/common/values/value-of';

/**
 * Older and newer forms stand side by side as separate words: Jobcands sends "jobcands" and
 * JobcandsV2 sends "jobcandsv2", and likewise for Createjob and Jobvalidation. Changing a caller
 * from one to the other is a change of request, so neither is an alias. The two names starting
 * with Fr drop that prefix on the wire: FrCancellationDetails becomes "cancellationdetails". Both
 * are listed as exceptions in the vocabulary spec.
 */
export const CustJobRequests = {
  Hello: 'hello',
  Get: 'get',
  Getfull: 'getfull',
  Getjobandshifts: 'getjobandshifts',
  Lastjobs: 'lastjobs',
  Jobshifts: 'jobshifts',
  Jobcands: 'jobcands',
  JobcandsV2: 'jobcandsv2',
  Negocanddetail: 'negocanddetail',
  Codes: 'codes',
  Jobs: 'jobs',
  Shift: 'shift',
  Shiftsfordate: 'shiftsfordate',
  Shiftsoverview: 'shiftsoverview',
  Getcandidatefornego: 'getcandidatefornego',
  Shiftforfeedback: 'shiftforfeedback',
  Createoffer: 'createoffer',
  CreateJobAndOffer: 'createjobandoffer',
  Update: 'update',
  Delete: 'delete',
  Softdeletejob: 'softdeletejob',
  Hire: 'hire',
  Invitefavorites: 'invitefavorites',
  Inviteall: 'inviteall',
  Matchjobparams: 'matchjobparams',
  Invitenonfavorites: 'invitenonfavorites',
  Gettodolistjobs: 'gettodolistjobs',
  Gettododatajobcanceled: 'gettododatajobcanceled',
  Todoresponsejobcanceled: 'todoresponsejobcanceled',
  Checkshiftslength: 'checkshiftslength',
  Jobvalidation: 'jobvalidation',
  JobvalidationV2: 'jobvalidationv2',
  Getcanddetailforinterview: 'getcanddetailforinterview',
  Cancelshift: 'cancelshift',
  Editjob: 'editjob',
  Editnego: 'editnego',
  Cancelnego: 'cancelnego',
  Cancelnegos: 'cancelnegos',
  Forceinvitecand: 'forceinvitecand',
  Creditcheck: 'creditcheck',
  Jobsforweek: 'jobsforweek',
  Candidatesbynegoid: 'candidatesbynegoid',
  Submitrating: 'submitrating',
  Submitchanges: 'submitchanges',
  Closejobs: 'closejobs',
  Candjobs: 'candjobs',
  Revokeoffer: 'revokeoffer',
  Rejectcandidate: 'rejectcandidate',
  Getnewshiftinfo: 'getnewshiftinfo',
  IdentityValidationDetail: 'identityvalidationdetail',
  ValidateIdentity: 'validateidentity',
  SetCandidateHighlightStatus: 'setcandidatehighlightstatus',
  FrGetEmploymentShiftsToCancel: 'getemploymentshiftstocancel',
  FrCancellationDetails: 'cancellationdetails',
  Shiftsinbatch: 'shiftsinbatch',
  Cand: 'cand',
  CandBasic: 'candbasic',
  Createjob: 'createjob',
  CreatejobV2: 'createjobv2',
  Getoffer: 'getoffer',
  SummaryInform: 'summaryinform',
  GetJobPrice: 'getjobprice',
} as const;
export type CustJobRequests = ValueOf<typeof CustJobRequests>;

/**
 * GetCandidate is sent as "candidate", without the "get". Editshift and Editshifts differ by one
 * letter and are separate requests, as are the plain and V2 forms of the validation before an
 * edit.
 */
export const CustShiftRequests = {
  Validateshiftbeforeedit: 'validateshiftbeforeedit',
  ValidateshiftbeforeeditV2: 'validateshiftbeforeeditv2',
  Editshift: 'editshift',
  Editshifts: 'editshifts',
  GetCandidate: 'candidate',
  Checkofferforoverlappingshifts: 'checkofferforoverlappingshifts',
} as const;
export type CustShiftRequests = ValueOf<typeof CustShiftRequests>;

/**
 * Absence and presence are two words, not one word with a flag.
 */
export const CustJobDayRequests = {
  MarkAbsent: 'markabsent',
  MarkPresent: 'markpresent',
} as const;
export type CustJobDayRequests = ValueOf<typeof CustJobDayRequests>;

/**
 * Update is sent as "savehire", the one word in this set that cannot be read off its name.
 * Elsewhere a member called Update does send "update", as in CustJobRequests, so the two are not
 * interchangeable.
 */
export const CustHireRequests = {
  Validate: 'validate',
  RecalcPrice: 'recalcprice',
  Update: 'savehire',
} as const;
export type CustHireRequests = ValueOf<typeof CustHireRequests>;

/**
 * Mixed case is part of the value, and so is the singular form. The spec checks only the words
 * inside the sets, not strings like this one.
 */
export const AvailabilityJobURL = 'AvailabilityJob';

/**
 * Creating a job, its V2 form, creating an offer and listing the jobs of a week use the same words
 * as in CustJobRequests. Deleting does not: here it is "deletejob", there "delete" or
 * "softdeletejob".
 */
export const AvailabilityJobRequest = {
  CreateJob: 'createjob',
  CreateJobV2: 'createjobv2',
  JobsForweek: 'jobsforweek',
  CreateOffer: 'createoffer',
  DeleteJob: 'deletejob',
} as const;
export type AvailabilityJobRequest = ValueOf<typeof AvailabilityJobRequest>;

/**
 * Submitchanges has the same word as in CustJobRequests. Getchanges and Setchanges are further
 * words of their own, so three members deal with changes and must be told apart by their full
 * names.
 */
export const PlanningRequests = {
  Submitchanges: 'submitchanges',
  Getcandsforjob: 'getcandsforjob',
  Getcandidateinfo: 'getcandidateinfo',
  Getallshiftsforjob: 'getallshiftsforjob',
  Getemployeesforcustomer: 'getemployeesforcustomer',
  Getjobinfoforplanning: 'getjobinfoforplanning',
  Shiftsforweek: 'shiftsforweek',
  Updatejobteam: 'updatejobteam',
  Getchanges: 'getchanges',
  Setchanges: 'setchanges',
  Getlastjobforcustandsubfunction: 'getlastjobforcustandsubfunction',
} as const;
export type PlanningRequests = ValueOf<typeof PlanningRequests>;

/**
 * Names mix several styles, such as getCustomerSubfunctionDetail with a small first letter and
 * UpdateFunctionsv2 with a small "v", but the words are the lower-cased names throughout.
 * SaveCoefficients and GetCoefficients have twins with equal words in BoCustomerRequests.
 * GetSubfunctions, GetCustomerSubfunctions and GetCustomerSubfunctionsExtended are three different
 * requests whose words begin alike.
 */
export const CustomerRequests = {
  Get: 'get',
  GetV2: 'getv2',
  Educations: 'educations',
  UpdateFields: 'updatefields',
  SaveMyStory: 'savemystory',
  UpdateLocations: 'updatelocations',
  SaveCoefficients: 'savecoefficients',
  GetCoefficients: 'getcoefficients',
  UpdateFunctions: 'updatefunctions',
  UpdateFunctionsv2: 'updatefunctionsv2',
  TryCode: 'trycode',
  SendCode: 'sendcode',
  SendVerificationEmail: 'sendverificationemail',
  UpdatePreferredLanguage: 'updatepreferredlanguage',
  SetFavorite: 'setfavorite',
  SaveFavoriteDetail: 'savefavoritedetail',
  Favorites: 'favorites',
  MinFavorites: 'minfavorites',
  FavoritesAvailability: 'favoritesavailability',
  FavoriteDetail: 'favoritedetail',
  MakeLink: 'makelink',
  GetSubfunctions: 'getsubfunctions',
  GetCustomerSubfunctions: 'getcustomersubfunctions',
  getCustomerSubfunctionDetail: 'getcustomersubfunctiondetail',
  DeleteCustomerSubfunction: 'deletecustomersubfunction',
  GetJointcommittees: 'getjointcommittees',
  getCustomerNotifications: 'getcustomernotifications',
  UpdateNotiPreferences: 'updatenotipreferences',
  HasFutureJobs: 'hasfuturejobs',
  HasContractInLastMonthOrFutureOrOpenJobs: 'hascontractinlastmonthorfutureoropenjobs',
  CandidateDetail: 'candidatedetail',
  TranslationLanguages: 'translationlanguages',
  CommercialAgreement: 'commercialagreement',
  TimingConfiguration: 'timingconfiguration',
  Invoices: 'invoices',
  PoolAdvice: 'pooladvice',
  UpdateUserPicture: 'updateuserpicture',
  UpdatePicture: 'updatepicture',
  GetMyReviews: 'getmyreviews',
  GetPendingReviews: 'getpendingreviews',
  UpdatePendingReview: 'updatependingreview',
  GetInvitedCustomers: 'getinvitedcustomers',
  GetCustomerSubfunctionsExtended: 'getcustomersubfunctionsextended',
  Delete: 'delete',
  SaveContractSettings: 'savecontractsettings',
} as const;
export type CustomerRequests = ValueOf<typeof CustomerRequests>;

/**
 * Register and Websiteregister are separate words, and so are Externalcandreview and
 * CandReviewForm. The step-by-step words for registering stand apart in RegistrationRequests.
 */
export const StartCustRequests = {
  Login: 'login',
  Logout: 'logout',
  Forgot: 'forgot',
  Changepw: 'changepw',
  Register: 'register',
  Websiteregister: 'websiteregister',
  Externalcandreview: 'externalcandreview',
  CandReviewForm: 'candreviewform',
  Verify: 'verify',
  CheckLink: 'checklink',
} as const;
export type StartCustRequests = ValueOf<typeof StartCustRequests>;

export const CustWorkHistoryURL = 'CustWorkHistory';

/**
 * A customer's history is changed with "update", while the candidate's counterpart,
 * CandWorkHistoryRequests, offers "insert" and has no update.
 */
export const CustWorkHistoryRequests = {
  Get: 'get',
  Update: 'update',
} as const;
export type CustWorkHistoryRequests = ValueOf<typeof CustWorkHistoryRequests>;
