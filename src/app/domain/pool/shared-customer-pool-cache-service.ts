import { inject, Injectable } from '@angular/core';
import { defer, map, type Observable } from 'rxjs';
import type { ApiPoolMember } from '#api/core/models/customers';
import { getCachedAll } from '#core/caches/cached-reads';
import { EntityCache } from '#core/caches/entity-cache';
import { EntityCacheService } from '#core/caches/entity-cache-service';
import { TimedCacheStorage } from '#core/caches/timed-cache-storage';
import { SharedCustomerPoolService } from './shared-customer-pool-service';

/** The members of the customer's pool, potential ones included. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerPoolCacheService extends EntityCacheService<ApiPoolMember, 'candidateId'> {
  private readonly sharedCustomerPoolService = inject(SharedCustomerPoolService);
  protected readonly cache = new EntityCache<ApiPoolMember, 'candidateId'>('candidateId', new TimedCacheStorage(300));

  /** Undefined for somebody who is not in the pool. */
  getPoolInfoForMember(id: number): Observable<ApiPoolMember | undefined> {
    return this.getPoolInfoForMembers([id]).pipe(map(([member]) => member));
  }

  getPoolInfoForMembers(ids: readonly number[]): Observable<ApiPoolMember[]> {
    return this.getAllCustomerPoolMembers().pipe(
      map((members) => members.filter(({ candidateId }) => ids.includes(candidateId))),
    );
  }

  getAllCustomerPoolMembers(): Observable<ApiPoolMember[]> {
    return defer(() => {
      // Reading by key drops what has expired.
      this.cache.getByKeys(this.cache.getAllEntities().map(({ candidateId }) => candidateId));
      return getCachedAll(this.cache, () =>
        this.sharedCustomerPoolService.getCustomerPoolMembers({ getPotentials: true }),
      );
    });
  }

  /** One request brings the whole pool, and who has just come in stands nowhere yet: all go together. */
  override invalidateCache(_ids: readonly number[] = []): void {
    this.cache.clear();
  }
}
