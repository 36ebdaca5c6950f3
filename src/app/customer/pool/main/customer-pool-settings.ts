import { Component, DestroyRef, inject, model } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { type Observable } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import type { ApiPoolSettings } from '#api/core/models/customers';
import { action } from '#core/pages/action';
import { answerOf } from '#core/transport/answer-of';
import { Toggle } from '#design-system/toggle/toggle';
import { PoolController } from '#domain/pool/pool-controller';

/** What holds for everybody in the pool. Each change is saved at once; one that isn't turns back. */
@Component({
  selector: 'brx-customer-pool-settings',
  imports: [Toggle, TranslatePipe],
  template: `
    @if (ctrl.features['instantcontract']) {
      <bxs-toggle
        id="instantcontract"
        spaceBetween
        labelLeft
        [label]="'peopledetail.sendinstantcontract' | translate"
        [value]="settings().candidatesAutoAcceptOffer"
        (change)="change({ candidatesAutoAcceptOffer: !settings().candidatesAutoAcceptOffer })"
      />
    }
    <bxs-toggle
      id="mandatoryavailability"
      spaceBetween
      labelLeft
      [label]="'peopledetail.mandatoryavailability' | translate"
      [value]="settings().mandatoryAvailability"
      (change)="change({ mandatoryAvailability: !settings().mandatoryAvailability })"
    />
  `,
  styles: `
    bxs-toggle {
      padding: var(--space-1) var(--space-4);
    }
  `,
  host: { class: 'rows' },
})
export class CustomerPoolSettings {
  protected readonly ctrl = inject(PoolController);
  private readonly api = inject(CustomersCoreApi);
  private readonly screen = inject(DestroyRef);

  readonly settings = model.required<ApiPoolSettings>();
  private readonly saving = action();
  private wanted?: ApiPoolSettings;

  /** Changes made while one is being sent are sent after it, even when the customer has left the screen. */
  protected async change(change: Partial<ApiPoolSettings>): Promise<void> {
    let saved = this.settings();
    this.wanted = { ...saved, ...change };
    this.settings.set(this.wanted);
    if (this.saving()) return;
    await this.saving.run(async () => {
      try {
        while (this.wanted && this.wanted !== saved) {
          const { wanted } = this;
          await answerOf(this.updatePoolSettings(wanted));
          saved = wanted;
        }
      } finally {
        // A new object, by which `brxGetData()` sees that what it has read is older.
        if (!this.screen.destroyed) this.settings.set({ ...saved });
      }
    });
  }

  updatePoolSettings(settings: ApiPoolSettings): Observable<unknown> {
    return this.api.customerPoolSettingsUpdatePoolSettings({
      customerid: this.ctrl.customer.id,
      customerPoolSettingsUpdatePoolSettingsRequest: settings,
    });
  }
}
