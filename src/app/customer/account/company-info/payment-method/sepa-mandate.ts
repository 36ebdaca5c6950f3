import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { ApiPaymentType } from '#api/fr/models/bank';
import { action } from '#core/pages/action';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import type { ConfirmModalConfig } from '#shared/dialogs/notice/confirm-modal';
import { Confirmation } from '#shared/dialogs/notice/confirmation';
import { BankAccountFacts } from './bank-account-facts';
import { isLive, Mandates } from './mandates';
import { SepaCreateModal } from './sepa-create-modal';
import { SepaStatus } from './sepa-status';

const endQuestion: ConfirmModalConfig = {
  title: 'tk.customer.paymentMethod.end.title',
  text: 'tk.customer.paymentMethod.end.text',
  confirmButtonText: 'tk.customer.paymentMethod.end.button',
  cancelButtonText: 'tk.cancel',
  type: 'danger',
};

/** The account from which the provider collects money. */
@Component({
  selector: 'brx-payment-method-sepa-mandate',
  imports: [Alert, BankAccountFacts, Button, SepaStatus, TranslatePipe],
  template: `
    @if (!isValid()) {
      <bxs-alert type="danger" [title]="'tk.customer.paymentMethod.invalid.title' | translate">
        {{ 'tk.customer.paymentMethod.invalid.text' | translate }}
      </bxs-alert>
    }
    <section class="card">
      <h2>{{ 'tk.customer.paymentMethod.mandate.title' | translate }}</h2>
      @if (paymentType().mandate; as mandate) {
        <brx-payment-method-sepa-status [status]="mandate.status" />
        <brx-bank-account-facts [account]="mandate.bankAccount" />
      }
      @if (!isValid()) {
        <bxs-button expand="block" (click)="replace()">
          {{ 'tk.customer.paymentMethod.replace.button' | translate }}
        </bxs-button>
      } @else if (paymentType().ownedBySelf && paymentType().id) {
        <bxs-button class="text-only danger" [loading]="ending()" (click)="end()">
          {{ 'tk.customer.paymentMethod.end.button' | translate }}
        </bxs-button>
      }
    </section>
  `,
  styles: `
    :host,
    section {
      display: grid;
      gap: var(--space-4);
    }
  `,
})
export class SepaMandate {
  private readonly confirmation = inject(Confirmation);
  private readonly mandates = inject(Mandates);
  private readonly modalService = inject(BrxModalService);
  readonly customerId = input.required<number>();
  readonly paymentType = input.required<ApiPaymentType>();
  readonly changed = output();

  readonly ending = action();
  protected readonly isValid = computed(() => isLive(this.paymentType().mandate?.status));

  async replace(): Promise<void> {
    const props = { customerId: this.customerId() };
    if (await this.modalService.openModal<boolean>(SepaCreateModal, props)) this.changed.emit();
  }

  async end(): Promise<void> {
    if (!(await this.confirmation.isSure(endQuestion))) return;
    await this.ending.run(
      () => this.mandates.end(this.customerId(), this.paymentType()),
      () => this.changed.emit(),
    );
  }
}
