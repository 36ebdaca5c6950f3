import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import type { ApiProfileStatusOf } from '#api/core/models/profiles';
import { getCachedByIds } from '#core/caches/cached-reads';
import { EntityCache } from '#core/caches/entity-cache';
import { EntityCacheService } from '#core/caches/entity-cache-service';
import { TimedCacheStorage } from '#core/caches/timed-cache-storage';
import { SharedCustomerRelatedCandidateEmploymentCategoriesService } from './shared-customer-related-candidate-employment-categories-service';

/** Whether candidates can be hired as temp workers and as freelancers, kept for five minutes. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerRelatedCandidateEmploymentCategoriesCacheService extends EntityCacheService<
  ApiProfileStatusOf,
  'id'
> {
  private readonly categories = inject(SharedCustomerRelatedCandidateEmploymentCategoriesService);
  protected readonly cache = new EntityCache<ApiProfileStatusOf, 'id'>('id', new TimedCacheStorage(300));

  getCandidateStatuses(id: number): Observable<ApiProfileStatusOf> {
    return this.getCandidatesStatuses([id]).pipe(map(([status]) => status));
  }

  getCandidatesStatuses(ids: readonly number[]): Observable<ApiProfileStatusOf[]> {
    return getCachedByIds(this.cache, (missing) => this.categories.getCandidatesStatutes(missing), ids);
  }
}
