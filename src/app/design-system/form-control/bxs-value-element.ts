import { Directive, output } from '@angular/core';
import { BxsFormElement } from './bxs-form-element';

/** A control that publishes every new value in one way. */
@Directive()
export abstract class BxsValueElement<Value> extends BxsFormElement<Value> {
  readonly valueChange = output<Value | null>();

  updateValue(value: Value | null): void {
    if (this.isDisabled()) return;
    this.value.set(value);
    this.onChange(value);
    this.onTouched(value);
    this.valueChange.emit(value);
  }
}
