import { Component, computed, inject, input, output } from '@angular/core';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import { StorageKey } from '#core/common/app/storage-keys';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { ShowcaseTile } from '#design-system/showcase/showcase-tile';
import type { ShowcaseTileConfig } from '#design-system/showcase/showcase-tile-config';
import { PoolController } from '#domain/pool/pool-controller';
import { shouldOfferPoolAdvice, shouldOfferPoolSuggestions } from '#domain/pool/pool-types';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { buildPool } from '#shared/doors/customer/pool';
import { CustomerCallModal, type CustomerCallModalConfig } from './customer-call-modal';

/** Helps the pool to grow: people to take in, or a call when nobody can be suggested. */
@Component({
  selector: 'brx-customer-pool-tile',
  imports: [ShowcaseTile],
  template: `
    @if (tileConfig(); as tile) {
      <bxs-showcase-tile [config]="tile" />
    }
  `,
})
export class CustomerPoolTile {
  private readonly api = inject(CustomersCoreApi);
  private readonly ctrl = inject(PoolController);
  private readonly doors = inject(Doors);
  private readonly modalService = inject(BrxModalService);

  readonly members = input.required<number>();
  readonly suggested = input.required<number>();
  /** There may be more people in the pool. */
  readonly changed = output();

  private readonly asking = action();

  protected readonly tileConfig = computed((): ShowcaseTileConfig | undefined => {
    if (shouldOfferPoolAdvice(this.members(), this.suggested()))
      return {
        ...this.tile('tk.pool.proActive.noSuggested.card.title', 'tk.pool.callMe'),
        buttonIcon: 'fa-regular fa-phone',
        clickFunction: () => void this.requestPoolAdvice(),
      };
    if (shouldOfferPoolSuggestions(this.members(), this.suggested()))
      return {
        ...this.tile('tk.pool.proActive.suggested.card.title', 'tk.pool.proActive.suggested.card.button'),
        clickFunction: () => void this.openSuggestedPool(),
      };
    return undefined;
  });

  private tile(title: string, button: string): ShowcaseTileConfig {
    return {
      title: this.ctrl._(title),
      description: '',
      button: this.ctrl._(button),
      backgroundImageUrl: 'assets/images/img-proactive-poolbuilding-card.svg',
    };
  }

  async requestPoolAdvice(): Promise<void> {
    const config: CustomerCallModalConfig = {
      modalTitle: this.ctrl._('tk.pool.proActive.modal.callMe.title'),
      modalText: this.ctrl._('tk.pool.proActive.modal.callMe.subtitle'),
      buttonText: this.ctrl._('pooladvice.yes'),
      showTopBorder: true,
      showIcon: true,
    };
    const wantsCall = await this.modalService.openBottomModal(
      CustomerCallModal,
      { ...config },
      { backdropDismiss: true },
    );
    if (wantsCall !== true) return;
    await this.asking.run(
      () => this.api.customerPoolDoPoolAdvice({ id: this.ctrl.customer.id }),
      () => {
        localStorage.setItem(StorageKey.poolAdviceRequested, 'Y');
        return this.ctrl.showToast('pool.adviceRequested', true);
      },
    );
  }

  async openSuggestedPool(): Promise<void> {
    await this.doors.open(buildPool);
    this.changed.emit();
  }
}
