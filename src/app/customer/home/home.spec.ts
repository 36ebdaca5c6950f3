import type { CustomerTodoCollection } from '#domain/jobs/customer-todos';
import { getTodoCount } from '../shared/todo-list/todo-count';

describe('the number of things a customer has to do', () => {
  const lists = (lengths: Partial<Record<keyof CustomerTodoCollection, number>>) =>
    Object.fromEntries(Object.entries(lengths).map(([kind, length]) => [kind, Array.from({ length }, () => ({}))]));

  it.each([
    ['each kind once when they are combined', true, { feedback: 2, ratings: 1, customerValidateTimesheets: 5 }, 3],
    ['one by one, but timesheets once', false, { feedback: 2, ratings: 1, customerValidateTimesheets: 5 }, 4],
    ['weekly plannings once, as they share a row', false, { blanketContractSubmitPlanningTodos: 2, feedback: 2 }, 3],
    ['nothing for empty kinds', true, { feedback: 0, customerPoolBuilding: 0 }, 0],
  ])('counts %s', (_, combine, lengths, count) => {
    expect(getTodoCount({ ...lists(lengths), badge: 9, chatBadge: 2 }, combine)).toBe(count);
  });
});
