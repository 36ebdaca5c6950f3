import { inject, Injectable } from '@angular/core';
import { forkJoin, map, switchMap, type Observable } from 'rxjs';
import type { ApiCandidate } from '#api/core/models/candidates';
import type { ApiPoolMember } from '#api/core/models/customers';
import type { ApiProfileStatusOf } from '#api/core/models/profiles';
import { ApiPoolMemberType } from '#core/common/wire/rest-models/pool-models';
import type { ValueOf } from '#core/common/values/value-of';
import { SharedCustomerRelatedCandidateEmploymentCategoriesCacheService } from '../candidates/shared-customer-related-candidate-employment-categories-cache-service';
import { SharedCustomerRelatedCandidatesCacheService } from '../candidates/shared-customer-related-candidates-cache-service';
import { SharedCustomerPoolCacheService } from './shared-customer-pool-cache-service';

export interface CandidateForCustomer {
  readonly candidate: ApiCandidate;
  readonly employmentCategories: ApiProfileStatusOf;
  /** Absent for somebody who is not in the pool. */
  readonly poolInformation?: ApiPoolMember;
}
export type PoolRow = Required<CandidateForCustomer>;

export const CandidatesForCustomerCacheType = {
  BasicInformation: 'BasicInformation',
  EmploymentCategories: 'EmploymentCategories',
  PoolInformation: 'PoolInformation',
} as const;
export type CandidatesForCustomerCacheType = ValueOf<typeof CandidatesForCustomerCacheType>;

/** What a customer gets to know of a candidate, from the caches of its three sources. */
@Injectable({ providedIn: 'root' })
export class CandidatesForCustomerRepository {
  private readonly candidates = inject(SharedCustomerRelatedCandidatesCacheService);
  private readonly categories = inject(SharedCustomerRelatedCandidateEmploymentCategoriesCacheService);
  private readonly pool = inject(SharedCustomerPoolCacheService);

  getCandidate(id: number): Observable<CandidateForCustomer> {
    return forkJoin({
      candidate: this.candidates.getCandidateBasicInformation(id),
      employmentCategories: this.categories.getCandidateStatuses(id),
      poolInformation: this.pool.getPoolInfoForMember(id),
    });
  }

  getCandidates(ids: readonly number[]): Observable<CandidateForCustomer[]> {
    return this.pool.getPoolInfoForMembers(ids).pipe(switchMap((members) => this.join(ids, members)));
  }

  getAllPoolMembers(): Observable<PoolRow[]> {
    return this.pool.getAllCustomerPoolMembers().pipe(
      switchMap((members) =>
        this.join(
          members.map(({ candidateId }) => candidateId),
          members,
        ),
      ),
      map((rows) => rows.filter((row): row is PoolRow => row.poolInformation !== undefined)),
    );
  }

  getAllPoolFavorites(): Observable<PoolRow[]> {
    const isPotential = ({ poolInformation }: PoolRow) => poolInformation.type === ApiPoolMemberType.Potential;
    return this.getAllPoolMembers().pipe(map((rows) => rows.filter((row) => !isPotential(row))));
  }

  /** Forgets these candidates in one of the caches; all of them without ids. */
  invalidateCacheFor(type: CandidatesForCustomerCacheType, ids: readonly number[] = []): void {
    const caches = {
      BasicInformation: this.candidates,
      EmploymentCategories: this.categories,
      PoolInformation: this.pool,
    };
    caches[type].invalidateCache(ids);
  }

  /** In the order of the candidates, without those who can't be hired in any way. */
  private join(ids: readonly number[], members: readonly ApiPoolMember[]): Observable<CandidateForCustomer[]> {
    return forkJoin([
      this.candidates.getCandidatesBasicInformation(ids),
      this.categories.getCandidatesStatuses(ids),
    ]).pipe(
      map(([candidates, categories]) =>
        candidates.flatMap((candidate) => {
          const employmentCategories = categories.find(({ id }) => id === candidate.id);
          const poolInformation = members.find(({ candidateId }) => candidateId === candidate.id);
          return employmentCategories ? [{ candidate, employmentCategories, poolInformation }] : [];
        }),
      ),
    );
  }
}
