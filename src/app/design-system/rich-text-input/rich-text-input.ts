import { Component, computed, input, linkedSignal, output, signal } from '@angular/core';
import type { ControlValueAccessor } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { FormErrors } from '../form-control/form-errors';
import { TbxFormElement } from '../form-control/tbx-form-element';
import { NativeField } from '../form-control/native-field';
import { valueReceiver } from '../form-control/value-receiver';
import { Icon } from '../icon/icon';

export interface RichTextConfig {
  readonly variant?: 'text' | 'password' | 'multiline';
  readonly label?: string;
  readonly value?: string;
  readonly placeholder?: string;
  readonly max?: number;
  /** What browsers may fill in, such as "postal-code". */
  readonly autocomplete?: string;
  readonly disabled?: boolean;
  readonly required?: boolean;
  /** The mark behind the label of a required field. */
  readonly requiredText?: string;
  readonly resize?: boolean;
}

let created = 0;

/** A text, a password or several lines, told by one record, with its errors underneath. */
@Component({
  selector: 'tbx-form-rich-text-input',
  imports: [FormErrors, Icon, NativeField, TranslatePipe],
  templateUrl: './rich-text-input.html',
  styleUrls: ['../form-control/field.scss', './rich-text-input.scss'],
  providers: [valueReceiver(() => RichTextInput)],
  host: { '[class.invalid]': 'isWrong()', '[class.disabled]': 'isDisabled()' },
})
export class RichTextInput extends TbxFormElement implements ControlValueAccessor {
  readonly config = input.required<RichTextConfig>();
  readonly maxlength = input<string | number>();
  readonly focus = output();
  readonly blur = output();

  readonly fieldId = `tbx-field-${++created}`;
  readonly isDisabled = computed(() => !!this.config().disabled);
  readonly isRequired = computed(() => !!this.config().required);
  readonly isWrong = computed(() => this.errors().length > 0);

  protected readonly text = linkedSignal(() => this.config().value ?? '');
  protected readonly max = computed(() => this.config().max ?? this.maxlength() ?? null);
  protected readonly mark = computed(() => JSON.stringify(this.config().requiredText ?? '*'));
  protected readonly isRevealed = signal(false);

  private onChange: (text: string) => void = () => {};
  private onTouched: () => void = () => {};

  writeValue(text: string | null): void {
    this.text.set(text ?? '');
  }

  registerOnChange(onChange: (text: string) => void): void {
    this.onChange = onChange;
  }

  registerOnTouched(onTouched: () => void): void {
    this.onTouched = onTouched;
  }

  protected edit(text: string): void {
    this.text.set(text);
    this.onChange(text);
  }

  protected leave(): void {
    this.onTouched();
    this.blur.emit();
  }
}
