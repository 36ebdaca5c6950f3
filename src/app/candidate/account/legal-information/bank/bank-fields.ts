import { booleanAttribute, Component, computed, input } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { formatIban, isBICValid, isIBANValid } from '#core/common/money/bank-numbers';
import { FormErrors } from '#design-system/form-control/form-errors';
import { TextInput } from '#design-system/text-input/text-input';
import { InfoButton } from '../info-button';
import type { BankDraft } from './bank-details';

/** The fields of one bank account. */
@Component({
  selector: 'brx-bank-fields',
  imports: [FormErrors, FormsModule, InfoButton, TextInput, TranslatePipe],
  template: `
    <bxs-text-input
      required
      autocomplete="off"
      [label]="'tk.accountBankDetails.cardHolderName.label' | translate"
      [disabled]="isScanned()"
      [ngModel]="details().fullName"
      (ngModelChange)="draft().change({ fullName: $event ?? '' })"
    />
    @if (draft().features.bankName) {
      <bxs-text-input
        required
        autocomplete="off"
        [label]="'tk.accountBankDetails.bankName.label' | translate"
        [ngModel]="details().bankName"
        (ngModelChange)="draft().change({ bankName: $event ?? '' })"
      />
    }
    <div>
      <div class="explained">
        <bxs-text-input
          required
          autocomplete="off"
          [label]="'tk.iban' | translate"
          [disabled]="isScanned()"
          [ngModel]="details().iban"
          (ngModelChange)="draft().change({ iban: $event ?? '' })"
          (blur)="draft().change({ iban: format(details().iban) })"
        />
        <brx-info-button text="tk.ibaninfo" [about]="'tk.iban' | translate" />
      </div>
      @if (hasWrongIban()) {
        <tbx-form-errors [errors]="['settings.invalidiban' | translate]" />
      } @else if (!isScanned()) {
        <p class="soft">{{ 'settings.bank.ibanformat' | translate }}</p>
      }
    </div>
    @if (draft().features.bic) {
      <div>
        <bxs-text-input
          required
          autocomplete="off"
          [label]="'settings.bic' | translate"
          [ngModel]="details().bic"
          (ngModelChange)="draft().change({ bic: $event ?? '' })"
        />
        @if (hasWrongBic()) {
          <tbx-form-errors [errors]="['settings.invalidbic' | translate]" />
        }
      </div>
    }
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-4);
    }

    /* Beside the label: a French number needs the whole width of a phone. */
    .explained {
      position: relative;
    }

    brx-info-button {
      position: absolute;
      top: calc(var(--space-3) * -1);
      right: calc(var(--space-3) * -1);
    }

    .soft {
      margin: var(--space-1) 0 0;
    }
  `,
})
export class BankFields {
  readonly draft = input.required<BankDraft>();
  /** Read from a card: only another card changes it. */
  readonly isScanned = input(false, { transform: booleanAttribute });

  protected readonly format = formatIban;
  protected readonly details = computed(() => this.draft().details());
  protected readonly hasWrongIban = computed(() => !!this.details().iban && !isIBANValid(this.details().iban));
  protected readonly hasWrongBic = computed(() => !!this.details().bic && !isBICValid(this.details().bic));
}
