import type { ShiftPart } from '#core/common/dates/shift-timing';
import type { ApiNotWorkedReason } from '#core/common/wire/rest-models/contract-models';

/** How a freelancer accounts for a day, and what the customer has to say. The hours are those of the hire. */
export interface Timesheet {
  hasWorked: boolean;
  remark: string;
  expenses: readonly Expense[];
  dispute?: Dispute;
  wasDisputed: boolean;
  approvedAt?: Date;
}

export interface Expense {
  readonly id: number;
  readonly amount: number;
  readonly description: string;
  /** Numbers of the uploaded receipts. */
  readonly receipts: readonly string[];
}

/** How the customer remembers the day. */
export interface Dispute {
  readonly id: number;
  readonly hasWorked: boolean;
  readonly parts?: readonly ShiftPart[];
  readonly reason?: ApiNotWorkedReason;
  readonly comment: string;
  /** What the customer doesn't want to pay for. */
  readonly expenses: readonly { readonly id: number; readonly comment: string }[];
}
