import type { CustomerTodoCollection } from '../../domain/jobs/customer-todos';
import { countRows } from '../../shared/frame/todo/count-rows';

/** What only customers with a checked profile can settle. */
const forReadyCustomers = [
  'blanketVacancyInterested',
  'commercialagreement',
  'feedback',
  'identityvalidation',
  'interested',
  'jobdaycancelled',
  'jobdayfeedback',
  'jobscanceled',
  'meetingdeclined',
  'meetingfeedback',
  'ratings',
] as const satisfies readonly (keyof CustomerTodoCollection)[];

export function removeCustomerReadyTodo(todos: CustomerTodoCollection): CustomerTodoCollection {
  return { ...todos, ...Object.fromEntries(forReadyCustomers.map((kind) => [kind, []])) };
}

/** Kinds that stand in one row, however many there are. */
const inOneRow = ['blanketContractSubmitPlanningTodos', 'customerPoolBuilding', 'customerValidateTimesheets'];

/** As many as the list has rows. */
export function getTodoCount(todos: Partial<CustomerTodoCollection>, combine: boolean): number {
  const needsCostCenters = todos.feedback?.[0]?.todoType === 'feedbackCostCenter';
  const always = needsCostCenters ? [...inOneRow, 'feedback'] : inOneRow;
  return countRows(todos, (kind) => combine || always.includes(kind));
}
