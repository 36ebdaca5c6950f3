/*
 * Starts the card scanner and decides by its result where the flow goes next. A card with an IBAN,
 * an owner and a picture goes to the preview, where the person confirms it. A card without a
 * picture, or a scan that fails, leads to the page for taking a photo instead. A card without an
 * IBAN or an owner gives an alert, and the person stays here to try again.
 */
import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import type { Refusal } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { AccountBankCardScanPhotoPage } from './account-bank-card-scan-photo-page';
import { AccountBankCardScanPreviewPage } from './account-bank-card-scan-preview-page';
import { BankCardScanService, scanResultToJsonString } from './bank-card-scan-service';

/** How to hold the bank card, then the scanner. */
@Component({
  selector: 'brx-account-bank-card-scan',
  imports: [Button, Icon, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.bank.ocr.scan.title' | translate">
      <h2>{{ 'settings.bank.ocr.scan.subtitle' | translate }}</h2>
      <section class="card fields">
        <bxs-icon name="credit-card" />
        <p>{{ 'settings.bank.ocr.scan.step1' | translate }}</p>
        <p>{{ 'settings.bank.ocr.scan.step2' | translate }}</p>
      </section>
      <bxs-button footer expand="block" [loading]="scanning()" (click)="startScanning()">
        {{ 'tk.next' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    bxs-icon {
      font-size: 72px;
      color: var(--accent);
      text-align: center;
    }
  `,
})
export class AccountBankCardScanPage extends BasePage {
  readonly screenName = 'Settings-bank-scan';
  override readonly ctrl = inject(AccountCandidateController);
  private readonly alerts = inject(BrxAlertService);
  private readonly bankCardScanService = inject(BankCardScanService);
  private readonly flow = inject(Flow);
  readonly scanning = action();

  /**
   * The scanning action takes the work, what to do with its result and what to do when it is
   * refused. It also drives the loading state of the button.
   */
  startScanning(): Promise<void> {
    return this.scanning.run(
      () => this.bankCardScanService.scan(),
      (card) => {
        // A scan can end without a card. Then the page just stays as it is.
        if (!card) return undefined;
        if (!card.iban) return this.refuse('settings.bank.ocr.scan.invalid-card.alert.description');
        if (!card.owner) return this.refuse('settings.bank.ocr.scan.invalid-card-name.alert.description');
        // An empty picture can't prove whose card it is.
        const picture = card.firstSideFullDocumentImage;
        if (!picture) return this.flow.push(AccountBankCardScanPhotoPage, {});
        // The scanner gives bare base64, which an img can show only as a data URL. The whole
        // result goes along as text, and the preview passes it on as ocrText.
        return this.flow.push(AccountBankCardScanPreviewPage, {
          name: card.owner,
          iban: card.iban,
          bankCardImageURI: `data:image/jpeg;base64,${picture}`,
          rawData: scanResultToJsonString(card),
        });
      },
      (refusal) => this.offerPhoto(refusal),
    );
  }

  /**
   * Pushes nothing, so the button can be used for another scan. The title is the same for both
   * refusals; the message tells them apart.
   */
  private refuse(message: string): Promise<void> {
    const header = this._('settings.bank.ocr.scan.invalid-card.alert.title');
    return this.alerts.alertOk({ header, message: this._(message) });
  }

  /**
   * Waits until the alert is closed, so that the reason is read before the photo page comes up.
   */
  private async offerPhoto(refusal: Refusal): Promise<void> {
    await this.alerts.alertOk(this.ctrl.getErrorMessage(refusal));
    await this.flow.push(AccountBankCardScanPhotoPage, {});
  }
}
