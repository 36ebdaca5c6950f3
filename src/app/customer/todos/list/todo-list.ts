import { Component, computed, inject, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { catchError, map, type Observable, of, startWith, switchMap } from 'rxjs';
import { BrxApp } from '../../../core/app-context/brx-app';
import { AppTranslateService } from '../../../core/texts/app-translate-service';
import { mergeFreelanceSubfunctions } from '../../../domain/enrichment/merge-names';
import type { CustomerTodoCollection } from '../../../domain/jobs/customer-todos';
import { SharedSubFunctionsFreelanceService } from '../../../domain/master-data/shared-sub-functions-freelance-service';
import { TodoRows } from '../../../shared/todo/todo-rows';
import { CustomerTodoDoors } from './customer-todo-doors';
import { customerTodoRows } from './customer-todo-rows';

type Todos = Partial<CustomerTodoCollection>;

/** What a customer has to do, a row each. A tap leads to where it is settled. */
@Component({
  selector: 'brx-todo-list',
  imports: [TodoRows],
  template: `<brx-todo-rows [rows]="rows()" />`,
})
export class TodoListComponent {
  /** An absent collection leaves the rows as they are. */
  readonly todoCollection = input<Todos>();
  readonly combine = input(false);

  private readonly brxApp = inject(BrxApp);
  private readonly doors = inject(CustomerTodoDoors);
  private readonly subfunctions = inject(SharedSubFunctionsFreelanceService);
  private readonly translateService = inject(AppTranslateService);

  private readonly named = toSignal(
    toObservable(this.todoCollection).pipe(
      switchMap((todos) => (todos ? this.withNames(todos).pipe(startWith(todos)) : [])),
    ),
  );

  readonly rows = computed(() =>
    customerTodoRows(this.named() ?? {}, {
      combine: this.combine(),
      showsCallingNames: !!this.brxApp.features['showcallingname'],
      translate: (key, params) => this.translateService.translate(key, params),
      doors: this.doors,
    }),
  );

  /** Freelance applications only have the number of their function. */
  private withNames(todos: Todos): Observable<Todos> {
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
