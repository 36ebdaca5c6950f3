import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import type { ApiPaymentType } from '#api/fr/models/bank';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { action } from '#core/pages/action';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { CustomersFFAService } from '#domain/finance/customers-ffa-service';
import { OpenPdfService } from '#shared/documents/open-pdf-service';
import { BankAccountFacts } from './bank-account-facts';

/** The account to which a customer can wire money instead. */
@Component({
  selector: 'brx-payment-method-bankwire-details',
  imports: [BankAccountFacts, Button, Icon, TranslatePipe],
  template: `
    @if (paymentType().walletAlias; as account) {
      <section class="card">
        <h2>{{ 'tk.customer.paymentMethod.bankwire.title' | translate }}</h2>
        <p class="soft">{{ 'tk.customer.paymentMethod.bankwire.subtitle' | translate }}</p>
        <brx-bank-account-facts [account]="account" />
        @if (paymentType().id) {
          <bxs-button class="outline" expand="block" [loading]="reading()" (click)="downloadBankDetails()">
            <bxs-icon name="file-pdf" /> {{ 'tk.customer.paymentMethod.bankwire.filename' | translate }}
          </bxs-button>
        }
      </section>
    }
  `,
  styles: `
    section {
      display: grid;
      gap: var(--space-4);
    }
  `,
})
export class BankwireDetails {
  private readonly customersFFAService = inject(CustomersFFAService);
  private readonly openPdfService = inject(OpenPdfService);
  private readonly translateService = inject(AppTranslateService);
  readonly customerId = input.required<number>();
  readonly paymentType = input.required<ApiPaymentType>();
  readonly reading = action();

  downloadBankDetails(): Promise<void> {
    const name = this.translateService.translate('tk.customer.paymentMethod.bankwire.filename');
    return this.reading.run(
      () =>
        firstValueFrom(
          this.customersFFAService.getFFACustomerWalletAliasBankDocument(this.customerId(), this.paymentType().id!),
        ),
      (file) => this.openPdfService.openPDF(file, name),
    );
  }
}
