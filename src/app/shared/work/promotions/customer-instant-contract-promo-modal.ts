import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { Country } from '#core/common/places/country';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Toggle } from '#design-system/toggle/toggle';
import { CustomerVacancySettingsService } from '#domain/settings/customer-vacancy-settings-service';
import { BaseModal } from '#shared/dialogs/base-modal';
import { PromoLayout } from './promo-layout';
import type { PromoModalResult } from './promo-modal-result';
import { ReasonList } from './reason-list';

interface DialogData {
  readonly readonly?: boolean;
  readonly customerId: number;
  readonly country?: string;
}

/** Tells customers what it means that candidates have a contract as soon as they accept. */
@Component({
  selector: 'brx-customer-instant-contract-promo-modal',
  imports: [Button, Icon, PromoLayout, ReactiveFormsModule, ReasonList, Toggle, TranslatePipe],
  templateUrl: './customer-instant-contract-promo-modal.html',
  styleUrl: './promo.scss',
})
export class CustomerInstantContractPromoModal extends BaseModal<DialogData> {
  readonly dialogData = this.modalParams.data;
  readonly instantContractEnabledFormControl = new FormControl(false, { nonNullable: true });
  readonly canShowICSettings = this.dialogData.country !== Country.France;
  readonly reasons = [
    { icon: 'user-check', text: 'tk.instantContract.activeCandidates.text' },
    { icon: 'calendar-xmark', text: 'tk.instantContract.neverCancelled.text' },
    { icon: 'location-dot', text: 'tk.instantContract.candidateDistance.text' },
  ] as const;

  constructor() {
    super();
    const { readonly: isReadonly, customerId } = this.dialogData;
    if (isReadonly) return;
    inject(CustomerVacancySettingsService)
      .getCustomerVacancySettings(customerId)
      .pipe(takeUntilDestroyed())
      .subscribe({
        next: ({ instantContract }) => {
          // A choice that was made before the answer came stays.
          if (this.instantContractEnabledFormControl.pristine)
            this.instantContractEnabledFormControl.setValue(instantContract.isEnabled);
        },
        error: (error) => console.error('CustomerInstantContractPromoModal', error),
      });
  }

  dismissModal(): void {
    this.close({ type: 'cancel' });
  }

  onSubmit(): void {
    this.close({ type: 'success', enableInstantContract: this.instantContractEnabledFormControl.value });
  }

  goToSettings(): void {
    this.close({ type: 'navigation' });
  }

  private close(result: PromoModalResult): void {
    void this.dismiss(result);
  }
}
