import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { SharedCustomerPoolService } from '../../domain/pool/shared-customer-pool-service';
import { BrxModalService } from '../../shared/dialogs/brx-modal-service';
import { ConfirmModal, type ConfirmModalConfig } from '../../shared/dialogs/notice/confirm-modal';

/** Takes people out of the customer's pool. */
@Injectable({ providedIn: 'root' })
export class PoolRemoval {
  private readonly modalService = inject(BrxModalService);
  private readonly poolService = inject(SharedCustomerPoolService);

  /** Asks first. False for whoever changes their mind. */
  async removeFromPool(candidateId: number, candidateName: string): Promise<boolean> {
    const question: ConfirmModalConfig = {
      title: 'tk.candidate-detail.remove-from-pool.confirm.title',
      text: 'tk.candidate-detail.remove-from-pool.confirm.message',
      textTranslationData: { candidateName },
      confirmButtonText: 'tk.remove',
      cancelButtonText: 'tk.cancel',
      type: 'danger',
    };
    if (!(await this.modalService.openBottomModal<boolean>(ConfirmModal, { ...question }))) return false;
    await firstValueFrom(this.poolService.deletePoolCandidate(candidateId), { defaultValue: undefined });
    return true;
  }
}
