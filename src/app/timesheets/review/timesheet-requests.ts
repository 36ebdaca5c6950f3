import type { ApiContractDayChange, ApiContractDayConfirmation } from '#api/core/models/contracts';
import type { ApiDisputeAnswer, ApiHoursDispute, ApiNotWorkedDispute } from '#api/core/models/timesheets';
import { ApiNotWorkedReason } from '#core/common/wire/rest-models/contract-models';
import { type TimeSlot, toSlotRequests } from '#domain/time-slots/time-slot';
import type { NotWorkedReason, TimesheetExpense } from './timesheet-records';

const reasons = {
  mutual: ApiNotWorkedReason.MutualConsent,
  noshow: ApiNotWorkedReason.Unknown,
  other: ApiNotWorkedReason.Other,
} as const;

export interface CandidateHours extends Partial<ApiContractDayConfirmation> {
  readonly slots: readonly TimeSlot[];
  readonly remark?: string;
}

export interface CustomerDispute extends Omit<ApiHoursDispute, 'slots'> {
  readonly slots: readonly TimeSlot[];
}

export interface Disagreement {
  readonly slots: readonly TimeSlot[];
  readonly answer: string;
  readonly expenses?: readonly TimesheetExpense[];
}

export interface CandidateDidNotWorkDetails {
  readonly reason: NotWorkedReason;
  readonly comment: string;
}

export function toContractDayConfirmRequest(expenses: readonly TimesheetExpense[]): ApiContractDayConfirmation {
  return {
    expenses: expenses.map(({ amount, temporaryFiles, description }) => ({
      amount,
      fileIds: idsOf(temporaryFiles),
      description,
    })),
  };
}

export function toContractDayConfirmAndChangeRequest(worked: CandidateHours): ApiContractDayChange {
  const { slots, remark, expenses } = worked;
  return { slots: toSlotRequests(slots), ...(remark && { remark }), ...(expenses && { expenses }) };
}

export function toTimesheetDisputeDisagreeRequest({ slots, answer, expenses = [] }: Disagreement): ApiDisputeAnswer {
  return {
    slots: toSlotRequests(slots),
    answer,
    expenses: expenses.map(({ id, isNewExpense, amount, description, files, temporaryFiles }) => ({
      // The number of a new one means nothing to the backend, or somebody else's expense.
      ...(!isNewExpense && { id }),
      amount,
      description,
      fileIds: files.map((file) => file.id),
      temporaryFileIds: idsOf(temporaryFiles),
    })),
  };
}

export function toTimesheetDisputeWorkedRequest({ slots, comment, expenses }: CustomerDispute): ApiHoursDispute {
  return { slots: toSlotRequests(slots), comment, expenses };
}

export function toTimesheetDisputeNotWorkedRequest(details: CandidateDidNotWorkDetails): ApiNotWorkedDispute {
  return { reason: reasons[details.reason], comment: details.comment };
}

const idsOf = (files: readonly { readonly id: string | number }[]) => files.map(({ id }) => String(id));
