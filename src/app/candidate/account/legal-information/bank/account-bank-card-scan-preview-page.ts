/*
 * Shows the name, the IBAN and the picture from a card scan and ends the flow with them when the
 * person agrees. The inputs are the values that the scan page pushes along with this page.
 * Refusing goes back one page and completes nothing, so the scan can be repeated.
 */
import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { formatIban } from '#core/common/money/bank-numbers';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import type { BankFlowResult } from './bank-flow-result';

/** Shows what was read from a bank card: it counts only once the person has agreed. */
@Component({
  selector: 'brx-account-bank-card-scan-preview',
  imports: [Button, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'ocr.preview' | translate">
      <p>
        <strong>{{ 'ocr.preview.info' | translate }}</strong>
      </p>
      <section class="card fields">
        <img alt="" [src]="bankCardImageURI()" />
        <p>
          <span class="soft">{{ 'tk.name' | translate }}</span>
          <br />
          <strong>{{ name() }}</strong>
        </p>
        <p>
          <span class="soft">{{ 'tk.iban' | translate }}</span>
          <br />
          <strong>{{ shownIban() }}</strong>
        </p>
      </section>
      <bxs-button footer class="outline" expand="block" (click)="goBack()">
        {{ 'register.preview.nok' | translate }}
      </bxs-button>
      <bxs-button footer expand="block" (click)="previewOk()">{{ 'ocr.preview.ok' | translate }}</bxs-button>
    </brx-screen>
  `,
  styles: `
    img {
      max-width: 100%;
      max-height: 180px;
      margin: auto;
      border-radius: var(--radius-m);
    }
  `,
})
export class AccountBankCardScanPreviewPage extends BasePage {
  readonly screenName = 'Settings-bank-preview';
  private readonly flow = inject<Flow<BankFlowResult>>(Flow);

  readonly name = input.required<string>();
  readonly iban = input.required<string>();
  readonly bankCardImageURI = input.required<string>();
  /**
   * The scan result as text. It isn't shown here, just handed on.
   */
  readonly rawData = input.required<string>();
  /**
   * Used for the screen and for the result alike, so what the person agrees to is what the flow
   * returns.
   */
  protected readonly shownIban = computed(() => formatIban(this.iban()));

  previewOk(): void {
    // The type tells the bank page that there is more than a picture: on "ocr" it also fills in
    // the name and the IBAN and keeps the text of the scan.
    void this.flow.complete({
      type: 'ocr',
      fullName: this.name(),
      iban: this.shownIban(),
      bankCardImageURI: this.bankCardImageURI(),
      ocrText: this.rawData(),
    });
  }
}
