import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { escapeMarkup } from '#core/errors/escape-markup';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Once } from '#core/transport/once';
import { SharedCustomerPoolService } from '#domain/pool/shared-customer-pool-service';

/** Takes people out of the customer's pool. */
@Injectable({ providedIn: 'root' })
export class PoolRemoval {
  private readonly alerts = inject(BrxAlertService);
  private readonly once = inject(Once);
  private readonly poolService = inject(SharedCustomerPoolService);

  isSure(name: string): Promise<boolean> {
    return this.alerts.isSureToDelete({
      header: 'tk.candidate-detail.remove-from-pool.button',
      message: 'tk.candidate-detail.remove-from-pool.confirm.message',
      params: { candidateName: escapeMarkup(name) },
      yes: 'tk.remove',
    });
  }

  /** Asks first. False if people change their mind. */
  async removeFromPool(candidateId: number, name: string): Promise<boolean> {
    if (!(await this.isSure(name))) return false;
    await this.once.change(
      ['pool', candidateId],
      () => this.poolService.deletePoolCandidate(candidateId),
      async () => {
        const members = await firstValueFrom(this.poolService.getCustomerPoolMembers({ getPotentials: true }));
        return members.every((member) => member.candidateId !== candidateId);
      },
    );
    return true;
  }
}
