import type { OnInit } from '@angular/core';
import { Component, computed, input, output, signal } from '@angular/core';
import type { ControlValueAccessor } from '@angular/forms';
import { FormErrors } from '../form-control/form-errors';
import { TbxFormElement } from '../form-control/tbx-form-element';
import { valueReceiver } from '../form-control/value-receiver';

export interface RadioGroupConfig<Value> {
  readonly options: readonly {
    readonly value: Value;
    readonly label: string;
    /** Of the label, when it is not that of the app. */
    readonly lang?: string;
    readonly disabled?: boolean;
  }[];
  /** The group keeps it up to date. */
  value?: Value | null;
  readonly disabled?: boolean;
  readonly inline?: boolean;
  readonly label?: string;
  readonly required?: boolean;
  readonly name?: string;
}

@Component({
  selector: 'tbx-form-radio-group',
  imports: [FormErrors],
  templateUrl: './form-radio-group-component.html',
  styleUrls: ['../form-control/choice.scss', '../form-control/radio.scss', './form-radio-group-component.scss'],
  providers: [valueReceiver(() => FormRadioGroupComponent)],
})
export class FormRadioGroupComponent<Value> extends TbxFormElement implements ControlValueAccessor, OnInit {
  readonly config = input<RadioGroupConfig<Value>>();
  readonly checkedChange = output<Value | null>();

  protected readonly name = computed(() => this.config()?.name ?? 'tbx-radio');
  protected readonly inputConfigs = computed(() => {
    const { options = [], disabled } = this.config() ?? {};
    return options.map((option) => ({ ...option, disabled: !!(disabled || option.disabled) }));
  });
  protected readonly chosen = signal<Value | null>(null);

  private onChange: (value: Value | null) => void = () => {};
  private onTouch: () => void = () => {};

  ngOnInit(): void {
    const config = this.config();
    if (!config) throw new Error('FormRadioGroupComponent has an invalid config');
    this.choose(config.value ?? null);
  }

  writeValue(value: Value | null): void {
    const config = this.config();
    if (!config) return;
    config.value = value;
    this.choose(value);
  }

  registerOnChange(onChange: (value: Value | null) => void): void {
    this.onChange = onChange;
  }

  registerOnTouched(onTouch: () => void): void {
    this.onTouch = onTouch;
  }

  protected choose(value: Value | null): void {
    this.chosen.set(value);
    this.onTouch();
    this.onChange(value);
    this.checkedChange.emit(value);
  }
}
