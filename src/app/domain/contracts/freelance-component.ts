import type { ApiContractComponent } from '#api/core/models/contracts';
import { withDates, type WithDates } from '../with-dates';

/** Days of freelance work that one candidate is offered or has. */
export interface FreelanceComponent extends Omit<ApiContractComponent, 'contractDays'> {
  readonly contractDays: readonly (WithDates<Day, 'at'> & { readonly wage: number })[];
}

type Day = NonNullable<ApiContractComponent['contractDays']>[number];

/** What was called off counts no longer, unless that is all there was. */
export function daysThatCount<Day extends { readonly status?: string | null }>(days: readonly Day[]): readonly Day[] {
  const open = days.filter(({ status }) => status !== 'NotWorked');
  return open.length ? open : days;
}

export function toFreelanceComponent(component: ApiContractComponent): FreelanceComponent {
  const { contractDays = [] } = component;
  return {
    ...component,
    contractDays: contractDays.map((day) => ({ ...withDates(day, 'at'), wage: (day.wage ?? day.fee)! })),
  };
}
