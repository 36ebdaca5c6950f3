import type { ApiTimesheetPricing } from '#api/core/models/timesheets';
import { round } from '#core/common/values/values';
import type { Call } from '#sandbox/call';
import type { Invoice } from '#sandbox/world/invoices';
import { workedHours, type Terms } from '#sandbox/world/jobs';
import { hoursOf } from '#sandbox/world/pay';
import type { Expense } from '#sandbox/world/timesheets';
import type { Hired } from '#sandbox/world/work/days';
import { estimate } from '#sandbox/world/work/invoices';
import { sumOf } from '#sandbox/world/work/timesheets';
import type { RestHandlers } from '../handlers';
import { toParts } from './records';
import { timesheetOf } from './timesheets';

/** What a timesheet costs the customer, before the answer to it goes out. */
export const timesheetPrices: RestHandlers = {
  customerTimesheetsPricingApproveTimesheetPricing: ({ timesheetid, timesheetApproveRequest: given }, call) =>
    priceOf(timesheetOf(timesheetid, call), call, { tip: given?.bonus, discounts: given?.discountIds }),
  customerTimesheetsPricingDisputeTimesheetPricing: (
    { timesheetid, timesheetDisputeWorkedRequestWithBonus: given },
    call,
  ) => {
    const nego = timesheetOf(timesheetid, call);
    const refused = given?.expenses.map(({ id }) => id) ?? [];
    return priceOf(nego, call, {
      tip: given?.bonus,
      discounts: given?.discountIds,
      expenses: nego.hire.sheet!.expenses.filter(({ id }) => !refused.includes(id)),
      terms: given?.slots ? { ...workedHours(nego), parts: toParts(given.slots) } : undefined,
    });
  },
  customerTimesheetsPricingSimulatePricingForMultipleTimesheets: ({ timesheetsApproveRequest: given }, call) =>
    (given?.ids ?? []).map((id) => ({
      id,
      ...priceOf(timesheetOf(id, call), call, { discounts: given?.discountIds }),
    })),
};

interface Answer {
  readonly tip?: number;
  readonly discounts?: readonly number[];
  readonly expenses?: readonly Expense[];
  readonly terms?: Terms;
}

function priceOf(nego: Hired, { world }: Call, answer: Answer): ApiTimesheetPricing {
  const { hasWorked, expenses: handedIn } = nego.hire.sheet!;
  const { terms = workedHours(nego), expenses: accepted = handedIn, tip = nego.hire.tip ?? 0, discounts } = answer;
  const bill = world.invoices.find(({ negotiation, kind }) => negotiation === nego && kind === 'Invoice');
  if (bill) return toBilled(bill, nego);
  // Unless the customer insists on other hours.
  if (!hasWorked && !answer.terms) return { feeBreakDown: {} };
  const { work, expenses, discount, credit } = estimate(
    world,
    nego,
    { tip, expenses: sumOf(accepted), discounts },
    terms,
  );
  return {
    feeBreakDown: {
      workedHours: { amount: hoursOf(terms), total: work },
      bonus: tip ? { amount: 1, total: tip } : null,
      expenses: expenses ? { amount: accepted.length, total: expenses } : null,
      credit: discount + credit ? { amount: 1, total: round(-discount - credit, 2) } : null,
    },
  };
}

/** What was approved stays as it was paid, whatever credit has come since. */
function toBilled({ work, tip, expenses, credit }: Invoice, nego: Hired): ApiTimesheetPricing {
  const line = (total: number, amount = 1) => (total ? { amount, total } : null);
  return {
    feeBreakDown: {
      workedHours: { amount: hoursOf(workedHours(nego)), total: work },
      bonus: line(tip),
      expenses: line(expenses, nego.hire.sheet!.expenses.length),
      credit: line(-credit),
    },
  };
}
