import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { BaseModal } from '#shared/dialogs/base-modal';
import { Notice } from '#shared/dialogs/notice/notice';

/** A candidate lacks a certificate that the work asks for. */
@Component({
  selector: 'brx-customer-certificates-error-modal',
  imports: [Button, Notice, TranslatePipe],
  template: `
    <brx-notice type="danger" [heading]="title | translate" [text]="description | translate">
      <bxs-button class="outline secondary" expand="block" (click)="closeModal()">
        {{ 'tk.certificate.decline.goBack' | translate }}
      </bxs-button>
    </brx-notice>
  `,
})
export class CustomerCertificatesErrorModal extends BaseModal {
  protected readonly title = this.modalParams.get<string>('title');
  protected readonly description = this.modalParams.get<string>('description');

  closeModal(): void {
    void this.dismiss();
  }
}
