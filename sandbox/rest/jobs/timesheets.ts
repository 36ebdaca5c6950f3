import type { ApiCandidateContractDay } from '#api/core/models/contracts';
import type { ApiSlot } from '#api/core/models/shared';
import type { ApiCandidateTimesheet, ApiCustomerTimesheet } from '#api/core/models/timesheets';
import { dateTimeToDateString } from '#core/common/dates/dates';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import { termsOf, type Negotiation } from '#sandbox/world/jobs';
import { demandHire, isHired, isUnfinished, type Hired } from '#sandbox/world/work/days';
import {
  agree,
  approve,
  changeTip,
  confirmDay,
  disagree,
  dispute,
  sayNotWorked,
  type Account,
} from '#sandbox/world/work/timesheets';
import type { RestHandlers } from '../handlers';
import { contractTypeOf, dayOf, toParts, toSlots, type Id } from './records';

/** The days that freelancers have worked, and what becomes of their hours. */
export const timesheets: RestHandlers = {
  candidateContractDaysGetContractDays: (_, call) =>
    call.world.jobs
      .ofCandidate(call.candidate)
      .filter(isHired)
      .filter(
        (nego) => nego.job.contract === 'Freelance' && isUnfinished(nego) && call.world.jobs.isOver(termsOf(nego)),
      )
      .map((nego) => toCandidateDay(nego, call)),
  candidateContractDaysGetContractDay: ({ contractdayid }, call) => toCandidateDay(dayOf(contractdayid, call), call),
  candidateContractDaysConfirm: ({ contractdayid, contractDayConfirmRequest: given }, call) =>
    confirmDay(call.world, demandHire(dayOf(contractdayid, call)), toAccount(given)),
  candidateContractDaysConfirmAndChange: ({ contractdayid, contractDayConfirmAndChangeRequest: given }, call) =>
    confirmDay(call.world, demandHire(dayOf(contractdayid, call)), toAccount(given)),
  candidateContractDaysNotWorked: ({ contractdayid }, call) =>
    sayNotWorked(call.world, demandHire(dayOf(contractdayid, call))),

  candidateTimesheetsGetTimesheets: ({ open, withDispute }, call) =>
    handedIn(call)
      .filter((nego) => isWanted(nego, open, withDispute))
      .map((nego) => toCandidateSheet(nego, call)),
  candidateTimesheetsGetTimesheet: ({ timesheetid }, call) => toCandidateSheet(timesheetOf(timesheetid, call), call),
  candidateTimesheetsAgreeDispute: ({ timesheetid, disputeid }, call) =>
    agree(call.world, disputedSheet(timesheetid, disputeid, call)),
  candidateTimesheetsDisagreeDispute: ({ timesheetid, disputeid, timesheetDisputeDisagreeRequest: given }, call) =>
    disagree(call.world, disputedSheet(timesheetid, disputeid, call), toAccount(given)),

  customerTimesheetsGetTimesheets: ({ open, withDispute, from, to }, call) => {
    const [first, last] = [from, to].map((date) => date && dateTimeToDateString(date));
    return handedIn(call)
      .filter((nego) => isWanted(nego, open, withDispute))
      .filter((nego) => (!first || first <= termsOf(nego).at) && (!last || termsOf(nego).at <= last))
      .map((nego) => toCustomerSheet(nego, call));
  },
  customerTimesheetsGetTimesheet: ({ timesheetid }, call) => toCustomerSheet(timesheetOf(timesheetid, call), call),
  customerTimesheetsApproveTimesheet: ({ timesheetid, timesheetApproveRequest: given }, call) =>
    approve(call.world, [timesheetOf(timesheetid, call)], { tip: given?.bonus, discounts: given?.discountIds }),
  customerTimesheetsApproveTimesheets: ({ timesheetsApproveRequest: given }, call) => {
    const sheets = (given?.ids ?? []).map((id) => timesheetOf(id, call));
    approve(call.world, sheets, { discounts: given?.discountIds });
  },
  customerTimesheetsEditTimesheet: ({ timesheetid, timesheetEditRequest: given }, call) =>
    changeTip(timesheetOf(timesheetid, call), given?.bonus ?? 0),
  customerTimesheetsDisputeTimesheet: ({ timesheetid, timesheetDisputeWorkedRequest: given }, call) => {
    if (!given) throw new Refusal(refusals.hoursMissing);
    const { slots, comment, expenses } = given;
    dispute(call.world, timesheetOf(timesheetid, call), { hasWorked: true, parts: toParts(slots), comment, expenses });
  },
  customerTimesheetsDisputeTimesheetNotWorked: ({ timesheetid, timesheetDisputeNotWorkedRequest: given }, call) => {
    if (!given) throw new Refusal(refusals.reasonMissing);
    dispute(call.world, timesheetOf(timesheetid, call), { hasWorked: false, expenses: [], ...given });
  },
};

interface SentAccount {
  readonly slots?: readonly ApiSlot[];
  readonly remark?: string;
  /** What somebody says who disagrees. */
  readonly answer?: string;
  readonly expenses?: readonly {
    readonly amount: number;
    readonly description: string;
    readonly fileIds: readonly (string | number)[];
    readonly temporaryFileIds?: readonly string[];
  }[];
}

/** What freelancers say of a day, whichever request brings it. */
function toAccount(given: SentAccount | null | undefined): Account {
  const { slots, answer, remark = answer, expenses = [] } = given ?? {};
  return {
    parts: slots && toParts(slots),
    remark,
    expenses: expenses.map(({ amount, description, fileIds, temporaryFileIds = [] }) => ({
      amount,
      description,
      receipts: [...fileIds, ...temporaryFileIds].map(String),
    })),
  };
}

/** The asker's own, on either side. */
const handedIn = ({ person, world }: Call): Hired[] =>
  world.jobs.negotiations
    .filter(isHired)
    .filter(({ hire, job, candidate }) => hire.sheet && (job.customer === person || candidate === person));

export function timesheetOf(id: Id, call: Call): Hired {
  const found = handedIn(call).find((nego) => nego.id === Number(id));
  if (!found) throw new Refusal('There is no such timesheet.', 404);
  return found;
}

/** Nobody answers an objection that they haven't read. */
function disputedSheet(id: Id, objection: Id, call: Call): Hired {
  const found = timesheetOf(id, call);
  if (found.hire.sheet?.dispute?.id !== Number(objection)) throw new Refusal(refusals.notDisputed);
  return found;
}

function isWanted({ hire: { sheet } }: Hired, open?: boolean | null, withDispute?: boolean | null): boolean {
  const isOpen = !sheet?.approvedAt;
  const isDisputed = Boolean(sheet?.dispute);
  return (open ?? isOpen) === isOpen && (withDispute ?? isDisputed) === isDisputed;
}

function toCandidateDay(nego: Negotiation, call: Call): ApiCandidateContractDay {
  const { job } = nego;
  const { id: contractId, ...contract } = toContract(nego, call);
  return { ...contract, contractId, customerId: job.customer.id, title: job.title };
}

function toContract(nego: Negotiation, call: Call) {
  const { id, job, candidate } = nego;
  const terms = termsOf(nego);
  return {
    id: call.world.jobs.of(job, candidate)[0].id,
    contractType: contractTypeOf(nego),
    subfunctionId: job.subfunction.id,
    day: { id, at: terms.at, slots: toSlots(terms) },
  };
}

function toCandidateSheet(nego: Hired, call: Call): ApiCandidateTimesheet {
  return { ...toSheet(nego, call), contract: { ...toContract(nego, call), customerId: nego.job.customer.id } };
}

function toCustomerSheet(nego: Hired, call: Call): ApiCustomerTimesheet {
  const { job, candidate, hire } = nego;
  return {
    ...toSheet(nego, call),
    contract: { ...toContract(nego, call), candidateId: candidate.id, title: job.title },
    bonus: hire.tip ?? null,
    hasHadADispute: hire.sheet!.wasDisputed,
  };
}

function toSheet({ id, hire }: Hired, call: Call) {
  const { hasWorked: worked, remark, expenses, dispute: objection, approvedAt } = hire.sheet!;
  return {
    id,
    worked,
    remark,
    slots: hire.worked && toSlots({ parts: hire.worked }),
    expenses: expenses.map(({ receipts, ...expense }) => ({
      ...expense,
      files: receipts.map((receipt) => ({
        id: receipt,
        fileUrl: call.file(`uploads/${receipt}`),
        fileName: call.world.uploads.get(Number(receipt))?.fileName ?? '',
      })),
    })),
    approvedAt: approvedAt?.toISOString() ?? null,
    dispute: objection
      ? {
          id: objection.id,
          worked: objection.hasWorked,
          slots: objection.parts && toSlots({ parts: objection.parts }),
          comment: objection.comment,
          reason: objection.reason ?? null,
          expenses: objection.expenses.map(({ id: timeRegistrationExpenseId, comment }) => ({
            timeRegistrationExpenseId,
            comment,
          })),
        }
      : null,
  };
}
