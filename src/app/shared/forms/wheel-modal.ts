import { afterNextRender, Component, ElementRef, inject, signal } from '@angular/core';
import { IonPicker } from '@ionic/angular/ion-picker';
import { IonPickerColumn } from '@ionic/angular/ion-picker-column';
import { IonPickerColumnOption } from '@ionic/angular/ion-picker-column-option';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { BaseModal } from '../dialogs/base-modal';

export interface Wheel {
  /** A translation key. */
  readonly label: string;
  readonly choices: readonly string[];
  readonly value?: string;
}

/** `wheels` at the bottom of the screen, below a `heading` if there is one. Closes with what each of them shows. */
@Component({
  selector: 'brx-wheel-modal',
  imports: [Button, IonPicker, IonPickerColumn, IonPickerColumnOption, TranslatePipe],
  template: `
    @if (heading) {
      <h2>{{ heading }}</h2>
    }
    <ion-picker>
      @for (wheel of wheels; track wheel.label) {
        <ion-picker-column
          [attr.aria-label]="wheel.label | translate"
          [value]="chosen()[$index]"
          (ionChange)="choose($index, '' + $event.detail.value)"
        >
          @for (choice of wheel.choices; track choice) {
            <ion-picker-column-option [value]="choice">{{ choice }}</ion-picker-column-option>
          }
        </ion-picker-column>
      }
    </ion-picker>
    <div class="buttons">
      <bxs-button class="secondary outline" expand="block" (click)="dismiss()">{{
        'tk.cancel' | translate
      }}</bxs-button>
      <bxs-button expand="block" (click)="dismiss(chosen())">{{ 'tk.ok' | translate }}</bxs-button>
    </div>
  `,
  styles: `
    h2 {
      margin: 0;
      font-size: var(--text-l);
      text-align: center;
    }

    .buttons {
      display: grid;
      grid-template-columns: repeat(auto-fit, minmax(min(8rem, 100%), 1fr));
      gap: var(--space-3);
      margin-top: var(--space-4);
    }
  `,
})
export class WheelModal extends BaseModal {
  readonly heading = this.modalParams.data['heading'] as string | undefined;
  readonly wheels = this.modalParams.data['wheels'] as readonly Wheel[];
  readonly chosen = signal(
    this.wheels.map(({ choices, value }) => choices.find((choice) => choice === value) ?? choices[0]),
  );

  constructor() {
    super();
    const modal = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    // A wheel reads its name when it comes to the page, which is before it has one.
    afterNextRender(() => {
      const wheels = modal.querySelector('ion-picker')!;
      wheels.replaceWith(wheels);
    });
  }

  choose(wheel: number, value: string): void {
    this.chosen.update((chosen) => chosen.map((before, index) => (index === wheel ? value : before)));
  }
}
