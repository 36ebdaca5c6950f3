import { Component } from '@angular/core';
import { Button } from '#design-system/button/button';
import { BaseModal } from '#shared/dialogs/base-modal';
import { Notice } from '#shared/dialogs/notice/notice';

/** Already in the customer's language. */
export interface CustomerCallModalConfig {
  readonly modalTitle: string;
  readonly modalText: string;
  readonly buttonText: string;
  readonly showTopBorder: boolean;
  readonly showIcon: boolean;
}

/** Offers a call. True if people want one. */
@Component({
  selector: 'brx-customer-call-modal',
  imports: [Button, Notice],
  template: `
    <brx-notice
      [sign]="config.showIcon ? 'phone' : undefined"
      [edged]="config.showTopBorder"
      [heading]="config.modalTitle"
      [text]="config.modalText"
    >
      <bxs-button expand="block" (click)="dismiss(true)">{{ config.buttonText }}</bxs-button>
    </brx-notice>
  `,
})
export class CustomerCallModal extends BaseModal<CustomerCallModalConfig> {
  protected readonly config = this.modalParams.data;
}
