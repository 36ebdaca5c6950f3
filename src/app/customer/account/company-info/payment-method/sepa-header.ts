import { booleanAttribute, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { SepaInformationModal } from './sepa-information-modal';

/** Why a customer fills in the form below. */
@Component({
  selector: 'brx-payment-method-sepa-header',
  imports: [Button, TranslatePipe],
  template: `
    @if (showExplain()) {
      <p>{{ 'tk.customer.paymentMethod.sepaHeader.text' | translate }}</p>
    }
    <bxs-button class="text-only no-padding" (click)="explain()">
      {{ 'tk.customer.paymentMethod.sepaInformationModal.title' | translate }}
    </bxs-button>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-2);
      justify-items: start;
    }
  `,
})
export class SepaHeader {
  private readonly modalService = inject(BrxModalService);
  readonly showExplain = input(true, { transform: booleanAttribute });

  protected explain(): void {
    void this.modalService.openBottomModal(SepaInformationModal);
  }
}
