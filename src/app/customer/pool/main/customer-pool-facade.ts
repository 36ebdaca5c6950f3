import { inject, Injectable } from '@angular/core';
import { CandidateType } from '#core/common/work/candidate-type';
import { NavigationManager } from '#core/navigation/navigation-manager';
import type { CustomerPoolMember } from '#domain/pool/customer-pool-member';
import { PoolController } from '#domain/pool/pool-controller';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { type PotentialMemberChange, PotentialPoolMemberModal } from '../potential-member/potential-pool-member-modal';

/** Leads to the people of the pool. */
@Injectable({ providedIn: 'root' })
export class CustomerPoolFacade {
  private readonly modalService = inject(BrxModalService);
  private readonly navigationManager = inject(NavigationManager);
  private readonly poolController = inject(PoolController);

  /** Reads what the profile needs and gives the function that opens it, which says whether the pool has changed. */
  async showCandidateDetail({ candidateId, type }: CustomerPoolMember): Promise<() => Promise<boolean>> {
    return type === CandidateType.Potential
      ? () => this.showPotentialMember(candidateId)
      : this.showFavorite(candidateId);
  }

  private async showFavorite(candidateId: number): Promise<() => Promise<boolean>> {
    const candidate = await this.poolController.readFavorite(candidateId);
    return async () => {
      await this.navigationManager.customer.goToCandidateDetail({ candidate, isFromPeople: true });
      return false;
    };
  }

  /** Somebody who has just become a favourite is shown again, with what favourites have. */
  private async showPotentialMember(candidateId: number): Promise<boolean> {
    const change = await this.modalService.openModal<PotentialMemberChange>(PotentialPoolMemberModal, { candidateId });
    if (!change) return false;
    if ('convertedCandidateId' in change) await (await this.showFavorite(candidateId))();
    return true;
  }
}
