import { Component, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { UserDomain } from '#core/common/identity/user-domain';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { BaseModal } from '#shared/dialogs/base-modal';

export interface FraudAnswer {
  readonly followup: true;
}

/** Warns of payment outside the app. The message goes out once its sender has ticked that it is about something else. */
@Component({
  selector: 'brx-fraud-modal',
  imports: [Button, Checkbox, TranslatePipe],
  template: `
    <h2>{{ 'fraud.title' | translate }}</h2>
    <p>{{ (isCustomer ? 'fraud.customer.message' : 'fraud.candidate.message') | translate }}</p>
    <bxs-checkbox [text]="'fraud.personalinfo' | translate" (valueChanged)="isConfirm.set(!!$event)" />
    <div class="answers">
      <bxs-button class="outline" expand="block" (click)="dismiss()">{{ 'fraud.btnDismiss' | translate }}</bxs-button>
      <bxs-button expand="block" [disabled]="!isConfirm()" (click)="onConfirm()">
        {{ 'tk.confirm' | translate }}
      </bxs-button>
    </div>
  `,
  styleUrl: '../../../shared/dialogs/two-answers.scss',
})
export class FraudModal extends BaseModal {
  protected readonly isCustomer = this.modalParams.get('domain') === UserDomain.customer;
  protected readonly isConfirm = signal(false);

  protected onConfirm(): void {
    const answer: FraudAnswer = { followup: true };
    void this.dismiss(answer);
  }
}
