import { Directive, signal } from '@angular/core';
import type { ControlValueAccessor } from '@angular/forms';

/** Base of widgets that a form binding writes to and listens to. */
@Directive()
export abstract class FormWidget<Value> implements ControlValueAccessor {
  protected readonly isDisabled = signal(false);
  private onChange?: (value: Value) => void;
  private onTouched?: () => void;

  abstract writeValue(value: Value | null): void;

  registerOnChange(onChange: (value: Value) => void): void {
    this.onChange = onChange;
  }

  registerOnTouched(onTouched: () => void): void {
    this.onTouched = onTouched;
  }

  setDisabledState(isDisabled: boolean): void {
    this.isDisabled.set(isDisabled);
  }

  /** Tells whether somebody listens: the binding writes its first value before it does. */
  protected reportValue(value: Value): boolean {
    this.onChange?.(value);
    this.onTouched?.();
    return !!this.onChange;
  }
}
