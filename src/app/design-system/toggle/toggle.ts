import { afterNextRender, booleanAttribute, Component, inject, Injector, input, linkedSignal } from '@angular/core';
import { BxsFormElement } from '../form-control/bxs-form-element';
import { NativeField } from '../form-control/native-field';
import { valueReceiver } from '../form-control/value-receiver';

/**
 * An on/off switch. Its `change` event is the native one of the field inside. With the class "explained" its content
 * stands between the words and the switch.
 */
@Component({
  selector: 'bxs-toggle',
  imports: [NativeField],
  templateUrl: './toggle.html',
  styleUrl: './toggle.scss',
  providers: [valueReceiver(() => Toggle)],
  host: { '[class.left]': 'labelLeft()', '[class.apart]': 'spaceBetween()', '[class.small]': "size() === 'small'" },
})
export class Toggle extends BxsFormElement<boolean> {
  private readonly renderer = inject(Injector);

  readonly labelLeft = input(false, { transform: booleanAttribute });
  readonly spaceBetween = input(false, { transform: booleanAttribute });
  readonly size = input<'small' | 'medium'>('medium');
  // eslint-disable-next-line @angular-eslint/no-input-rename -- the form binding writes the value too
  readonly boundValue = input(false, { alias: 'value', transform: booleanAttribute });
  override readonly value = linkedSignal<boolean | null>(() => this.boundValue());

  protected flip(field: HTMLInputElement): void {
    if (this.formBinding) {
      this.value.set(field.checked);
      this.onChange(field.checked);
      this.onTouched(field.checked);
      this.valueChanged.emit(field.checked);
    } else {
      // Without a form the screen decides, in its handler of the event that now bubbles up.
      afterNextRender(() => (field.checked = !!this.value()), { injector: this.renderer });
    }
  }
}
