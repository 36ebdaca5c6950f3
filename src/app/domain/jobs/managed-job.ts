import type { ShiftPart } from '#core/common/dates/shift-timing';
import type { CandidateStatute } from '#core/common/work/candidate-kinds';
import type { CandidateType } from '#core/common/work/candidate-type';
import type { JobType } from '#core/common/work/job-kinds';
import type { CodeType } from '#core/common/money/wage-codes';
import type { CandidateRecord } from '#core/models/candidate-record';
import type { JobShift } from '#core/models/job-shift';
import type { Job } from './job';

/** How many people a shift or a job wants, and how far they are. */
type Counts = 'wanted' | 'accepted' | 'selected' | 'offered' | 'interested';

/** A shift as a customer manages it: of the job, or of one of its candidates. */
export type ManagedShift = Readonly<
  Pick<JobShift, 'negotiationstatus'> &
    Required<
      Pick<
        JobShift,
        | Counts
        | 'id'
        | 'job'
        | 'at'
        | 'parts'
        | 'hasbreak'
        | 'nr'
        | 'status'
        | 'type'
        | 'negotiation'
        | 'candidate'
        | 'canedit'
        | 'expiry'
        | 'expiryh'
        | 'gross'
        | 'minbreak'
        | 'minshift'
        | 'mincombinedshift'
        | 'caninvitenonfavs'
        | 'hastimetoshare'
      >
    >
>;

/** Somebody who was asked for a job, or asked for it. It becomes a `Candidate`. */
export type JobCandidate = Readonly<
  Required<
    Pick<
      CandidateRecord,
      | 'id'
      | 'firstname'
      | 'lastname'
      | 'callingname'
      | 'age'
      | 'aboutpicturl'
      | 'aboutpicttinyurl'
      | 'abouttext'
      | 'statute'
      | 'type'
      | 'highlight'
      | 'why'
      | 'hascontractwithcust'
      | 'totalscore'
      | 'studenthours'
      | 'status'
      | 'negotiationInfo'
    >
  >
> &
  /** Only the Netherlands have phases. */
  Readonly<Pick<CandidateRecord, 'contractphase' | 'isCertificateUnchecked'>> & {
    readonly shifts: readonly ManagedShift[];
  };

/** What the backend tells a customer of a job. It becomes a `Job`. */
export type ManagedJob = Readonly<
  Required<
    Pick<
      Job,
      | Counts
      | 'id'
      | 'type'
      | 'target'
      | 'title'
      | 'description'
      | 'practical'
      | 'function'
      | 'functionname'
      | 'subfunction'
      | 'hasdress'
      | 'dress'
      | 'shouldbedriver'
      | 'nomedicalreq'
      | 'allownormal'
      | 'allowstudent'
      | 'allowflex'
      | 'rgph'
      | 'street'
      | 'nr'
      | 'bus'
      | 'zip'
      | 'city'
      | 'country'
      | 'latitude'
      | 'longitude'
      | 'sameloc'
      | 'carpooltime'
      | 'languages'
      | 'vehicles'
      | 'equipment'
      | 'software'
      | 'programminglanguages'
      | 'education'
      | 'instantcontracttype'
      | 'isInstantContract'
      | 'interacted'
      | 'toolate'
      | 'activeshifts'
      | 'firstexpiry'
      | 'canclosejob'
      | 'isSearch'
      | 'pastday'
    >
  >
> &
  Readonly<Pick<Job, 'candidatecriteria' | 'possibletill'>> & {
    readonly customer: number;
    readonly shifts: readonly ManagedShift[];
  };

/** One shift of an offer to one candidate. Without an offer its negotiation is -1. */
export interface OfferShift {
  readonly id?: number;
  readonly job?: number;
  readonly type?: JobType;
  readonly at: string;
  readonly parts: readonly ShiftPart[];
  readonly hasbreak: boolean;
  readonly codes: readonly FeeCode[];
  readonly candid: number;
  readonly candname: string;
  readonly candfirstname: string;
  readonly candlastname: string;
  readonly candcallingname: string;
  readonly candpicturl: string;
  readonly candpicttinyurl: string;
  readonly favoritetype: CandidateType;
  readonly contractphase: string;
  readonly identityvalidated?: 'Y' | 'N' | 'X';
  readonly subfunction: number;
  readonly functionname: string;
  readonly gross: number;
  readonly negotiation: number;
  readonly nr: number;
  readonly selected: boolean;
  readonly chosen: boolean;
  readonly target: string;
}

/** A line of a price: hours at a wage, or a share of the wage. */
export interface FeeCode {
  readonly code: number;
  readonly type: CodeType;
  readonly amount: number;
  readonly value: number;
  readonly coefficient: number;
  readonly description: string;
}

/** Whom a customer may choose for a job, and how each of its shifts suits them. */
export interface MatchingFavorite {
  readonly id: number;
  readonly type: CandidateType;
  readonly origin: string | null;
  readonly labels: readonly { readonly label: number }[];
  readonly firstname: string;
  readonly lastname: string;
  readonly callingname: string;
  readonly aboutpicttinyurl: string;
  readonly statute: CandidateStatute;
  readonly student: boolean;
  readonly studenthours: number;
  readonly score: number;
  readonly payroll: boolean;
  readonly employee: boolean;
  readonly hascontractwithcust: boolean;
  readonly searchActivitiesDisallowed: boolean;
  readonly allActivitiesDisallowed: boolean;
  readonly profilecomplete: boolean;
  readonly ready: boolean;
  readonly shifts: Readonly<
    Record<
      string,
      { readonly status: string; readonly allowed: boolean; readonly reason?: string; readonly reasonMessage?: string }
    >
  >;
}
