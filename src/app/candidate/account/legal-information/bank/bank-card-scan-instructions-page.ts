import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { AccountBankCardScanPage } from './account-bank-card-scan-page';
import { AccountBankCardScanPhotoPage } from './account-bank-card-scan-photo-page';
import type { BankFlowResult } from './bank-flow-result';

/** Asks how somebody wants to show a bank card. */
@Component({
  selector: 'brx-bank-card-scan-instructions',
  imports: [Button, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.bank.instructions.title' | translate">
      <section class="card fields">
        <h2>{{ 'settings.bank.ocr.instructions.subtitle' | translate }}</h2>
        <p>{{ 'settings.bank.ocr.instructions.description' | translate }}</p>
        <bxs-button expand="block" (click)="select('scan')">
          {{ 'settings.bank.ocr.instructions.cta' | translate }}
        </bxs-button>
      </section>
      <section class="card fields">
        <h2>{{ 'settings.bank.photo.instructions.subtitle' | translate }}</h2>
        <p>{{ 'settings.bank.photo.instructions.description' | translate }}</p>
        <bxs-button class="outline" expand="block" (click)="select('photo')">
          {{ 'settings.bank.photo.instructions.cta' | translate }}
        </bxs-button>
      </section>
    </brx-screen>
  `,
})
export class BankCardScanInstructionsPage extends BasePage {
  readonly screenName = 'Settings-bank-instructions';
  readonly flow = inject<Flow<BankFlowResult>>(Flow);

  select(way: 'scan' | 'photo'): void {
    void this.flow.push<BasePage>(way === 'scan' ? AccountBankCardScanPage : AccountBankCardScanPhotoPage, {});
  }
}
