/*
 * Declares the read-only shapes that surround a timesheet. An unexported base holds what both
 * sides share; the candidate and customer variants extend it and widen its contract, each with the
 * id of the other party. The remaining shapes carry an approval, a dispute, the answer to a
 * dispute and a price breakdown. They vanish when compiled, so nothing here checks that a value
 * really fits them.
 */
import type { ApiContractType, ApiNotWorkedReason } from '#core/common/wire/rest-models/contract-models';
import type { ApiContractDay } from './contracts';
import type { ApiSlot } from './shared';

export interface ApiExpense {
  readonly id: number;
  readonly amount: number;
  readonly description: string;
  readonly files: readonly { readonly id: string | number; readonly fileUrl: string; readonly fileName: string }[];
}

export interface ApiDispute {
  readonly id: number;
  readonly worked: boolean;
  /** The hours that the customer stands by. */
  readonly slots?: readonly ApiSlot[] | null;
  readonly comment: string | null;
  readonly reason: ApiNotWorkedReason | null;
  /**
   * The expense is named by timeRegistrationExpenseId here and by id in ApiExpenseDispute, so
   * neither list can be passed where the other is expected.
   */
  readonly expenses: readonly { readonly timeRegistrationExpenseId: number; readonly comment: string }[];
}

interface Timesheet {
  readonly id: number;
  readonly worked: boolean;
  /** The hours that the candidate declared; without them the planned ones hold. */
  readonly slots?: readonly ApiSlot[] | null;
  readonly remark?: string | null;
  readonly dispute?: ApiDispute | null;
  readonly expenses: readonly ApiExpense[];
  readonly approvedAt?: string | null;
  readonly approvedBy?: string | null;
}

interface TimesheetContract {
  readonly id: number;
  readonly contractType: ApiContractType;
  readonly subfunctionId: number;
  readonly day: ApiContractDay;
}

export interface ApiCandidateTimesheet extends Timesheet {
  readonly contract: TimesheetContract & { readonly customerId: number };
}

export interface ApiCustomerTimesheet extends Timesheet {
  readonly contract: TimesheetContract & { readonly candidateId: number; readonly title: string | null };
  /** A tip. */
  readonly bonus: number | null;
  readonly hasHadADispute: boolean;
}

export interface ApiTimesheetApproval {
  readonly bonus?: number;
  readonly discountIds?: readonly number[];
}

export interface ApiTimesheetsApproval {
  /**
   * One body covers several timesheets, and unlike the approval of a single one it has no room for
   * a bonus.
   */
  readonly ids: readonly number[];
  readonly discountIds?: readonly number[];
}

export interface ApiHoursDispute {
  readonly slots: readonly ApiSlot[];
  readonly comment: string;
  readonly expenses: readonly ApiExpenseDispute[];
}

export interface ApiExpenseDispute {
  readonly id: number;
  readonly comment: string;
}

/** A dispute as its price is asked: the hours may be missing, the tip comes along. */
export interface ApiHoursDisputePricing {
  readonly comment?: string;
  readonly slots?: readonly ApiSlot[] | null;
  readonly bonus?: number;
  readonly expenses: readonly ApiExpenseDispute[];
  readonly discountIds: readonly number[];
}

export interface ApiNotWorkedDispute {
  readonly reason: ApiNotWorkedReason;
  readonly comment: string;
}

export interface ApiDisputeAnswer {
  readonly slots: readonly ApiSlot[];
  readonly answer: string;
  readonly expenses: readonly {
    /**
     * May be left out, whereas both file lists are required and have to be sent empty when there
     * is nothing in them.
     */
    readonly id?: number;
    readonly amount: number;
    readonly description: string;
    readonly fileIds: readonly (string | number)[];
    readonly temporaryFileIds: readonly string[];
  }[];
}

export interface ApiPriceLine {
  readonly amount: number;
  readonly total: number;
}

export interface ApiTimesheetPricing {
  /**
   * A line can be absent through Partial or present as null, so test for both before reading its
   * amount or total.
   */
  readonly feeBreakDown: Partial<
    Readonly<Record<'workedHours' | 'bonus' | 'expenses' | 'credit', ApiPriceLine | null>>
  >;
}
