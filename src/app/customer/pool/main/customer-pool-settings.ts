import { Component, computed, inject, linkedSignal, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { Observable } from 'rxjs';
import { CustomersCoreApi } from '../../../api/core/customers-core-api';
import type { ApiPoolSettings } from '../../../api/core/models/customers';
import { action } from '../../../core/pages/action';
import { Toggle } from '../../../design-system/toggle/toggle';
import { PoolController } from '../../../domain/pool/pool-controller';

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
        [value]="wanted().candidatesAutoAcceptOffer"
        (change)="change({ candidatesAutoAcceptOffer: !wanted().candidatesAutoAcceptOffer })"
      />
    }
    <bxs-toggle
      id="mandatoryavailability"
      spaceBetween
      labelLeft
      [label]="'peopledetail.mandatoryavailability' | translate"
      [value]="wanted().mandatoryAvailability"
      (change)="change({ mandatoryAvailability: !wanted().mandatoryAvailability })"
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

  readonly settings = input.required<ApiPoolSettings>();
  protected readonly wanted = linkedSignal(() => this.settings());
  private readonly saved = linkedSignal(() => this.settings());
  private readonly isSaved = computed(() => this.wanted() === this.saved());
  private readonly saving = action();

  /** What is changed while a change is on its way follows it. */
  protected async change(change: Partial<ApiPoolSettings>): Promise<void> {
    this.wanted.update((wanted) => ({ ...wanted, ...change }));
    if (this.saving()) return;
    while (!this.isSaved()) {
      const wanted = this.wanted();
      const before = this.saved();
      await this.saving.run(
        () => this.updatePoolSettings(wanted),
        () => this.saved.set(wanted),
      );
      if (this.saved() === before) this.wanted.set(before);
    }
  }

  updatePoolSettings(settings: ApiPoolSettings): Observable<unknown> {
    return this.api.customerPoolSettingsUpdatePoolSettings({
      customerid: this.ctrl.customer.id,
      customerPoolSettingsUpdatePoolSettingsRequest: settings,
    });
  }
}
