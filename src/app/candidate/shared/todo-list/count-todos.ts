import type { CandidateTodoCollection } from '#domain/jobs/candidate-todos';
import { countRows } from '#shared/frame/todo/count-rows';

/** Kinds whose items share a row when there is much to do. */
const shared = ['autobackupTodo', 'confirmContractDayToDo', 'openTimeRegistrationDisputeToDo'];

/** As many as the list has rows. */
export function countTodos(todos: Partial<CandidateTodoCollection>, combine: boolean, hasTags: boolean): number {
  const shown = { ...todos, [hasTags ? 'clockinToDo' : 'clockinoutToDo']: [] };
  return countRows(shown, (kind) => combine && shared.includes(kind));
}
