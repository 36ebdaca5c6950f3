import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ApiCandidate } from '#api/core/models/candidates';
import { getCachedByIds, getCachedByKey } from '#core/caches/cached-reads';
import { EntityCache } from '#core/caches/entity-cache';
import { EntityCacheService } from '#core/caches/entity-cache-service';
import { TimedCacheStorage } from '#core/caches/timed-cache-storage';
import { SharedCustomerRelatedCandidatesService } from './shared-customer-related-candidates-service';

/** Names, pictures and ratings of candidates, kept for five minutes. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerRelatedCandidatesCacheService extends EntityCacheService<ApiCandidate, 'id'> {
  private readonly candidates = inject(SharedCustomerRelatedCandidatesService);
  protected readonly cache = new EntityCache<ApiCandidate, 'id'>('id', new TimedCacheStorage(300));

  getCandidateBasicInformation(id: number): Observable<ApiCandidate> {
    return getCachedByKey(this.cache, this.candidates.getCandidateBasicInformation(id), id);
  }

  getCandidatesBasicInformation(ids: readonly number[]): Observable<ApiCandidate[]> {
    return getCachedByIds(this.cache, (missing) => this.candidates.getCandidatesBasicInformation(missing), ids);
  }
}
