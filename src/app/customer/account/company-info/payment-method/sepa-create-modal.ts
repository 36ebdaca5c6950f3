import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { BaseModal } from '#shared/dialogs/base-modal';
import { PageHeader } from '#shared/frame/page-header/page-header';
import { SepaForm } from './sepa-form';
import { SepaHeader } from './sepa-header';

/** A new mandate in place of one that doesn't work any more. True once it is there. */
@Component({
  selector: 'brx-payment-method-sepa-create-modal',
  imports: [IonContent, PageHeader, SepaForm, SepaHeader, TranslatePipe],
  template: `
    <brx-page-header [heading]="'tk.customer.paymentMethod.title' | translate" (goBack)="dismiss(false)" />
    <ion-content>
      <brx-payment-method-sepa-header />
      <brx-payment-method-sepa-form [customerId]="customerId" (created)="dismiss(true)" />
    </ion-content>
  `,
  styleUrl: '../../../../shared/dialogs/padded-content.scss',
})
export class SepaCreateModal extends BaseModal {
  protected readonly customerId = Number(this.modalParams.data['customerId']);
}
