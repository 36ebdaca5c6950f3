import { Component, inject } from '@angular/core';
import { catchError, map, type Observable, of } from 'rxjs';
import { mergeFreelanceSubfunctions } from '#domain/enrichment/merge-names';
import type { CustomerTodoCollection } from '#domain/jobs/customer-todos';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { TodoListBase } from '#shared/frame/todo/todo-list-base';
import { TodoRows } from '#shared/frame/todo/todo-rows';
import { CustomerTodoDoors } from './customer-todo-doors';
import { customerTodoRows } from './customer-todo-rows';

type Todos = Partial<CustomerTodoCollection>;

/** What a customer has to do, a row each. A tap leads to where it is settled. */
@Component({
  selector: 'brx-todo-list',
  imports: [TodoRows],
  template: `<brx-todo-rows [rows]="rows()" />`,
})
export class TodoListComponent extends TodoListBase<CustomerTodoCollection, CustomerTodoDoors> {
  protected readonly doors = inject(CustomerTodoDoors);
  protected readonly toRows = customerTodoRows;
  private readonly subfunctions = inject(SharedSubFunctionsFreelanceService);

  /** Freelance applications only have the number of their function. */
  protected withNames(todos: Todos): Observable<Todos> {
    const { fixedFreelanceVacancyInterested: applications = [] } = todos;
    if (!applications.length) return of(todos);
    const ids = [...new Set(applications.map(({ subfunctionId }) => subfunctionId))];
    return this.subfunctions.getFreelanceSubfunctionsById(ids).pipe(
      map((found) => ({
        ...todos,
        fixedFreelanceVacancyInterested: mergeFreelanceSubfunctions(found, applications, 'subfunctionId'),
      })),
      catchError((error: unknown) => {
        console.error('Error fetching subfunctions', error);
        return of(todos);
      }),
    );
  }
}
