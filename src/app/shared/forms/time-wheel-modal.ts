import { Component, signal } from '@angular/core';
import { IonPicker } from '@ionic/angular/ion-picker';
import { IonPickerColumn } from '@ionic/angular/ion-picker-column';
import { IonPickerColumnOption } from '@ionic/angular/ion-picker-column-option';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '../../design-system/button/button';
import { BaseModal } from '../modals/base-modal';

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Two wheels, for `hours` and `minutes`, at the bottom of the screen. Takes and gives a time such as "08:15". */
@Component({
  selector: 'brx-time-wheel-modal',
  imports: [Button, IonPicker, IonPickerColumn, IonPickerColumnOption, TranslatePipe],
  template: `
    @if (heading) {
      <h2>{{ heading }}</h2>
    }
    <ion-picker>
      <ion-picker-column
        [attr.aria-label]="'tk.hours' | translate"
        [value]="hour()"
        (ionChange)="hour.set('' + $event.detail.value)"
      >
        @for (choice of hours; track choice) {
          <ion-picker-column-option [value]="choice">{{ choice }}</ion-picker-column-option>
        }
      </ion-picker-column>
      <ion-picker-column
        [attr.aria-label]="'tk.minutes' | translate"
        [value]="minute()"
        (ionChange)="minute.set('' + $event.detail.value)"
      >
        @for (choice of minutes; track choice) {
          <ion-picker-column-option [value]="choice">{{ choice }}</ion-picker-column-option>
        }
      </ion-picker-column>
    </ion-picker>
    <div class="buttons">
      <bxs-button class="secondary outline" expand="block" (click)="dismiss()">{{
        'tk.cancel' | translate
      }}</bxs-button>
      <bxs-button expand="block" (click)="dismiss(hour() + ':' + minute())">{{ 'tk.ok' | translate }}</bxs-button>
    </div>
  `,
  styles: `
    h2 {
      margin: 0;
      font-size: var(--text-l);
      text-align: center;
    }

    .buttons {
      display: flex;
      gap: var(--space-3);
      margin-top: var(--space-4);
    }
  `,
})
export class TimeWheelModal extends BaseModal {
  readonly heading = this.modalParams.data['heading'] as string | undefined;
  readonly hours = (this.modalParams.data['hours'] as readonly number[]).map(twoDigits);
  readonly minutes = (this.modalParams.data['minutes'] as readonly number[]).map(twoDigits);
  private readonly given = String(this.modalParams.data['value']).split(':');
  readonly hour = signal(this.hours.find((hour) => hour === this.given[0]) ?? this.hours[0]);
  readonly minute = signal(this.minutes.find((minute) => minute === this.given[1]) ?? this.minutes[0]);
}
