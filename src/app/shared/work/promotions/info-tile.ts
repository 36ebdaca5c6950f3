import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { AppController } from '#core/pages/app-controller';
import type { Glyph } from '#design-system/icon/glyphs';
import { Icon } from '#design-system/icon/icon';
import { Toggle } from '#design-system/toggle/toggle';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { CandidateAutoBackupPromoModal } from './candidate-auto-backup-promo-modal';
import { CustomerAutoBackupPromoModal } from './customer-auto-backup-promo-modal';
import { CustomerInstantContractPromoModal } from './customer-instant-contract-promo-modal';
import type { PromoModalResult } from './promo-modal-result';

const InfoTileType = { instantContract: 'instantContract', autoBackup: 'autoBackup' } as const;
type InfoTileType = keyof typeof InfoTileType;

export interface InfoTileConfig {
  /** Keys of texts. */
  readonly title: string;
  readonly description?: string;
  readonly type: InfoTileType;
  /** For instant contracts: the page explains and asks nothing. */
  readonly readonlyPromoPage?: boolean;
  readonly candidateAutoBackup?: boolean;
}

const icons: Record<InfoTileType, Glyph> = { instantContract: 'bolt', autoBackup: 'parachute-box' };

/** A service of the platform in two lines, with its switch and a way to learn more. */
@Component({
  selector: 'brx-info-tile',
  imports: [FormsModule, Icon, Toggle, TranslatePipe],
  templateUrl: './info-tile.html',
  styleUrl: './info-tile.scss',
})
export class InfoTileComponent {
  private readonly ctrl = inject(AppController);
  private readonly modalService = inject(BrxModalService);
  readonly config = input.required<InfoTileConfig>();
  readonly toggleState = input(false);
  readonly readonlyCard = input(false, { transform: booleanAttribute });
  readonly toggleStateChange = output<boolean>();
  protected readonly icon = computed(() => icons[this.config().type]);

  updateAsSelectedByUser(value: boolean): void {
    this.toggleStateChange.emit(value);
  }

  async openMoreInfoPage(event: Event): Promise<void> {
    const { type, candidateAutoBackup, readonlyPromoPage } = this.config();
    if (type === InfoTileType.autoBackup && candidateAutoBackup) {
      const props = { readonly: true, candidateId: this.ctrl.candidate.id };
      await this.modalService.modal(CandidateAutoBackupPromoModal, props);
      return;
    }
    // The tile may stand in a row that opens something itself.
    event.preventDefault();
    event.stopPropagation();
    const { id: customerId, country } = this.ctrl.customer;
    const result = await (type === InfoTileType.instantContract
      ? this.modalService.openModal<PromoModalResult>(CustomerInstantContractPromoModal, {
          readonly: !!readonlyPromoPage,
          customerId,
          country,
        })
      : this.modalService.openModal<PromoModalResult>(CustomerAutoBackupPromoModal, { readonly: true, customerId }));
    if (result?.type !== 'navigation') return;
    this.modalService.dismissAllModals();
    await this.ctrl.navManager.customer.goTo(CustomerRoutes.companyinfofunctions);
  }
}
