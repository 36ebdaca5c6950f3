import { Component } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Pill } from '#design-system/pill/pill';
import { Toggle } from '#design-system/toggle/toggle';
import { CustomerAutoBackupRulesTableComponent } from '../auto-backup/customer-auto-backup-rules-table';
import { BaseModal } from '#shared/dialogs/base-modal';
import { PromoLayout } from './promo-layout';
import type { PromoModalResult } from './promo-modal-result';

interface DialogData {
  readonly readonly?: boolean;
  readonly customerId: number;
  /** The customer is about to send an offer. */
  readonly forOffer?: boolean;
}

/** Tells customers that the platform looks for somebody else when a candidate cancels. */
@Component({
  selector: 'brx-customer-auto-backup-promo-modal',
  imports: [
    Button,
    CustomerAutoBackupRulesTableComponent,
    Icon,
    Pill,
    PromoLayout,
    ReactiveFormsModule,
    Toggle,
    TranslatePipe,
  ],
  templateUrl: './customer-auto-backup-promo-modal.html',
  styleUrl: './promo.scss',
})
export class CustomerAutoBackupPromoModal extends BaseModal<DialogData> {
  readonly dialogData = this.modalParams.data;
  readonly autoBackupEnabledControl = new FormControl<boolean | null>(false);

  dismissModal(): void {
    this.close({ type: 'cancel' });
  }

  onSubmit(): void {
    this.close({ type: 'success', enableAutoBackup: this.autoBackupEnabledControl.value ?? true });
  }

  goToSettings(): void {
    this.close({ type: 'navigation' });
  }

  private close(result: PromoModalResult): void {
    void this.dismiss(result);
  }
}
