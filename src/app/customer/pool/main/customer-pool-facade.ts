import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { ApiPoolMemberType } from '../../../core/common/rest-models/pool-models';
import { NavigationManager } from '../../../core/navigation/navigation-manager';
import {
  CandidatesForCustomerCacheType,
  CandidatesForCustomerRepository,
} from '../../../domain/pool/candidates-for-customer-repository';
import { PoolController } from '../../../domain/pool/pool-controller';
import { BrxModalService } from '../../../shared/dialogs/brx-modal-service';
import { type PotentialMemberChange, PotentialPoolMemberModal } from '../potential-member/potential-pool-member-modal';

/** Leads to the people of the pool. */
@Injectable({ providedIn: 'root' })
export class CustomerPoolFacade {
  private readonly modalService = inject(BrxModalService);
  private readonly navigationManager = inject(NavigationManager);
  private readonly poolController = inject(PoolController);
  private readonly repository = inject(CandidatesForCustomerRepository);

  /** Gives the way to somebody, once all is there for it. Whoever goes it learns whether the pool has changed. */
  async showCandidateDetail(candidateId: number): Promise<() => Promise<boolean>> {
    this.repository.invalidateCacheFor(CandidatesForCustomerCacheType.PoolInformation, [candidateId]);
    const { poolInformation } = await firstValueFrom(this.repository.getCandidate(candidateId));
    if (poolInformation?.type === ApiPoolMemberType.Potential) return () => this.showPotentialMember(candidateId);
    const candidate = await this.poolController.readFavorite(candidateId);
    return async () => {
      await this.navigationManager.customer.goToCandidateDetail({ candidate, isFromPeople: true });
      return false;
    };
  }

  /** Whoever has become a favourite is shown as one. */
  private async showPotentialMember(candidateId: number): Promise<boolean> {
    const change = await this.modalService.openModal<PotentialMemberChange>(PotentialPoolMemberModal, { candidateId });
    if (!change) return false;
    if ('convertedCandidateId' in change) await (await this.showCandidateDetail(candidateId))();
    return true;
  }
}
