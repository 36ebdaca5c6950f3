import { computed, Directive, inject, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { startWith, switchMap, type Observable } from 'rxjs';
import { BrxApp } from '#core/app-context/brx-app';
import type { DateValue } from '#core/common/dates/dates';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import type { TodoRow } from './todo-rows';

export interface TodoContext<Doors> {
  /** Kinds with several items stand in one row each. */
  readonly combine: boolean;
  readonly features: Readonly<Record<string, boolean>>;
  readonly translate: (key: string, params?: Record<string, unknown>) => string;
  readonly formats: Pick<Formats, 'date' | 'eachDay' | 'period'>;
  readonly doors: Doors;
}

/** What it is about and when: "Barista · Thu 24 Dec", "Barista · Thu 24 – Sat 26 Dec". */
export const factsWithDays =
  ({ formats }: TodoContext<unknown>) =>
  (subject: string | undefined, from: DateValue, to?: DateValue): string =>
    joinFacts(subject, formats.period(from, to));

/** Things to do, a row each. A tap leads to where it is settled. */
@Directive()
export abstract class TodoListBase<Todos extends object, Doors> {
  /** An absent collection leaves the rows as they are. */
  readonly todoCollection = input<Partial<Todos>>();
  readonly combine = input(false);

  protected abstract readonly doors: Doors;
  private readonly brxApp = inject(BrxApp);
  private readonly formats = inject(Formats);
  private readonly translateService = inject(AppTranslateService);

  /** The rows are there at once, the names that have to be looked up follow. */
  private readonly named = toSignal(
    toObservable(this.todoCollection).pipe(
      switchMap((todos) => (todos ? this.withNames(todos).pipe(startWith(todos)) : [])),
    ),
  );

  readonly rows = computed(() =>
    this.toRows(this.named() ?? {}, {
      combine: this.combine(),
      features: this.brxApp.features,
      translate: (key, params) => this.translateService.translate(key, params),
      formats: {
        date: (...given) => keepDates(this.formats.date(...given)),
        eachDay: (...given) => this.formats.eachDay(...given),
        period: (...given) => keepDates(this.formats.period(...given)),
      },
      doors: this.doors,
    }),
  );

  protected abstract toRows(todos: Partial<Todos>, context: TodoContext<Doors>): readonly TodoRow[];
  protected abstract withNames(todos: Partial<Todos>): Observable<Partial<Todos>>;
}

/** A date never breaks at the end of a line, a period only between its days. */
const keepDates = (text: string) => text.replace(/(?<!–)\s/g, '\u00a0');
