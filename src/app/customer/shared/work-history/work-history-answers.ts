import type { RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import type { WorkHistoryToConfirm } from '#shared/work/job-controller-base';

export interface WorkHistoryAnswer extends WorkHistoryToConfirm {
  readonly newWeeks?: number;
  readonly question: RadioGroupConfig<boolean>;
}

/** After that the first phase of a Dutch contract is over. */
export const mostWeeks = 26;

/** The stored weeks are wrong, or there are none and the candidate did work here. */
export function showWeeks({ hasWorkHistory, confirmedByCustomer }: WorkHistoryAnswer): boolean {
  return hasWorkHistory !== confirmedByCustomer;
}

/** Stored weeks may turn out to be none at all. */
export function isAnswered(row: WorkHistoryAnswer): boolean {
  const { newWeeks = -1, hasWorkHistory } = row;
  return !showWeeks(row) || (newWeeks >= (hasWorkHistory ? 0 : 1) && newWeeks <= mostWeeks);
}

export function toWeeks(row: WorkHistoryAnswer): number {
  return showWeeks(row) ? (row.newWeeks ?? 0) : row.weeks;
}
