import type { ShiftPart } from '#core/common/dates/shift-timing';
import type { CustomerLinkTypes, PaymentMethod } from '#core/common/work/customer-kinds';
import type { HireStatus } from '#core/common/work/hire-status';
import type { JobTarget, JobType } from '#core/common/work/job-kinds';

/** How a customer rates a candidate, in whole stars; 0 is not rated. */
export interface ShiftScore {
  readonly score1: number;
  readonly score2: number;
  readonly score3: number;
  readonly score4: number;
  readonly score5: number;
  readonly score: number;
  readonly feedback: string;
}

/** A worked shift whose hours the customer confirms. */
export interface ShiftManageShift {
  readonly id: number;
  readonly negotiation: number;
  readonly job: number;
  readonly type: JobType;
  readonly target: JobTarget;
  readonly at: string;
  readonly parts: readonly ShiftPart[];
  /** As registered so far. */
  readonly actualparts: readonly ShiftPart[];
  readonly functionname: string;
  readonly candid: number;
  readonly candbirthday: string;
  readonly candpicturl: string;
  readonly firstname: string;
  readonly lastname: string;
  readonly callingname: string;
  readonly candname: string;
  readonly favoritetype?: CustomerLinkTypes;
  readonly isworkingfirsttime: boolean;
  readonly hirestatus: HireStatus;
  readonly score: number;
  readonly needreview: boolean;
  readonly idvalidated: boolean;
  readonly identityvalidated: 'Y' | 'N' | 'X';
  readonly identityvalidatedby: number;
  readonly gross: number;
  readonly paidbreak: string;
  readonly paymentmethod: PaymentMethod;
  readonly mealvouchermeals: boolean;
  readonly mealvoucheramount: number;
  readonly shouldbedriver: boolean;
  readonly extraone: number;
  readonly extratwo: number;
  readonly extrathree: number;
  /** Which extras the customer fills in. */
  readonly flags: Partial<
    Readonly<Record<'extra' | 'mobility' | 'temperature' | 'temp1' | 'temp2' | 'temp3' | 'mealvoucheramount', boolean>>
  >;
  readonly minshift: number;
  readonly minbreak: number;
  readonly mincombinedshift: number;
  readonly maxhoursallowed: number;
  readonly headstart?: number;
  readonly nocompliance?: unknown;
  readonly hasbreak: boolean;
  readonly allowcico: boolean;
  /** Minutes; -1 is no limit. */
  readonly timeToMarkCanAbsentAfterStart: number;
  /** Minutes; negative once it has begun. */
  readonly startsin: number;
  readonly canmarkmutualconsent: boolean;
  readonly istopper: boolean;
}

/** A hire whose hours are confirmed, and what the customer wants of this person from now on. */
export interface RatedAgain {
  readonly negotiation: number;
  readonly status: HireStatus;
  readonly istopper: boolean;
  readonly banlink: boolean;
}

/** The hire with what both sides think of each other. */
export interface RatedHire {
  readonly id: number;
  readonly candrating: ShiftScore | null;
  readonly custrating: ShiftScore | null;
  readonly favoritetype?: CustomerLinkTypes;
  readonly candtype: string;
  readonly functionname: string;
  readonly at: string;
  readonly parts: readonly ShiftPart[];
}
