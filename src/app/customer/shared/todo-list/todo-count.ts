import type { Customer } from '#core/models/customer';
import type { CustomerTodoCollection } from '#domain/jobs/customer-todos';
import { areMany, countRows } from '#shared/frame/todo/count-rows';

/** To-dos that are hidden until the platform has checked the company's profile. */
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

/** Only these stand on the home. */
export function todosFor(
  customer: Customer | undefined,
  todos: CustomerTodoCollection,
  features: Readonly<Record<string, boolean>>,
): CustomerTodoCollection {
  const known = features['wpf'] ? todos : { ...todos, signJobSheet: [] };
  return customer?.ready && customer.isapproved ? known : removeCustomerReadyTodo(known);
}

/** The number on the tab of the home. */
export function countTodosFor(customer: Customer | undefined, todos: CustomerTodoCollection): number {
  if (!customer) return 0;
  const { signJobSheet, ...others } = todos;
  const canHire = customer.ready && customer.isapproved && customer.allowed;
  const isShown =
    (!!canHire && getTodoCount(others, true) > 0) || (customer.profilecomplete && signJobSheet.length > 0);
  return isShown ? getTodoCount(todos, areMany(todos)) : 0;
}

function removeCustomerReadyTodo(todos: CustomerTodoCollection): CustomerTodoCollection {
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
