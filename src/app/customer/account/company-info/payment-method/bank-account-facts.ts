import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { ApiBankAccount } from '#api/fr/models/bank';
import { formatIban } from '#core/common/money/bank-numbers';

/** Whose account it is, and how the bank knows it. */
@Component({
  selector: 'brx-bank-account-facts',
  imports: [TranslatePipe],
  template: `
    <dl>
      <dt>{{ 'tk.customer.paymentMethod.owner.label' | translate }}</dt>
      <dd>{{ account().owner }}</dd>
      <dt>{{ 'tk.customer.paymentMethod.iban.label' | translate }}</dt>
      <dd>{{ iban() }}</dd>
      @if (account().bic) {
        <dt>{{ 'tk.customer.paymentMethod.bic.label' | translate }}</dt>
        <dd>{{ account().bic }}</dd>
      }
    </dl>
  `,
  styles: `
    dl {
      margin: 0;
    }

    dt {
      font-weight: var(--weight-strong);
    }

    dd {
      margin: 0 0 var(--space-2);
      overflow-wrap: anywhere;
    }
  `,
})
export class BankAccountFacts {
  readonly account = input.required<ApiBankAccount>();
  protected readonly iban = computed(() => formatIban(this.account().iban));
}
