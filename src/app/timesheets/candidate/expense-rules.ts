import { round, sum } from '#core/common/values/values';
import type { TimesheetExpense } from '../review/timesheet-records';

/** Euros that the expenses of one day may come to. What the customer refuses doesn't count. */
export const MAX_EXPENSES_AMOUNT = 500;

export function totalFromOtherExpenses(expenses: readonly TimesheetExpense[], ownId?: number): number {
  const others = expenses.filter(({ id, dispute }) => id !== ownId && !dispute.isDisputed);
  return round(
    sum(others, ({ amount }) => amount),
    2,
  );
}

interface Entered {
  readonly amount: number;
  readonly description: string;
}

/** An expense as it was just saved: whatever the customer had against it is answered. */
export function buildExpense(
  { amount, description }: Entered,
  receipts: TimesheetExpense['temporaryFiles'],
  before: TimesheetExpense | undefined,
  all: readonly TimesheetExpense[],
): TimesheetExpense {
  const isKept = (id: string | number) => receipts.some((receipt) => receipt.id === id);
  const files = (before?.files ?? []).filter(({ id }) => isKept(id));
  return {
    // A free number until it is sent.
    id: before?.id ?? Math.max(0, ...all.map(({ id }) => id)) + 1,
    isNewExpense: before?.isNewExpense ?? true,
    amount,
    description: description.trim(),
    files,
    temporaryFiles: receipts.filter(({ id }) => !files.some((file) => file.id === id)),
    dispute: { isDisputed: false },
  };
}
