import { Component, computed, input, model } from '@angular/core';
import { BxsFormElement } from '../form-control/bxs-form-element';
import { NativeField } from '../form-control/native-field';
import { valueReceiver } from '../form-control/value-receiver';

/** Picks a number of a range. Every move reports it. */
@Component({
  selector: 'bxs-slider',
  imports: [NativeField],
  templateUrl: './slider.html',
  styleUrl: './slider.scss',
  providers: [valueReceiver(() => Slider)],
})
export class Slider extends BxsFormElement<number> {
  readonly min = input(0);
  readonly max = input(100);
  readonly step = input(1);
  override readonly value = model<number | null>(null);

  protected readonly share = computed(() => {
    const [min, max] = [this.min(), this.max()];
    return (100 * (Math.min(Math.max(this.value() ?? min, min), max) - min)) / (max - min || 1);
  });

  protected slide(value: number): void {
    this.value.set(value);
    this.onChange(value);
    this.onTouched(value);
    this.valueChanged.emit(value);
  }
}
