import type { ShiftPart } from '#core/common/dates/shift-timing';
import { sum } from '#core/common/values/values';
import { HireStatus } from '#core/common/work/hire-status';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import type { Invoice } from '../invoices';
import { termsOf } from '../jobs';
import type { Dispute, Expense, Timesheet } from '../timesheets';
import type { World } from '../world';
import { demandWorkedParts, type Hired } from './days';
import { bill, demandDiscounts } from './invoices';
import { tell } from './notices';

/** Euros that a freelancer can charge for a day beside the hours. */
const mostExpenses = 500;

export interface Account {
  readonly parts?: readonly ShiftPart[];
  readonly remark?: string;
  readonly expenses?: readonly Omit<Expense, 'id'>[];
}

/** The freelancer says which hours a day had. The customer has to approve them. */
export function confirmDay(world: World, nego: Hired, { parts, remark = '', expenses = [] }: Account = {}): void {
  demandFinishedDay(world, nego);
  demandWorkedParts(world, nego, parts);
  const sheet = { hasWorked: true, remark, expenses: number(world, expenses), wasDisputed: false };
  nego.hire.worked = parts ?? nego.hire.worked;
  handIn(world, nego, sheet);
}

export function sayNotWorked(world: World, nego: Hired): void {
  demandFinishedDay(world, nego);
  handIn(world, nego, { hasWorked: false, remark: '', expenses: [], wasDisputed: false });
}

function handIn(world: World, nego: Hired, sheet: Timesheet): void {
  nego.hire.sheet = sheet;
  nego.hire.status = asDeclared(sheet);
  tell(world, nego.job.customer, 'ApproveTimesheetReminder', nego);
}

export const sumOf = (expenses: readonly Pick<Expense, 'amount'>[]): number => sum(expenses, ({ amount }) => amount);

function number(world: World, expenses: readonly Omit<Expense, 'id'>[]): Expense[] {
  if (sumOf(expenses) > mostExpenses) throw new Refusal(refusals.tooManyExpenses);
  return expenses.map((expense) => ({ ...expense, id: world.newId() }));
}

const asDeclared = ({ hasWorked }: Timesheet): HireStatus =>
  hasWorked ? HireStatus.ConfirmedByCandidate : HireStatus.Absent;

function demandFinishedDay({ jobs }: World, nego: Hired): void {
  if (nego.hire.status !== HireStatus.GrossBlocked) throw new Refusal(refusals.dayEnded);
  if (!jobs.isOver(termsOf(nego))) throw new Refusal(refusals.dayNotOver);
}

/** Whether the customer still has to say something to it. */
export function awaitsApproval({ hire: { sheet } }: Hired): boolean {
  return Boolean(sheet && !sheet.approvedAt && !sheet.dispute);
}

interface Extras {
  readonly tip?: number;
  readonly discounts?: readonly number[];
}

export function approve(world: World, negotiations: readonly Hired[], extras: Extras = {}): void {
  const sheets = negotiations.map(demandSheet);
  for (const { job } of negotiations) demandDiscounts(world, job.customer, extras.discounts);
  sheets.forEach((sheet, index) => {
    const invoice = finish(world, negotiations[index], sheet, extras);
    if (invoice) tell(world, negotiations[index].candidate, 'TimesheetApproved', invoice);
  });
}

function finish(
  world: World,
  nego: Hired,
  sheet: Timesheet,
  { tip = nego.hire.tip ?? 0, discounts }: Extras = {},
): Invoice | undefined {
  sheet.approvedAt = world.clock.now();
  nego.hire.status = sheet.hasWorked ? HireStatus.ConfirmedByCustomer : HireStatus.Absent;
  if (!sheet.hasWorked) return undefined;
  nego.hire.tip = tip;
  if (tip) tell(world, nego.candidate, 'TipReceived', nego);
  return bill(world, nego, { tip, expenses: sumOf(sheet.expenses), discounts });
}

/** The tip can change until the invoice is out. */
export function changeTip(nego: Hired, tip: number): void {
  demandSheet(nego);
  nego.hire.tip = tip;
}

export function dispute(world: World, nego: Hired, objection: Omit<Dispute, 'id'>): void {
  demandWorkedParts(world, nego, objection.parts);
  demandSheet(nego).dispute = { ...objection, id: world.newId() };
  tell(world, nego.candidate, 'TimesheetDisputedReminder', nego);
}

/** The freelancer agrees: the customer's hours hold, and disputed expenses fall away. */
export function agree(world: World, nego: Hired): void {
  const { sheet, objection } = demandDispute(nego);
  // Another day may have got these hours meanwhile.
  if (objection.hasWorked) demandWorkedParts(world, nego, objection.parts);
  const refused = objection.expenses.map(({ id }) => id);
  sheet.hasWorked = objection.hasWorked;
  sheet.expenses = sheet.expenses.filter(({ id }) => !refused.includes(id));
  nego.hire.worked = objection.parts;
  reopen(sheet);
  finish(world, nego, sheet);
  tell(world, nego.job.customer, 'TimesheetDisputeAgreed', nego);
}

/** The freelancer insists, perhaps on other hours and expenses. The customer has to decide once more. */
export function disagree(world: World, nego: Hired, { parts, expenses, remark }: Account = {}): void {
  const { sheet } = demandDispute(nego);
  if (parts?.length) demandWorkedParts(world, nego, parts);
  sheet.remark = remark ?? sheet.remark;
  if (expenses) sheet.expenses = number(world, expenses);
  if (parts) {
    sheet.hasWorked = parts.length > 0;
    // A day without work has no hours of its own.
    nego.hire.worked = sheet.hasWorked ? parts : undefined;
  }
  nego.hire.status = asDeclared(sheet);
  reopen(sheet);
  tell(world, nego.job.customer, 'TimesheetDisputeDisagreed', nego);
}

function reopen(sheet: Timesheet): void {
  sheet.dispute = undefined;
  sheet.wasDisputed = true;
}

function demandSheet(nego: Hired): Timesheet {
  const { sheet } = nego.hire;
  if (!sheet || !awaitsApproval(nego)) throw new Refusal(refusals.timesheetAnswered);
  return sheet;
}

function demandDispute({ hire: { sheet } }: Hired): { readonly sheet: Timesheet; readonly objection: Dispute } {
  if (!sheet?.dispute) throw new Refusal(refusals.notDisputed);
  return { sheet, objection: sheet.dispute };
}
