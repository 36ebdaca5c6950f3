import type { CustomerContractType } from '#core/common/work/customer-contract-type';
import type { ValueOf } from '#core/common/values/value-of';
import type { TimeSlot } from '#domain/time-slots/time-slot';

/** Both agreed, the candidate didn't come, or what the comment says. */
export type NotWorkedReason = 'mutual' | 'noshow' | 'other';

export interface TimesheetExpense {
  /** A new one has a number of its own until it is sent. */
  readonly id: number;
  /** In euros. */
  readonly amount: number;
  readonly description: string;
  readonly files: readonly { readonly id: string | number; readonly fileUrl: string; readonly fileName: string }[];
  readonly isNewExpense: boolean;
  /** Receipts that were uploaded, but belong to no stored expense yet. */
  readonly temporaryFiles: readonly {
    readonly id: string | number;
    readonly fileUrl: string;
    readonly fileName?: string;
  }[];
  readonly dispute: { readonly isDisputed: boolean; readonly disputeReason?: string };
}

/** How the other side remembers the day. */
export interface TimesheetDispute {
  readonly id: number;
  readonly slots: readonly TimeSlot[];
  readonly worked: boolean;
  readonly comment?: string;
  readonly notWorkedReason?: NotWorkedReason;
  readonly expenses: readonly { readonly timeRegistrationExpenseId: number; readonly comment: string }[];
}

export interface TimesheetDay {
  readonly id: number;
  readonly at: Date;
  readonly slots: readonly TimeSlot[];
}

/** How somebody says that a day went. */
export interface DayAccount {
  readonly slots: readonly TimeSlot[];
  readonly remark?: string;
  readonly hasWorked?: boolean;
  /** What the other side says of it. */
  readonly counterPartyRemark?: string;
  readonly notWorkedReason?: NotWorkedReason;
}

export type WorkedTimesheetDay = TimesheetDay & DayAccount;

export interface TimesheetDayOverview {
  readonly planned: TimesheetDay;
  /** Once somebody says that the day went otherwise. */
  readonly worked?: WorkedTimesheetDay;
}

/** A day that waits until the candidate confirms the hours. */
export interface TimesheetContractDay {
  readonly customerId: number;
  readonly contractId: number;
  readonly contractType: CustomerContractType;
  readonly subfunctionId: number;
  readonly day: TimesheetDay;
  readonly title?: string;
}

interface TimesheetContract {
  readonly id: number;
  readonly contractType: CustomerContractType;
  readonly subfunctionId: number;
  readonly day: TimesheetDay;
}

interface WorkedDay {
  readonly id: number;
  readonly slots: readonly TimeSlot[];
  readonly remark?: string;
  readonly worked: boolean;
  readonly dispute?: TimesheetDispute;
  readonly expenses: readonly TimesheetExpense[];
  readonly approvedAt?: Date;
  readonly approvedBy?: string;
}

export interface CandidateTimesheet extends WorkedDay {
  readonly contract: TimesheetContract & { readonly customerId: number };
}

/** As the customer reads it. */
export interface Timesheet extends WorkedDay {
  readonly contract: TimesheetContract & { readonly candidateId: number; readonly title: string | null };
  /** A tip. */
  readonly bonus?: number;
  readonly hasHadADispute: boolean;
}

export const TimesheetTableDataStatus = {
  disputed: 'disputed',
  validated: 'validated',
  autoValidated: 'autoValidated',
  rejected: 'rejected',
} as const;
export type TimesheetTableDataStatus = ValueOf<typeof TimesheetTableDataStatus>;
