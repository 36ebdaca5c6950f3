import type { CandidateStatute } from '#core/common/work/candidate-kinds';
import type { AutomateAdvance, PaymentMethod } from '#core/common/work/customer-kinds';
import type { HireStatus } from '#core/common/work/hire-status';
import type { InviteWhy } from '#core/common/work/invite-why';
import type { InstantContractType, JobTarget, JobType } from '#core/common/work/job-kinds';
import type { NegoStatus } from '#core/common/work/nego-status';
import type { PaidBreakType } from '#core/common/money/paid-break';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import type { ClockOutShift } from './clock-records';

/** One shift of an offer. Its number is that of the negotiation or of the invite. */
export interface CandidateJobShift {
  id: number;
  shift: number;
  job: number;
  at: string | Date;
  parts: ShiftPart[];
  hasbreak: boolean;
  /** Missing while the candidate has not answered a vacancy. */
  status?: NegoStatus;
  /** Once there is a contract for that day. */
  hirestatus?: HireStatus;
  /** There is no contract, because the company hasn't looked at the certificate in time. */
  isCertificateUnchecked?: boolean;
  selected?: boolean;
  nett: number;
  nph: number;
  gph: number;
  /** Minutes that are left to answer or to cancel. Freelance work counts in milliseconds. */
  expiry: number;
  expires?: string | Date;
  /** The same in days and hours. */
  expiryd?: number;
  expiryh?: number;
  required: number;
  accepted: number;
  interested: number;
  jobday?: string;
}

interface CustomerOfJob {
  customer: number;
  customerid: number;
  customername: string;
  commercialname: string;
  customerfirstname: string;
  customerphone: string;
  cancallcustomer: boolean;
  customerstorypict1: string;
  customerstorypict2: string;
  customerstorypict1url: string;
  customerstorypict2url: string;
  customerstoryurl: string;
  customerstorytext: string;
  customerrating: number;
  paymentmethod: PaymentMethod;
  /** Days; -1 when nobody knows. Missing where it is not told. */
  paymentspeed?: number;
  automateadvances: AutomateAdvance;
  haslegalbenefits: boolean;
  legalbenefitstext: string;
  isfollowed: boolean;
  prevJobs: PreviousJob[];
}

interface PreviousJob {
  readonly score: number;
  readonly functionname: string;
  readonly at: string;
  readonly candidatename: string;
  readonly feedback: string;
}

interface PlaceOfJob {
  street: string;
  nr: string;
  bus: string;
  zip: string;
  city: string;
  country: string;
  sameloc: string;
  carpooltime: number;
  distance?: number;
  latitude: number;
  longitude: number;
}

interface Demands {
  hasdress: boolean;
  dress: string;
  requiresshoes: boolean;
  bxprovidessafetyshoes: boolean;
  goodConductCertificateRequired: boolean;
  requiredCertificates: number[];
  requiredDriversLicences: number[];
  languages: { readonly id: number; readonly level?: string | null }[];
  informationDocumentUrl?: string;
  infoDocNeedsSigning: boolean;
  schooldayshifts: { readonly negotiation: number }[];
  allowflex: boolean;
}

interface Wage {
  nett: number;
  nph: number;
  gph: number;
  showhourlywage: boolean;
  paidbreak: PaidBreakType;
}

/** French employment terms. */
export interface Employment {
  readonly motive: { readonly id: number; readonly name: string };
  readonly first_day: string;
  readonly last_day: string;
  readonly hours: number;
  readonly IFM: number;
  readonly probation_days: number;
  readonly replacement_function: string | null;
}

/** An offer, a vacancy or a contract as the candidate sees it. */
export interface CandidateJobDetails extends CustomerOfJob, PlaceOfJob, Demands, Wage {
  /** The number of the negotiation or the invite that was opened. */
  id: number;
  jobid: number;
  candidateid: number;
  name: string;
  description: string;
  practical: string;
  function: number;
  subfunction: number;
  customersubfunction: number;
  subfunctiontype: string;
  wtcategorydescription?: string;
  pc: string;
  type: JobType;
  target: JobTarget;
  status?: NegoStatus;
  hirestatus?: HireStatus;
  /** Looked up once the day is confirmed. */
  clocked?: readonly ShiftPart[];
  why: InviteWhy;
  at: string | Date;
  shifts: CandidateJobShift[];
  /** Looked up: the shifts are the planned days of regular work, and its contract brings more. */
  isRegular?: boolean;
  variablehours: boolean;
  mustAcceptAllDays: boolean;
  isInstantContract: boolean;
  instantContractType: InstantContractType;
  minimumShiftsToSelectForInstantContract: number;
  istopper: boolean;
  expiry: number;
  workStatute?: CandidateStatute | null;
  scores?: { readonly score: number; readonly feedback: string };
  /** Only French law asks for them. */
  employments?: Employment[];
}

/** The shifts of a vacancy that a candidate takes without waiting for an offer. */
export interface VacancyAcceptance {
  readonly job: number;
  readonly shifts: readonly Pick<CandidateJobShift, 'id' | 'at' | 'parts'>[];
  readonly negotiations: readonly { readonly id: number; readonly shift: number; readonly job: number }[];
  readonly schooldayworkreason: number;
  readonly password: string;
}

/** The job once it has been worked, with what the candidate thinks of it. */
export interface JobToRate extends CandidateJobDetails, Partial<Extras> {
  negotiation: number;
  needsreview: boolean;
  /** 0 when nobody has rated it. */
  score1: number;
  score2?: number;
  score3?: number;
  score4?: number;
  score5?: number;
  feedback?: string;
  showreview: boolean;
  tip: number;
  parts: ShiftPart[];
  /** What the candidate has complained of. */
  somethingWentWrong?: boolean;
  reason?: string;
  notAgreeText?: string;
}
type Extras = Pick<ClockOutShift, 'flags' | 'extratype' | 'extraone' | 'extratwo' | 'extrathree'>;

export interface CandidateFeedback {
  readonly score1: number;
  readonly score2: number;
  readonly score3: number;
  readonly score4: number;
  readonly score5: number;
  readonly rating: number;
  readonly feedback: string;
  readonly showreview: boolean;
  readonly somethingWentWrong?: boolean;
  readonly notAgreeText: string;
}
