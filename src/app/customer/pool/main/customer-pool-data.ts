import { inject, Injectable, signal } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { firstValueFrom } from 'rxjs';
import type { ApiPoolMember } from '#api/core/models/customers';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import { SharedCustomerRelatedCandidatesService } from '#domain/candidates/shared-customer-related-candidates-service';
import { CandidatesForCustomerRepository } from '#domain/pool/candidates-for-customer-repository';
import { type CustomerPoolMember, mapCustomerPoolCandidateToMember } from '#domain/pool/customer-pool-member';
import { SharedCustomerPoolService } from '#domain/pool/shared-customer-pool-service';

/** The pool as it was read last. The screen has one of its own. */
@Injectable()
export class CustomerPoolData {
  private readonly candidates = inject(SharedCustomerRelatedCandidatesService);
  private readonly pool = inject(SharedCustomerPoolService);
  private readonly profiles = inject(SharedCandidateProfileService);
  private readonly repository = inject(CandidatesForCustomerRepository);

  private readings = 0;
  readonly rows = signal<readonly ApiPoolMember[]>([]);
  readonly poolMembers$ = toObservable(this.rows);
  /** By name. */
  readonly customerPoolMembers = signal<readonly CustomerPoolMember[]>([]);

  async refreshPoolMembers(): Promise<void> {
    const reading = ++this.readings;
    const rows = await firstValueFrom(this.pool.getCustomerPoolMembers({ getPotentials: true }));
    const ids = rows.map(({ candidateId }) => candidateId);
    const [statuses, candidates] = await Promise.all([
      firstValueFrom(this.profiles.getProfileStatusses(ids)),
      firstValueFrom(this.candidates.getCandidatesBasicInformation(ids)),
    ]);
    // A later reading knows more.
    if (reading !== this.readings) return;
    this.repository.invalidateCacheFor('PoolInformation');
    const { compare } = new Intl.Collator();
    this.rows.set(rows);
    const members = mapCustomerPoolCandidateToMember(rows, statuses, candidates);
    members.sort((one, other) => compare(one.name, other.name));
    this.customerPoolMembers.update((before) => keepUnchanged(before, members));
  }

  /** Takes somebody who has left off the list at once, before the pool is read again. */
  forget(id: number): void {
    const isOther = ({ candidateId }: { readonly candidateId: number }) => candidateId !== id;
    this.readings++;
    this.rows.update((rows) => rows.filter(isOther));
    this.customerPoolMembers.update((members) => members.filter(isOther));
  }
}

/** People without a change keep their record: a new one would draw their card anew. */
function keepUnchanged(
  before: readonly CustomerPoolMember[],
  now: readonly CustomerPoolMember[],
): CustomerPoolMember[] {
  const known = new Map(before.map((member) => [JSON.stringify(member), member]));
  return now.map((member) => known.get(JSON.stringify(member)) ?? member);
}
