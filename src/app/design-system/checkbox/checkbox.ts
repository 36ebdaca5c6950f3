/*
 * Connects a native tick box to the app's form controls and holds its state in a model that may
 * also be null.
 */
import { Component, input, model } from '@angular/core';
import { BxsFormElement } from '../form-control/bxs-form-element';
import { NativeField } from '../form-control/native-field';
import { valueReceiver } from '../form-control/value-receiver';

/** A box to tick, with a text or any content beside it. */
@Component({
  selector: 'bxs-checkbox',
  imports: [NativeField],
  templateUrl: './checkbox.html',
  styleUrls: ['../form-control/choice.scss', './checkbox.scss'],
  providers: [valueReceiver(() => Checkbox)],
})
export class Checkbox extends BxsFormElement<boolean> {
  readonly text = input<string>();
  override readonly value = model<boolean | null>(false);

  /**
   * Stores the value first, so that the form callbacks and the listeners called after it already
   * read the new state.
   */
  protected tick(checked: boolean): void {
    this.value.set(checked);
    this.onChange(checked);
    this.onTouched(checked);
    this.valueChanged.emit(checked);
  }
}
