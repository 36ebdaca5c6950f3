import { Component, signal } from '@angular/core';
import { IonPicker } from '@ionic/angular/ion-picker';
import { IonPickerColumn } from '@ionic/angular/ion-picker-column';
import { IonPickerColumnOption } from '@ionic/angular/ion-picker-column-option';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '../../design-system/button/button';
import { BaseModal } from '../modals/base-modal';

/** A wheel of numbers at the bottom of the screen. Closes with the chosen one. */
@Component({
  selector: 'brx-number-wheel-modal',
  imports: [Button, IonPicker, IonPickerColumn, IonPickerColumnOption, TranslatePipe],
  template: `
    <ion-picker>
      <ion-picker-column
        [attr.aria-label]="'number.label' | translate"
        [value]="value()"
        (ionChange)="value.set(+$event.detail.value!)"
      >
        @for (number of numbers; track number) {
          <ion-picker-column-option [value]="number">{{ number }}</ion-picker-column-option>
        }
      </ion-picker-column>
    </ion-picker>
    <div class="buttons">
      <bxs-button class="secondary outline" expand="block" (click)="dismiss()">{{
        'tk.cancel' | translate
      }}</bxs-button>
      <bxs-button expand="block" (click)="dismiss(value())">{{ 'tk.ok' | translate }}</bxs-button>
    </div>
  `,
  styles: `
    .buttons {
      display: flex;
      gap: var(--space-3);
      margin-top: var(--space-4);
    }
  `,
})
export class NumberWheelModal extends BaseModal {
  private readonly start = this.modalParams.data['start'] as number;
  private readonly end = this.modalParams.data['end'] as number;
  readonly numbers = Array.from({ length: this.end - this.start + 1 }, (_, index) => this.start + index);
  readonly value = signal(Number(this.modalParams.data['value'] ?? this.start));
}
