import { Component, computed, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { TextInput } from '#design-system/text-input/text-input';
import { BaseModal } from '#shared/dialogs/base-modal';

/** Asks for a word, so that nobody gives up fixed hours by accident. */
@Component({
  selector: 'brx-request-flexible-contract-modal',
  imports: [Button, FormsModule, TextInput, TranslatePipe],
  template: `
    <h2>{{ 'request.flexible.contract.title' | translate }}</h2>
    <p>{{ 'request.flexible.contract.content' | translate: { word } }}</p>
    <bxs-text-input
      [label]="'request.flexible.contract.placeholder' | translate: { word }"
      [ngModel]="flexibleContract()"
      (ngModelChange)="flexibleContract.set($event)"
    />
    <div class="answers">
      <bxs-button class="outline" expand="block" (click)="dismiss()">{{ 'tk.cancel' | translate }}</bxs-button>
      <bxs-button expand="block" [disabled]="!isSubmit()" (click)="dismiss({ request: flexibleContract() })">
        {{ 'tk.submit' | translate }}
      </bxs-button>
    </div>
  `,
  styleUrl: '../../../../shared/dialogs/two-answers.scss',
})
export class RequestFlexibleContractModal extends BaseModal {
  protected readonly word = inject(AppTranslateService).translate('request.flexible.contract.inputtext');
  readonly flexibleContract = signal('');
  readonly isSubmit = computed(() => this.flexibleContract().toLowerCase() === this.word.toLowerCase());
}
