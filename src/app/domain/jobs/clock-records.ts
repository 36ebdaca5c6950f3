import type { AutomateAdvance } from '#core/common/work/customer-kinds';
import type { HireStatus } from '#core/common/work/hire-status';
import type { ShiftPart } from '#core/common/dates/shift-timing';

/** A shift that the candidate works or has worked, as it comes for clocking out and goes back. */
export interface ClockOutShift {
  id: number;
  negotiation: number;
  at: string | Date;
  /** The hours as planned, and as they were worked. */
  parts: ShiftPart[];
  newparts: ShiftPart[];
  minbreak: number;
  maxshift: number;
  hasbreak: boolean;
  status: HireStatus;
  nett: number;
  customer: number;
  subfunctionname: string;
  commercialname: string;
  customername: string;
  city: string;
  storypict1url: string;
  identityvalidated: 'Y' | 'N' | 'X';
  needsReview: boolean;
  isworkingfirsttime: boolean;
  showqronhometoconfirmhours: boolean;
  automateadvances: AutomateAdvance;
  isfollowed: boolean;
  flags: Readonly<Record<'mobility' | 'temperature' | 'temp1' | 'temp2' | 'temp3', boolean>>;
  /** Not every shift has it. */
  fee?: { readonly info?: { readonly paidbreak: string } };
  /** Driving, or work in heat or cold, with the kilometres or hours of each kind. Empty when nobody has chosen. */
  extratype: 'N' | 'D' | 'T' | '';
  extraone: number;
  extratwo: number;
  extrathree: number;
  /** What the candidate thinks of the customer, in whole stars; 0 is not rated. */
  score1?: number;
  score2?: number;
  score3?: number;
  score4?: number;
  score5?: number;
  rating?: number;
  score?: number;
  feedback?: string;
  showreview?: boolean;
  break?: number;
  /** Seconds. */
  workedtime?: number;
}

/** I and O begin and end the job, B begins a break, F a change of place. */
export interface CheckIn {
  readonly type: 'I' | 'B' | 'F' | 'O';
  /** Minutes of the day. */
  readonly time: number;
  readonly companyunit?: number;
  readonly companyunitname?: string;
  readonly team?: number;
  readonly teamname?: string;
}

/** What the candidate may register at this moment. */
export interface CheckInPossibilities {
  readonly allowedOptions: Readonly<
    Record<
      'canStartJob' | 'canLeaveLocation' | 'canArriveAtLocation' | 'canStartBreak' | 'canEndBreak' | 'canEndJob',
      boolean
    >
  >;
  readonly hire: {
    readonly cicowithtag: boolean;
    readonly currentTimestamp: number;
    readonly start: number;
    /** Minutes; negative once the work should have begun. */
    readonly timeBeforeContractStart: number;
    readonly at: string;
    readonly parts: readonly ShiftPart[];
    readonly minBreak: number;
    readonly workedTime: number;
    readonly breakTime: number;
    readonly lastCheckinType: CheckIn['type'] | null;
    readonly checkins: readonly CheckIn[];
    readonly nett: number;
    readonly subfunctionname: string;
    readonly commercialname: string;
    readonly storypict1url: string;
  };
}
