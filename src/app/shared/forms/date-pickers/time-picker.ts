import { booleanAttribute, Component, inject, input, output } from '@angular/core';
import { type Wheel, WheelModal } from '../wheel-modal';
import { selectAll } from '#design-system/form-control/select-all';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';

const upTo = (count: number) => Array.from({ length: count }, (_, index) => index);
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** A time of day, "HH:mm": chosen on a wheel, or typed where there is a keyboard. */
@Component({
  selector: 'brx-time-picker',
  templateUrl: './time-picker.html',
  styleUrls: ['../../../design-system/form-control/field.scss', './time-picker.scss'],
  host: { '[class.error]': 'invalid()', '[class.disabled]': 'disabled()' },
})
export class TimePicker {
  private readonly modalService = inject(BrxModalService);
  protected readonly selectAll = selectAll;

  readonly fieldId = input.required<string>();
  readonly label = input.required<string>();
  readonly hideLabel = input(false, { transform: booleanAttribute });
  readonly time = input.required<string>();
  /** What the wheel offers. */
  readonly hours = input<readonly number[]>(upTo(24));
  readonly minutes = input<readonly number[]>(upTo(60));
  readonly canType = input(false, { transform: booleanAttribute });
  readonly invalid = input(false, { transform: booleanAttribute });
  readonly disabled = input(false, { transform: booleanAttribute });
  /** Chosen on the wheel. */
  readonly timeChange = output<string>();
  /** The field with what was typed; the owner reads it and puts it in order. */
  readonly typed = output<HTMLInputElement>();

  protected async open(): Promise<void> {
    const [hour, minute] = this.time().split(':');
    const wheels: Wheel[] = [
      { label: 'tk.hours', choices: this.hours().map(twoDigits), value: hour },
      { label: 'tk.minutes', choices: this.minutes().map(twoDigits), value: minute },
    ];
    const chosen = await this.modalService.openBottomModal<string[]>(WheelModal, { heading: this.label(), wheels });
    if (chosen) this.timeChange.emit(chosen.join(':'));
  }
}
