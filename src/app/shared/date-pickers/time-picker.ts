import { booleanAttribute, Component, inject, input, output } from '@angular/core';
import { TimeWheelModal } from '../forms/time-wheel-modal';
import { BrxModalService } from '../modals/brx-modal-service';

const upTo = (count: number) => Array.from({ length: count }, (_, index) => index);

/** A time of day, "HH:mm": chosen on a wheel, or typed where there is a keyboard. */
@Component({
  selector: 'brx-time-picker',
  templateUrl: './time-picker.html',
  styleUrls: ['../../design-system/form-control/field.scss', './time-picker.scss'],
  host: { '[class.error]': 'invalid()', '[class.disabled]': 'disabled()' },
})
export class TimePicker {
  private readonly modalService = inject(BrxModalService);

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
    const choice = { heading: this.label(), hours: this.hours(), minutes: this.minutes(), value: this.time() };
    const time = await this.modalService.openBottomModal<string>(TimeWheelModal, choice);
    if (time) this.timeChange.emit(time);
  }
}
