import { Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { ApiPaymentType } from '#api/fr/models/bank';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { BankAccountFacts } from './bank-account-facts';
import { SepaStatus } from './sepa-status';

/** A mandate works once the customer has signed it on the provider's page. */
@Component({
  selector: 'brx-payment-method-sepa-unsigned',
  imports: [Alert, BankAccountFacts, Button, SepaStatus, TranslatePipe],
  template: `
    <bxs-alert type="info" [title]="'tk.customer.paymentMethod.signYourMandateAlert.title' | translate">
      {{
        (mandate().signUrl
          ? 'tk.customer.paymentMethod.signYourMandateAlert.text'
          : 'tk.customer.paymentMethod.preparing'
        ) | translate
      }}
      <bxs-button class="text-only no-padding" (click)="openMangoPay()">
        {{ 'tk.customer.paymentMethod.signYourMandateAlert.moreAboutMangoPay' | translate }}
      </bxs-button>
    </bxs-alert>
    <section class="card">
      <h2>{{ 'tk.customer.paymentMethod.sepaStatus.title' | translate }}</h2>
      <brx-payment-method-sepa-status [status]="mandate().status" />
      <brx-bank-account-facts [account]="mandate().bankAccount" />
      @if (mandate().signUrl; as address) {
        <bxs-button expand="block" (click)="openConfirm(address)">
          {{ 'tk.customer.paymentMethod.sepaStatus.signButton' | translate }}
        </bxs-button>
      }
      <bxs-button class="outline" expand="block" [loading]="refreshing()" (click)="refresh.emit()">
        {{
          (mandate().signUrl
            ? 'tk.customer.paymentMethod.sepaStatus.refreshButton'
            : 'tk.customer.paymentMethod.lookAgain'
          ) | translate
        }}
      </bxs-button>
    </section>
  `,
  styles: `
    :host,
    section {
      display: grid;
      gap: var(--space-4);
    }

    bxs-alert bxs-button {
      display: block;
    }
  `,
})
export class SepaUnsigned {
  private readonly openUrlService = inject(OpenUrlService);
  private readonly translateService = inject(AppTranslateService);
  readonly mandate = input.required<NonNullable<ApiPaymentType['mandate']>>();
  readonly refreshing = input(false);
  readonly refresh = output();

  openMangoPay(): void {
    void this.openUrlService.openUrl(this.translateService.translate('tk.customer.paymentMethod.mangoPay.link'));
  }

  openConfirm(address: string): void {
    void this.openUrlService.openUrl(address);
  }
}
