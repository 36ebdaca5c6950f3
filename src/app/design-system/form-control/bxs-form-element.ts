import { booleanAttribute, Directive, input, linkedSignal, output } from '@angular/core';
import { BxsControlValueAccessor } from './bxs-control-value-accessor';

/** A control with a label that can be disabled. */
@Directive({ host: { '[class.disabled]': 'isDisabled()' } })
export abstract class BxsFormElement<Value> extends BxsControlValueAccessor<Value> {
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly label = input<string>();
  readonly valueChanged = output<Value | null>();

  /** Follows the screen or the form binding, whichever spoke last. */
  readonly isDisabled = linkedSignal(() => this.disabled());

  setDisabledState(disabled: boolean): void {
    this.isDisabled.set(disabled);
  }
}
