import type { CandHighlightType, CandidateStatute } from '../../core/common/candidate-kinds';
import type { CandidateType } from '../../core/common/candidate-type';
import type { InviteWhy } from '../../core/common/invite-why';
import type { JobType } from '../../core/common/job-kinds';
import type { NegoStatus } from '../../core/common/nego-status';
import type { ShiftStatus } from '../../core/common/shift-status';
import type { CodeType } from '../../core/common/wage-codes';
import type { ShiftPart } from './shift';

type Flag = 'Y' | 'N';

/** How many people a shift or a job wants, and how far they are. */
interface Counts {
  readonly wanted: number;
  readonly accepted: number;
  readonly selected: number;
  readonly offered: number;
  readonly interested: number;
}

/** A shift as a customer manages it: of the job, or of one of its candidates. */
export interface ManagedShift extends Counts {
  readonly id: number;
  readonly job: number;
  readonly at: string;
  readonly parts: readonly ShiftPart[];
  readonly hasbreak: Flag;
  /** People needed. */
  readonly nr: number;
  readonly status: ShiftStatus;
  readonly type: JobType;
  /** 0 on the shifts of the job. */
  readonly negotiation: number;
  readonly candidate: number;
  readonly negotiationstatus?: NegoStatus;
  readonly canedit: Flag;
  /** Hours until nobody can be asked any more. */
  readonly expiry: number;
  readonly expiryh: number;
  readonly gross: number;
  readonly minbreak: number;
  readonly minshift: number;
  readonly mincombinedshift: number;
  readonly caninvitenonfavs: boolean;
  readonly hastimetoshare: boolean;
}

export interface JobCandidate {
  readonly id: number;
  readonly firstname: string;
  readonly lastname: string;
  readonly callingname: string;
  readonly age: number;
  readonly aboutpicturl: string;
  readonly aboutpicttinyurl: string;
  readonly abouttext: string;
  readonly statute: CandidateStatute;
  /** The candidate's link to the customer. */
  readonly type: CandidateType;
  readonly highlight: CandHighlightType;
  readonly why: InviteWhy;
  readonly hascontractwithcust: boolean;
  readonly totalscore: number;
  readonly studenthours: number;
  readonly contractphase: string;
  readonly status: NegoStatus;
  readonly negotiationInfo: { readonly appliedAt: string | null; readonly expiresAt: string };
  readonly shifts: readonly ManagedShift[];
}

/** What the backend tells a customer of a job. It becomes a `Job`. */
export interface ManagedJob extends Counts {
  readonly id: number;
  readonly customer: number;
  readonly type: JobType;
  readonly title: string;
  readonly function: number;
  readonly functionname: string;
  readonly subfunction: number;
  readonly interacted: number;
  readonly toolate: number;
  readonly activeshifts: number;
  readonly firstexpiry: number;
  readonly canclosejob: boolean;
  readonly isSearch: boolean;
  readonly pastday: boolean;
  readonly shifts: readonly ManagedShift[];
  readonly [detail: string]: unknown;
}

/** One shift of an offer to one candidate. Without an offer its negotiation is -1. */
export interface OfferShift {
  readonly id?: number;
  readonly job?: number;
  readonly type?: JobType;
  readonly at: string;
  readonly parts: readonly ShiftPart[];
  readonly hasbreak: Flag;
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
  readonly student: Flag;
  readonly studenthours: number;
  readonly score: number;
  readonly payroll: Flag;
  readonly employee: Flag;
  readonly hascontractwithcust: boolean;
  readonly searchActivitiesDisallowed: boolean;
  readonly allActivitiesDisallowed: boolean;
  readonly profilecomplete: Flag;
  readonly ready: Flag;
  readonly shifts: Readonly<
    Record<
      string,
      { readonly status: string; readonly allowed: boolean; readonly reason?: string; readonly reasonMessage?: string }
    >
  >;
}
