/*
 * Converts timesheets and contract days from the API into the records that the review works with.
 * Two entry points serve the two sides, candidate and customer, and share toWorkedDay for the
 * hours, dispute, expenses and approval; each then adds its own fields to the contract. Dates are
 * parsed and slots placed on the way, and most missing values become undefined or an empty list,
 * so later code need not tell null from undefined there.
 */
import type { ApiCandidateContractDay, ApiContractDay } from '#api/core/models/contracts';
import type { ApiCandidateTimesheet, ApiCustomerTimesheet, ApiDispute, ApiExpense } from '#api/core/models/timesheets';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { parseApiDate } from '#core/common/dates/dates';
import type { ApiNotWorkedReason } from '#core/common/wire/rest-models/contract-models';
import { placeStops } from '#domain/time-slots/time-slot';
import type {
  CandidateTimesheet,
  NotWorkedReason,
  Timesheet,
  TimesheetContractDay,
  TimesheetDispute,
  TimesheetExpense,
} from './timesheet-records';

/**
 * Folds the reasons of the API into three. The satisfies clause makes compiling fail when the API
 * type gains a reason that has no entry here.
 */
const reasons = {
  MutualConsent: 'mutual',
  Unknown: 'noshow',
  Other: 'other',
  Ill: 'other',
  Legal: 'other',
  FailedIdValidation: 'other',
  CandidateDisallowed: 'other',
  InvalidSiret: 'other',
} as const satisfies Record<ApiNotWorkedReason, NotWorkedReason>;

/**
 * For a contract day on its own, without a timesheet; the day goes through the same toDay as in
 * toContract.
 */
export function toTimesheetContractDay(answer: ApiCandidateContractDay): TimesheetContractDay {
  const { customerId, contractId, contractType, subfunctionId, day, title } = answer;
  return {
    customerId,
    contractId,
    subfunctionId,
    contractType: fromApiContractType(contractType),
    day: toDay(day),
    title: title ?? undefined,
  };
}

export function toCandidateTimesheet(answer: ApiCandidateTimesheet): CandidateTimesheet {
  const { customerId } = answer.contract;
  // A reason that only a newer backend knows is still one.
  return { ...toWorkedDay(answer, 'other'), contract: { ...toContract(answer), customerId } };
}

export function toTimesheet(answer: ApiCustomerTimesheet): Timesheet {
  // Passes no fallback for unknown reasons, unlike the candidate's side: there such a reason
  // becomes 'other', here it stays undefined.
  const { contract, bonus, hasHadADispute } = answer;
  const { candidateId, title } = contract;
  return {
    ...toWorkedDay(answer),
    contract: { ...toContract(answer), candidateId, title },
    bonus: bonus ?? undefined,
    hasHadADispute,
  };
}

function toTimesheetDispute(answer: ApiDispute, unknownReason?: NotWorkedReason): TimesheetDispute {
  const { id, worked, slots, comment, reason, expenses } = answer;
  return {
    id,
    worked,
    slots: placeStops(slots ?? []),
    comment: comment ?? undefined,
    notWorkedReason: reason ? (reasons[reason] ?? unknownReason) : undefined,
    expenses: expenses ?? [],
  };
}

/**
 * Every expense starts as saved and undisputed, with no files waiting. Expenses named in a dispute
 * are not matched up here but stay in the dispute's own list.
 */
function toTimesheetExpenses(answer: readonly ApiExpense[] | null | undefined): TimesheetExpense[] {
  return (answer ?? []).map(({ id, amount, description, files }) => ({
    id,
    amount,
    description,
    files: files.map(({ id: fileId, fileUrl, fileName }) => ({ id: fileId, fileUrl, fileName })),
    isNewExpense: false,
    temporaryFiles: [],
    dispute: { isDisputed: false },
  }));
}

type Answer = ApiCandidateTimesheet | ApiCustomerTimesheet;

/**
 * Leaves the contract to the callers, as only they know which side's fields belong to it.
 */
function toWorkedDay(answer: Answer, unknownReason?: NotWorkedReason) {
  const { id, slots, remark, worked, dispute, expenses, approvedAt, approvedBy, contract } = answer;
  return {
    id,
    worked,
    // No hours of its own: the day went as planned.
    slots: placeStops(slots ?? contract.day.slots),
    remark: remark ?? undefined,
    dispute: dispute ? toTimesheetDispute(dispute, unknownReason) : undefined,
    expenses: toTimesheetExpenses(expenses),
    approvedAt: approvedAt ? parseApiDate(approvedAt) : undefined,
    approvedBy: approvedBy ?? undefined,
  };
}

function toContract({ contract: { id, subfunctionId, contractType, day } }: Answer) {
  return { id, subfunctionId, contractType: fromApiContractType(contractType), day: toDay(day) };
}

/**
 * Used for the planned day, whose slots must be present: toWorkedDay falls back on the same slots
 * when a timesheet has none.
 */
function toDay({ id, at, slots }: ApiContractDay) {
  return { id, at: parseApiDate(at), slots: placeStops(slots) };
}

/** "FixedFreelance" and its like are work of freelancers, all else that of temps. */
function fromApiContractType(type: string): CustomerContractType {
  // Compares the ending, with its capital: 'FixedFreelance' is Freelance, while a type that merely
  // starts with the word, or one not known yet, becomes Interim.
  return type.endsWith('Freelance') ? CustomerContractType.Freelance : CustomerContractType.Interim;
}
