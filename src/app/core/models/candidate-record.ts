import type { ApiSlot } from '#api/core/models/shared';
import type { NegoStatus } from '../common/work/nego-status';
import type { CandHighlightType, CandidateStatute, CandidateStippNL } from '../common/work/candidate-kinds';
import type { CandidateType } from '../common/work/candidate-type';
import type { Country } from '../common/places/country';
import type { CustomerLinkOrigin } from '../common/work/customer-kinds';
import type { DateValue } from '../common/dates/dates';
import type { ContractPhasesNL, ContractTypeNL } from '../common/work/dutch-contracts';
import type { InviteWhy } from '../common/work/invite-why';
import type { JobShift } from './job-shift';
import type { LegacyLocation } from './legacy-location';
import { UserRecord } from './user-record';

export interface CandidateLicence {
  readonly id: string;
  readonly licence: string;
  readonly selected: boolean;
  readonly country?: string;
  readonly name?: string;
  readonly sortorder?: number;
  readonly section?: string;
  readonly candidateid?: number;
  readonly dateofissue?: string;
  readonly dateofexpiry?: string;
  readonly dateofissuerequired?: boolean;
  readonly dateofexpiryrequired?: boolean;
  readonly professionalproficiency?: string;
  readonly medicalselectionexpiry?: string;
}

/** What somebody is in one of the countries that they work in. */
export interface CandidateProfile {
  readonly country: Country;
  readonly ready?: boolean;
  readonly profilecomplete?: boolean;
  readonly attr?: {
    readonly brxvalidated?: boolean;
    readonly specialisthours?: number;
    readonly brxagree?: boolean;
    readonly brxagreeterms?: boolean;
    readonly brxagreedate?: string | null;
    readonly idvalidationagreedate?: string | null;
    readonly retirementrights?: CandidateStippNL;
    readonly retirementrightsweeks?: number;
  };
}

/** A kind of work that the candidate can do. */
export interface CandidateFunction {
  readonly id: number;
  readonly name?: string;
  readonly sector?: string;
  /** The stars that the candidate gives themselves. */
  readonly own?: number;
  readonly selected?: boolean;
  readonly description?: string;
}

/** A job that the candidate did before, with what the customer thought of it. */
export interface PastJob {
  readonly id: number;
  readonly type?: string;
  readonly sector?: number;
  readonly functionname?: string;
  readonly companyname?: string;
  readonly storypict1url?: string;
  readonly shiftdate?: string;
  readonly score?: number;
  readonly feedback?: string;
  readonly hasfuturecont?: boolean;
}

/** When an answer of the candidate came, and until when the customer has time for theirs. */
export interface NegotiationInfo {
  readonly appliedAt: DateValue | null;
  readonly expiresAt: DateValue;
}

/** All that the legacy protocol tells of a candidate, to themselves or to a customer. */
export class CandidateRecord extends UserRecord {
  // Who they are and how to reach them
  declare callingname?: string;
  declare gender?: string;
  declare dateofbirth?: Date;
  declare age?: number;
  declare placeofbirth?: string;
  declare landofbirth?: string;
  declare maried?: string;
  declare nationality?: string;
  declare hasEEANationality?: boolean;
  declare officiallocation: Partial<LegacyLocation>;
  declare sameasofficialaddr?: boolean;
  declare worklocations: LegacyLocation[];
  declare aboutpicturl: string;
  declare aboutpicttinyurl: string;
  /** The same two, in the records of shifts. */
  declare candpicturl?: string;
  declare candpicttinyurl?: string;
  declare abouttext: string;
  declare interviewtext?: string;

  // Their identity papers
  declare nationalnr?: string;
  declare idcardnumber?: string;
  declare needidcardnumber?: boolean;
  declare idcardtype?: number | null;
  /** A country in three letters. */
  declare idcardissuer?: string;
  declare idexpirydate?: string | null;
  declare idfront?: string;
  declare idback?: string;
  declare idfronturl?: string;
  declare idbackurl?: string;
  declare idvalidated?: boolean;
  declare hasocr?: boolean;
  declare requiresOCRToApply?: boolean;
  /** What the last scan read, as text and as fields. */
  declare ocr?: string;
  declare ocrdata?: unknown;
  declare hasresidencepermit?: boolean;
  declare hasworkpermit?: boolean;
  declare ibanfronturl?: string;

  // How far their profile is, and what they may do
  declare ready: boolean;
  declare profilecomplete: boolean;
  declare isbrxvalidated: boolean;
  declare brxvalidated?: boolean;
  declare brxagree?: boolean;
  declare brxagreeterms?: boolean;
  declare profiles?: CandidateProfile[];
  declare profile?: CandidateProfile;
  declare complete: Readonly<Record<string, unknown>>;
  /** "Y" once agreed to. */
  declare terms: string;
  /** How much of their profile is missing, and which parts are in order, as a customer is told. */
  declare remainingsettings: number;
  declare isaddressok?: boolean;
  declare isnameok?: boolean;
  declare isidentityok?: boolean;
  declare isbankok?: boolean;
  declare isstatuteok?: boolean;
  declare allowed?: boolean;
  /** Somebody who may do nothing for now sees little more than the home. */
  declare allActivitiesDisallowed?: boolean;
  declare searchActivitiesDisallowed?: boolean;
  declare disallowedreasons?: { readonly reason: string }[];
  declare interestedalert?: boolean;
  declare paymentalert?: boolean;

  // The terms on which they work
  declare statute?: CandidateStatute;
  /** What is left of a student's hours. */
  declare studenthours?: number;
  declare twentyhoursstudent?: boolean;
  declare specialisthours: number;
  /** What German law asks of short jobs. */
  declare isBrellixOnlyEmployer?: boolean;
  declare everbeenpayroll?: boolean;
  declare wagedistraint?: boolean;
  declare taxbreak?: boolean;
  /** Null when never told, 0 when there was none. */
  declare lastyearincome?: number | null;
  /** "Y" or "N", as the choice on the screen. */
  declare hasIncome: string;
  declare stippproof?: string;
  declare stippproofurl?: string;
  declare contractphase?: ContractPhasesNL;
  declare contracttype?: ContractTypeNL;
  declare contractenddate?: string;
  declare contracttyperequestedat?: string | null;
  declare hoursperweek?: number;
  declare receivedmedicaldocument?: boolean;
  declare receivedflexdocument?: boolean;
  declare flexapprovedbyhdp?: boolean;

  // What they can do, and how they get to work
  declare languages?: unknown[];
  declare functions?: CandidateFunction[];
  declare certificates?: { readonly certificateId: number; readonly status?: string }[];
  /** A level. */
  declare education?: number;
  declare educationname?: string;
  declare educationdetail?: string;
  declare hashorecaeducation?: boolean;
  declare experience?: string;
  declare relevantsalesexperience?: number;
  declare relevanthairbeautyexperience?: number;
  declare relevantentertainmentexperience?: number;
  declare hasshoes?: boolean;
  declare shoesize?: number;
  declare hasowncar?: boolean;
  declare fulllicences: CandidateLicence[];
  declare licencefront?: string;
  declare licenceback?: string;
  declare licencefronturl?: string;
  declare licencebackurl?: string;
  /** When they declared what the licences need. */
  declare driverslicencedateofterms?: string;
  declare publictransportsubscription?: boolean;
  declare publictransportvalidation?: boolean;
  declare publictransportduration?: string;
  declare publictransportexpirationdate?: string;
  declare publictransportprice?: number;
  declare publictransportfront?: string;
  declare publictransportfronturl?: string;

  // Whom they want to work for: favourite customers, those they follow too, or all
  declare custexclusivenoti?: 'F' | 'L' | 'A';
  declare hascustomerlink?: boolean;

  // What a customer sees of them
  declare displayname?: string;
  declare statutename?: string;
  declare city1?: string;
  declare type: CandidateType;
  declare origin: CustomerLinkOrigin | null;
  declare highlight?: CandHighlightType;
  declare score?: number;
  declare score1?: number;
  declare score2?: number;
  declare score3?: number;
  declare score4?: number;
  declare score5?: number;
  declare totalscore?: number;
  declare attendancescore?: number;
  /** How well they match the job. */
  declare mscore?: number;
  declare hascontractwithcust?: boolean;
  declare hasfuturejobsforcust?: boolean;
  declare hasfuturejobswithcust?: boolean;
  declare jobs: PastJob[];
  declare sectors: unknown[];

  // What a customer noted of them
  declare labels: { id?: number; label?: number }[];
  declare team: number;
  declare teamname: string;
  declare subfunction: number;
  declare subfunctionname: string;
  declare rgph?: number;
  declare extratransportfee?: number;
  declare sendinstantcontract?: boolean;
  declare istopper?: boolean;
  declare meapplicable?: boolean;
  declare meexception?: boolean;
  declare payholidaysdouble?: boolean;

  // Their part in a job
  declare job?: number;
  declare shift?: number;
  declare negotiation?: number;
  declare status?: NegoStatus;
  declare why?: InviteWhy;
  declare negotiationInfo?: NegotiationInfo;
  /** There is no contract, because nobody has looked at the certificate in time. */
  declare isCertificateUnchecked?: boolean;
  declare shifts: JobShift[];
  declare isinstantcontract: boolean;
  declare canExtend: boolean;
  declare meetingdtlid?: number;
  declare meetingstatus?: string;
  declare caneditmeeting?: boolean;
  /** A freelancer's application, contract and its days. */
  declare applicationId?: number;
  declare componentId?: number;
  declare contract?: { readonly id: number; readonly feePerHour: number };
  declare contractDays?: {
    readonly id: number;
    readonly vacancyDayId: number;
    readonly at?: DateValue;
    readonly slots?: readonly ApiSlot[];
  }[];

  // How much they worked, and where they stand out. "fx" is a function, "subfx" a sub-function.
  declare nrjobs: number;
  declare workedminutes?: number;
  declare nrjobspersector?: number;
  declare nrjobspersectorid?: number;
  declare nrjobspersectorname?: string;
  declare nrhourspersector?: number;
  declare nrhourspersectorid?: number;
  declare nrhourspersectorname?: string;
  declare nrjobsperfx?: number;
  declare nrjobsperfxid?: number;
  declare nrjobsperfxname?: string;
  declare nrhoursperfx?: number;
  declare nrhoursperfxid?: number;
  declare nrhoursperfxname?: string;
  declare nrjobspersubfx?: number;
  declare nrjobspersubfxid?: number;
  declare nrjobspersubfxname?: string;
  declare nrhourspersubfx?: number;
  declare nrhourspersubfxid?: number;
  declare nrhourspersubfxname?: string;
  declare favforcust?: number;
  declare tooperforcust?: number;
  declare distancetowork?: number;
  declare attendanceratio?: number;
  declare goodworkexp?: number;
  declare writtenreviews?: number;
  declare cand2?: number;
}
