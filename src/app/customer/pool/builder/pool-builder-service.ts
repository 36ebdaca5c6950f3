import { inject, Injectable } from '@angular/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { StorageKey } from '#core/common/app/storage-keys';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { PoolBuilderPromoModal } from './pool-builder-promo-modal';
import { PoolBuilderSelectorModal } from './pool-builder-selector-modal';

/** Lets customers take people into their pool. */
@Injectable({ providedIn: 'root' })
export class PoolBuilderService {
  private readonly modalService = inject(BrxModalService);
  private readonly navigationManager = inject(NavigationManager);

  async openPoolBuilder(): Promise<void> {
    if (await this.handlePromoPage()) await this.handleSelector();
  }

  /** Each device shows it once. False if people aren't interested. */
  private async handlePromoPage(): Promise<boolean> {
    const isNew = localStorage.getItem(StorageKey.showPoolBuilderPromoPage) ?? 'true';
    if (isNew !== 'true') return true;
    const wantsMore = await this.modalService.openModal<boolean>(PoolBuilderPromoModal);
    localStorage.setItem(StorageKey.showPoolBuilderPromoPage, 'false');
    return wantsMore === true;
  }

  private async handleSelector(): Promise<void> {
    const leadsToPool = await this.modalService.openModal<boolean>(PoolBuilderSelectorModal);
    if (leadsToPool) await this.navigationManager.customer.goTo(CustomerRoutes.pool);
  }
}
