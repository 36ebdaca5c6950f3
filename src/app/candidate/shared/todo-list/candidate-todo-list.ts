import { Component, inject } from '@angular/core';
import { catchError, defaultIfEmpty, forkJoin, map, of, type Observable } from 'rxjs';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { mergeCustomers, mergeFreelanceSubfunctions, mergeFunctions } from '#domain/enrichment/merge-names';
import type { CandidateTodoCollection } from '#domain/jobs/candidate-todos';
import { OpenAutoBackupsService } from '#domain/jobs/open-auto-backups-service';
import { FunctionsService } from '#domain/master-data/shared-functions-service';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { TodoListBase } from '#shared/frame/todo/todo-list-base';
import { TodoRows } from '#shared/frame/todo/todo-rows';
import { CandidateTodoDoors } from './candidate-todo-doors';
import { candidateTodoRows } from './candidate-todo-rows';

type Todos = Partial<CandidateTodoCollection>;

/** What a candidate has to do, a row each. A tap leads to where it is settled. */
@Component({
  selector: 'brx-candidate-todo-list',
  imports: [TodoRows],
  template: `<brx-todo-rows [rows]="rows()" />`,
})
export class CandidateTodoListComponent extends TodoListBase<CandidateTodoCollection, CandidateTodoDoors> {
  protected readonly doors = inject(CandidateTodoDoors);
  protected readonly toRows = candidateTodoRows;
  private readonly autoBackups = inject(OpenAutoBackupsService);
  private readonly customers = inject(SharedCustomerService);
  private readonly functions = inject(FunctionsService);
  private readonly subfunctions = inject(SharedSubFunctionsFreelanceService);

  /** Freelance offers, changes and stand-ins name nobody: functions and customers are looked up. */
  protected withNames(todos: Todos): Observable<Todos> {
    const {
      fixedFreelanceOfferToDo: offers = [],
      fixedFreelanceContractDayEditRequestToDo: changes = [],
      autobackupTodo = [],
    } = todos;
    if (!offers.length && !changes.length && !autobackupTodo.length) return of(todos);
    const ids = <T>(items: readonly T[], key: keyof T) => [...new Set(items.map((item) => Number(item[key])))];
    return forkJoin([
      this.functions.getFunctionsById(ids(offers, 'functionId')).pipe(defaultIfEmpty([])),
      this.customers.getList(ids(offers, 'customerId')).pipe(defaultIfEmpty([])),
      this.subfunctions.getFreelanceSubfunctionsById(ids(changes, 'subfunctionId')).pipe(defaultIfEmpty([])),
      this.autoBackups.withNames(autobackupTodo).pipe(defaultIfEmpty(autobackupTodo)),
    ]).pipe(
      map(([functions, customers, subfunctions, stepIns]) => ({
        ...todos,
        autobackupTodo: stepIns,
        fixedFreelanceOfferToDo: mergeCustomers(
          customers,
          mergeFunctions(functions, offers, 'functionId'),
          'customerId',
        ),
        fixedFreelanceContractDayEditRequestToDo: mergeFreelanceSubfunctions(subfunctions, changes, 'subfunctionId'),
      })),
      catchError((error: unknown) => {
        console.error('Error fetching functions/subfunctions/customers', error);
        return of(todos);
      }),
    );
  }
}
