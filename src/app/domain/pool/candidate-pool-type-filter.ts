import { DestroyRef, inject, Injectable, InjectionToken } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import {
  BehaviorSubject,
  combineLatest,
  distinctUntilChanged,
  filter,
  map,
  shareReplay,
  type Observable,
  type OperatorFunction,
} from 'rxjs';
import type { ApiPoolMember } from '#api/core/models/customers';
import { isNotNull } from '#core/common/values/values';
import { PillColor } from '#design-system/pill/pill-types';
import { PoolTypePill, toPoolTypePill } from './pool-types';

/** The members to filter. */
export const PoolTypePillFilterData = new InjectionToken<{
  readonly poolMembers$: Observable<readonly ApiPoolMember[]>;
}>('PoolTypePillFilterData');
export const PoolTypePillFilterTranslations = new InjectionToken<{ getLabelTranslation(type: PoolTypePill): string }>(
  'PoolTypePillFilterTranslations',
);
/** The pill that is chosen at first. */
export const PoolTypePillFilterStartOption = new InjectionToken<PoolTypePill>('PoolTypePillFilterStartOption');

export interface PoolTypeOption {
  readonly type: PoolTypePill;
  readonly selected: boolean;
  readonly label: string;
  readonly color: PillColor;
}

/** Which kind of pool member a list shows. A row of pills has one of its own. */
@Injectable()
export class CandidatePoolTypeFilter {
  private readonly destroyed = inject(DestroyRef);
  private readonly data = inject(PoolTypePillFilterData);
  private readonly translations = inject(PoolTypePillFilterTranslations);
  private readonly selection$$ = new BehaviorSubject<PoolTypePill>(
    inject(PoolTypePillFilterStartOption, { optional: true }) ?? PoolTypePill.All,
  );

  readonly candidatePoolTypeOptionSelection$ = this.selection$$.pipe(distinctUntilChanged());

  /** Null while there is nothing to choose from. */
  readonly candidatePoolTypeOptions$ = this.data.poolMembers$.pipe(
    this.getDistinctCandidateTypesToFilterFromPoolData(),
    this.sortByFixedOrder(),
    this.createCandidateTypeFilterOptions(),
    this.nullifyCandidateTypeFilterOptionsIfUnrelevant(),
    shareReplay({ bufferSize: 1, refCount: true }),
  );

  selectCandidatePoolType(type: PoolTypePill): void {
    this.selection$$.next(type);
  }

  /** The pill that was chosen may be gone today, or go with the last of its kind. */
  fallbackWhenSelectedTypeIsNotAvailable(): void {
    this.candidatePoolTypeOptions$.pipe(filter(isNotNull), takeUntilDestroyed(this.destroyed)).subscribe((options) => {
      if (!options.some(({ selected }) => selected)) this.selectCandidatePoolType(PoolTypePill.All);
    });
  }

  getDistinctCandidateTypesToFilterFromPoolData(): OperatorFunction<readonly ApiPoolMember[], Set<PoolTypePill>> {
    return map((members) => new Set([PoolTypePill.All, ...members.map(({ type }) => toPoolTypePill(type))]));
  }

  sortByFixedOrder(): OperatorFunction<Set<PoolTypePill>, PoolTypePill[]> {
    return map((types) => Object.values(PoolTypePill).filter((type) => types.has(type)));
  }

  createCandidateTypeFilterOptions(): OperatorFunction<PoolTypePill[], PoolTypeOption[]> {
    return (types$) =>
      combineLatest([types$, this.candidatePoolTypeOptionSelection$]).pipe(
        map(([types, selection]) =>
          types.map((type) => ({
            type,
            selected: type === selection,
            label: this.translations.getLabelTranslation(type),
            color: type === selection ? PillColor.PaleBlue : PillColor.PaleGrey,
          })),
        ),
      );
  }

  nullifyCandidateTypeFilterOptionsIfUnrelevant(): OperatorFunction<PoolTypeOption[], PoolTypeOption[] | null> {
    return map((options) => (options.filter(({ type }) => type !== PoolTypePill.All).length > 1 ? options : null));
  }
}
