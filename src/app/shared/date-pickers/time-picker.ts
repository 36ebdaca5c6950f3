import { booleanAttribute, Component, inject, input, output, signal } from '@angular/core';
import { IonDatetime } from '@ionic/angular/ion-datetime';
import { IonModal } from '@ionic/angular/ion-modal';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { Button } from '../../design-system';

/** A time of day, "HH:mm": chosen on a wheel, or typed where there is a keyboard. */
@Component({
  selector: 'brx-time-picker',
  imports: [Button, IonDatetime, IonModal, TranslatePipe],
  templateUrl: './time-picker.html',
  styleUrls: ['../../design-system/form-control/field.scss', './time-picker.scss'],
  host: { '[class.error]': 'invalid()', '[class.disabled]': 'disabled()' },
})
export class TimePicker {
  protected readonly language = inject(TranslateService).currentLang;

  readonly fieldId = input.required<string>();
  readonly label = input.required<string>();
  readonly hideLabel = input(false, { transform: booleanAttribute });
  readonly time = input.required<string>();
  /** Such as "0,30". */
  readonly minuteValues = input<string>();
  readonly canType = input(false, { transform: booleanAttribute });
  readonly invalid = input(false, { transform: booleanAttribute });
  readonly disabled = input(false, { transform: booleanAttribute });
  /** Chosen on the wheel. */
  readonly timeChange = output<string>();
  /** The field with what was typed; the owner reads it and puts it in order. */
  readonly typed = output<HTMLInputElement>();

  protected readonly isOpen = signal(false);
  protected readonly picked = signal('');

  protected open(): void {
    this.picked.set(this.time());
    this.isOpen.set(true);
  }

  protected pick(value: unknown): void {
    const [time] = /\d\d:\d\d/.exec(String(value)) ?? [];
    if (time) this.picked.set(time);
  }

  protected confirm(): void {
    this.isOpen.set(false);
    this.timeChange.emit(this.picked());
  }
}
