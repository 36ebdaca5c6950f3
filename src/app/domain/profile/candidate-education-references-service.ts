import { inject, Injectable } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import {
  BehaviorSubject,
  distinctUntilChanged,
  ignoreElements,
  map,
  merge,
  type Observable,
  of,
  shareReplay,
  skip,
  switchMap,
  take,
  tap,
} from 'rxjs';
import type {
  ApiEducationCategory,
  ApiEducationDegree,
  ApiEducationEstablishment,
  ApiEducationSubcategory,
} from '#api/core/models/references';
import { ReferencesCoreApi } from '#api/core/references-core-api';
import { AppEvent } from '#core/common/app/app-event';
import { EventService } from '#core/events/event-service';
import { AppTranslateService } from '#core/texts/app-translate-service';

export type EducationCategory = ApiEducationCategory;
export type EducationSubcategory = ApiEducationSubcategory & { readonly category: EducationCategory };
export type EducationEstablishment = ApiEducationEstablishment;
export type EducationDegree = ApiEducationDegree;

export interface EducationReferenceCache {
  readonly educationCategories?: readonly EducationCategory[];
  /** Those that have a name. */
  readonly establishments?: readonly EducationEstablishment[];
  /** By id. Grows with each one that is looked up. */
  readonly degreeLevelRecord?: Readonly<Record<number, EducationDegree>>;
}

type Cache = BehaviorSubject<EducationReferenceCache>;

/** Subjects, schools and degrees in the language of the app, each list fetched once. */
@Injectable({ providedIn: 'root' })
export class CandidateEducationReferencesService {
  private readonly api = inject(ReferencesCoreApi);
  /** Replaced when all is forgotten: what is still on its way in the former language ends up where nobody looks. */
  private readonly caches$$ = new BehaviorSubject<Cache>(new BehaviorSubject({}));

  readonly educationCategories$ = this.read(
    (cache) => cache.educationCategories,
    () => this.api.educationCategoriesGet().pipe(map((educationCategories) => ({ educationCategories }))),
  ).pipe(shareReplay({ bufferSize: 1, refCount: true }));

  readonly educationSubcategories$: Observable<EducationSubcategory[]> = this.educationCategories$.pipe(
    map((categories) =>
      categories.flatMap((category) => (category.subcategories ?? []).map((one) => ({ ...one, category }))),
    ),
    shareReplay({ bufferSize: 1, refCount: true }),
  );

  readonly establishments$ = this.read(
    (cache) => cache.establishments,
    () =>
      this.api
        .educationEstablishmentsGetEducationEstablishments()
        .pipe(map((all) => ({ establishments: all.filter(({ name }) => name) }))),
  ).pipe(shareReplay({ bufferSize: 1, refCount: true }));

  constructor() {
    const events = inject(EventService);
    // The event tells of candidates only.
    const otherLanguage$ = toObservable(inject(AppTranslateService).language).pipe(skip(1));
    merge(events.on(AppEvent.languageChange), otherLanguage$, events.on(AppEvent.logout)).subscribe(() =>
      this.reload(),
    );
  }

  getCategoryById(id: number): Observable<EducationCategory | undefined> {
    return this.first(this.educationCategories$, (categories) => categories.find((one) => one.id === id));
  }

  getCategoriesByIds(ids: readonly number[]): Observable<EducationCategory[]> {
    return this.first(this.educationCategories$, (categories) => categories.filter(({ id }) => ids.includes(id)));
  }

  getSubcategoriesByCategoryId(id: number): Observable<readonly ApiEducationSubcategory[]> {
    return this.getCategoryById(id).pipe(map((category) => category?.subcategories ?? []));
  }

  getSubCategoryById(id: number): Observable<EducationSubcategory | undefined> {
    return this.first(this.educationSubcategories$, (subcategories) => subcategories.find((one) => one.id === id));
  }

  getSubcategoriesByIds(ids: readonly number[]): Observable<EducationSubcategory[]> {
    return this.first(this.educationSubcategories$, (all) => all.filter(({ id }) => ids.includes(id)));
  }

  getCategoryBySubCategoryId(id: number): Observable<EducationCategory | undefined> {
    return this.getSubCategoryById(id).pipe(map((subcategory) => subcategory?.category));
  }

  getEstablishmentById(id: number): Observable<EducationEstablishment | undefined> {
    return this.first(this.establishments$, (establishments) => establishments.find((one) => one.id === id));
  }

  getDegreeLevelById(degreeid: number): Observable<EducationDegree> {
    const fetch = (cache: Cache) =>
      this.api
        .educationDegreesGetDegree({ degreeid })
        .pipe(map((degree) => ({ degreeLevelRecord: { ...cache.value.degreeLevelRecord, [degree.id]: degree } })));
    return this.read(({ degreeLevelRecord }) => degreeLevelRecord?.[degreeid], fetch).pipe(take(1));
  }

  /** Forgets everything. Streams that are still open read the lists anew. */
  reload(): void {
    this.caches$$.next(new BehaviorSubject({}));
  }

  patchCache(fields: EducationReferenceCache, cache = this.caches$$.value): void {
    cache.next({ ...cache.value, ...fields });
  }

  private first<List, Found>(list$: Observable<List>, find: (list: List) => Found): Observable<Found> {
    return list$.pipe(take(1), map(find));
  }

  /** From the cache, which is filled first when it lacks the value. */
  private read<Value>(
    pick: (cache: EducationReferenceCache) => Value | undefined,
    fetch: (cache: Cache) => Observable<EducationReferenceCache>,
  ): Observable<Value> {
    const fill = (cache: Cache) =>
      fetch(cache).pipe(
        tap((fields) => this.patchCache(fields, cache)),
        ignoreElements(),
      );
    return this.caches$$.pipe(
      switchMap((cache) =>
        cache.pipe(
          map(pick),
          distinctUntilChanged(),
          switchMap((known) => (known === undefined ? fill(cache) : of(known))),
        ),
      ),
    );
  }
}
