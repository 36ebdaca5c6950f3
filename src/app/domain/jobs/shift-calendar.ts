import type { ShiftPart } from '#core/common/dates/shift-timing';
import type { CandidateType } from '#core/common/work/candidate-type';
import type { HireStatus } from '#core/common/work/hire-status';
import type { InstantContractType, JobType } from '#core/common/work/job-kinds';
import type { NegoStatus } from '#core/common/work/nego-status';
import type { ShiftStatus } from '#core/common/work/shift-status';

/** A shift or a job day in the customer's calendar. */
export interface ShiftCalendarEntry {
  readonly job: number;
  readonly shiftid: number;
  readonly jobtype: JobType;
  readonly status: ShiftStatus;
  readonly at: string;
  readonly sfId: number;
  readonly functionname: string;
  readonly parts: readonly ShiftPart[];
  readonly paidbreak: string;
  readonly variablehours: boolean;
  readonly gross: number;
  /** People wanted, chosen, interested, and asking for a change. */
  readonly nr: number;
  readonly selected: number;
  readonly interested: number;
  readonly totalreqchange: number;
  readonly shiftstarted: boolean;
  readonly shiftpassed: boolean;
  readonly instantcontracttype: InstantContractType;
  readonly candidates: readonly ShiftCalendarCandidate[];
}

/** As the backend sends it: where nobody has to do with a shift, the list may be missing. */
export type SentShiftEntry = Omit<ShiftCalendarEntry, 'candidates'> & Partial<Pick<ShiftCalendarEntry, 'candidates'>>;

/** Which parts of the profile are in order. */
type ProfileFlags = Readonly<
  Record<'addressok' | 'nameok' | 'identityok' | 'bankok' | 'statuteok' | 'emailok' | 'phoneok', boolean>
>;

export interface ShiftCalendarCandidate extends ProfileFlags {
  readonly id: number;
  readonly negotiation: number;
  readonly shift: number;
  /** Agreed with this person. Missing where they are those of the shift. */
  readonly parts?: readonly ShiftPart[];
  readonly firstname: string;
  readonly lastname: string;
  readonly callingname: string;
  readonly candname: string;
  readonly candphone: string;
  readonly totalscore: number;
  readonly candpicttinyurl: string;
  readonly type: CandidateType;
  readonly hascontractwithcust: boolean;
  readonly hirestatus: HireStatus;
  readonly negostatus: NegoStatus;
  readonly responded: boolean;
  readonly notificationId: number | null;
  /** Whether the declared hours may be prolonged. */
  readonly canExtend: boolean;
  readonly ready: boolean;
}

/** An interview in the customer's calendar, in minutes of the day. */
export interface MeetingCalendarEntry {
  readonly job: number;
  readonly functionname: string;
  readonly at: string;
  readonly start: number;
  readonly end: number;
  readonly meetingstarted: boolean;
  readonly candidates: readonly {
    readonly id: number;
    readonly negotiation: number;
    readonly status: string;
    readonly candpicturl: string;
    readonly type: CandidateType;
    readonly firstname: string;
    readonly lastname: string;
    readonly callingname: string;
    readonly hascontractwithcust: boolean;
  }[];
}
