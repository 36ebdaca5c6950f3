import type { CustomerTodoCollection } from '../../domain/jobs/customer-todos';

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
const inOneRow = ['customerValidateTimesheets', 'customerPoolBuilding'];

/** Combined, a kind counts once. */
export function getTodoCount(todos: Partial<CustomerTodoCollection>, combine: boolean): number {
  return Object.entries(todos)
    .map(([kind, list]) => ({ kind, length: Array.isArray(list) ? list.length : 0 }))
    .map(({ kind, length }) => (combine || inOneRow.includes(kind) ? Math.min(length, 1) : length))
    .reduce((sum, count) => sum + count, 0);
}
