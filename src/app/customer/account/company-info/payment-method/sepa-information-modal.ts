import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { BaseModal } from '#shared/dialogs/base-modal';
import { Notice } from '#shared/dialogs/notice/notice';
import { OpenUrlService } from '#shared/phone/open-url-service';

/** What a SEPA mandate is. */
@Component({
  selector: 'brx-payment-method-sepa-information-modal',
  imports: [Button, Icon, Notice, TranslatePipe],
  template: `
    <brx-notice
      sign="circle-exclamation"
      [heading]="'tk.customer.paymentMethod.sepaInformationModal.title' | translate"
      [text]="'tk.customer.paymentMethod.sepaInformationModal.text' | translate"
    >
      <bxs-button class="text-only" (click)="openUrlSupport()">
        {{ 'settings.supportTextUrl' | translate }} <bxs-icon name="arrow-up-right-from-square" />
      </bxs-button>
      <bxs-button class="outline secondary" expand="block" (click)="dismiss()">{{ 'tk.close' | translate }}</bxs-button>
    </brx-notice>
  `,
})
export class SepaInformationModal extends BaseModal {
  private readonly openUrlService = inject(OpenUrlService);
  private readonly translateService = inject(AppTranslateService);

  openUrlSupport(): Promise<void> {
    return this.openUrlService.openUrl(this.translateService.translate('settings.supportUrl.customer'));
  }
}
