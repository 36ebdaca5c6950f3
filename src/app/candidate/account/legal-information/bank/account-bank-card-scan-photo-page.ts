/*
 * Takes a photo or file of the bank card and ends the flow with it. The upload field writes to a
 * form control, whose changes feed a signal; that signal shows the picture, unlocks the button and
 * tells the flow whether there is input. The result carries no name or IBAN, so the bank page
 * changes only the card.
 */
import { Component, effect, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { type ChosenFile, UploadPhotoOrFileComponent } from '#shared/documents/upload/upload-photo-or-file';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import type { BankFlowResult } from './bank-flow-result';

/** A picture of a bank card, in place of a scan. */
@Component({
  selector: 'brx-account-bank-card-scan-photo',
  imports: [Button, ReactiveFormsModule, ScreenFrame, TranslatePipe, UploadPhotoOrFileComponent],
  template: `
    <brx-screen [page]="this" [heading]="'settings.bank.bankcard' | translate">
      <p>{{ 'settings.bank.photo.instructions.description' | translate }}</p>
      <section class="card">
        <brx-upload-photo-or-file
          defaultUploadingName="account.uploadfile.frontside"
          [label]="'settings.bank.bankcard' | translate"
          [body]="'tk.idcardupload.instruction.description' | translate"
          [formControl]="control"
        />
      </section>
      @if (picture(); as chosen) {
        <img alt="" [src]="chosen.url" />
      }
      <bxs-button footer expand="block" [disabled]="!picture()" (click)="confirm()">
        {{ 'tk.continue' | translate }}
      </bxs-button>
    </brx-screen>
  `,
  styles: `
    img {
      max-width: 100%;
      max-height: 240px;
      margin: auto;
      border-radius: var(--radius-m);
    }
  `,
})
export class AccountBankCardScanPhotoPage extends BasePage {
  readonly screenName = 'Settings-bank-photo';
  readonly flow = inject<Flow<BankFlowResult>>(Flow);
  protected readonly control = new FormControl<ChosenFile | null>(null);
  /**
   * Undefined until the first choice, and null when the control is emptied. Both count as no
   * picture.
   */
  protected readonly picture = toSignal(this.control.valueChanges);

  constructor() {
    super();
    // Runs again on each change of the picture, so the flow also hears when it is taken away.
    effect(() => this.flow.holdInput(!!this.picture()));
  }

  confirm(): void {
    // The picture is there, because the button stays disabled without one. Any other caller has to
    // check that first.
    void this.flow.complete({ type: 'picture', bankCardImageURI: this.picture()!.url });
  }
}
