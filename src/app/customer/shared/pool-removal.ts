import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { Once } from '#core/transport/once';
import { SharedCustomerPoolService } from '#domain/pool/shared-customer-pool-service';
import type { ConfirmModalConfig } from '#shared/dialogs/notice/confirm-modal';
import { Confirmation } from '#shared/dialogs/notice/confirmation';

/** Takes people out of the customer's pool. */
@Injectable({ providedIn: 'root' })
export class PoolRemoval {
  private readonly confirmation = inject(Confirmation);
  private readonly once = inject(Once);
  private readonly poolService = inject(SharedCustomerPoolService);

  /** Asks first. False if people change their mind. */
  async removeFromPool(candidateId: number, candidateName: string): Promise<boolean> {
    const question: ConfirmModalConfig = {
      title: 'tk.candidate-detail.remove-from-pool.confirm.title',
      text: 'tk.candidate-detail.remove-from-pool.confirm.message',
      textTranslationData: { candidateName },
      confirmButtonText: 'tk.remove',
      cancelButtonText: 'tk.cancel',
      type: 'danger',
    };
    if (!(await this.confirmation.isSure(question))) return false;
    await this.once.change(
      () => this.poolService.deletePoolCandidate(candidateId),
      async () => {
        const members = await firstValueFrom(this.poolService.getCustomerPoolMembers({ getPotentials: true }));
        return members.every((member) => member.candidateId !== candidateId);
      },
    );
    return true;
  }
}
