import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Label } from '#design-system/label/label';
import { FFAPaymentTypeStatus } from '#domain/finance/customers-ffa-service';

/** How far a mandate is. */
@Component({
  selector: 'brx-payment-method-sepa-status',
  imports: [Label, TranslatePipe],
  template: ` <bxs-label [icon]="look().icon" [status]="look().status">{{ look().text | translate }}</bxs-label> `,
})
export class SepaStatus {
  readonly status = input.required<FFAPaymentTypeStatus>();
  protected readonly look = computed(() => {
    switch (this.status()) {
      case FFAPaymentTypeStatus.Created:
        return {
          icon: 'hourglass-half',
          status: 'warning',
          text: 'tk.customer.paymentMethod.sepaStatus.created',
        } as const;
      case FFAPaymentTypeStatus.Active:
        return {
          icon: 'circle-check',
          status: 'success',
          text: 'tk.customer.paymentMethod.sepaStatus.active',
        } as const;
      default:
        return {
          icon: 'circle-exclamation',
          status: 'danger',
          text: 'tk.customer.paymentMethod.sepaStatus.invalid',
        } as const;
    }
  });
}
