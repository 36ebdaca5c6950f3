import { booleanAttribute, Component, computed, input, signal } from '@angular/core';
import { isCharacter } from '../form-control/keys';
import { NativeField } from '../form-control/native-field';
import { numberSigns } from '../form-control/number-signs';
import { selectAll } from '../form-control/select-all';
import { valueReceiver } from '../form-control/value-receiver';
import { BxsDecimalInputDirective } from './bxs-decimal-input-directive';
import { BxsNumberInputBase } from './bxs-number-input-base';

/** An amount or a count inside a range. */
@Component({
  selector: 'bxs-number-input',
  imports: [BxsDecimalInputDirective, NativeField],
  templateUrl: './number-input.html',
  styleUrls: ['../form-control/field.scss', './number-input.scss'],
  providers: [valueReceiver(() => NumberInput)],
  host: { '[class.amount]': '!!prefixText()' },
})
export class NumberInput extends BxsNumberInputBase {
  readonly prefixText = input<string>();
  readonly inDecimalFormat = input(false, { transform: booleanAttribute });
  /** Nothing may stand there, instead of a 0. */
  readonly optional = input(false, { transform: booleanAttribute });

  protected readonly pattern = '^[0-9.,]*$';
  /** What stands in the field: half a number while the user types, nothing before anybody has given one. */
  protected readonly text = signal<string | undefined>(undefined);
  private readonly signs = numberSigns();
  /** As the language writes it, which number fields of the browser don't: some lose the comma of "2,5". */
  protected readonly shown = computed(() =>
    (this.text() ?? (this.isRequired() ? '' : '0')).replace(/[.,]/, this.signs().decimal),
  );
  protected readonly before = computed(() => (this.signs().isCurrencyLast ? '' : this.prefixText()));
  protected readonly after = computed(() =>
    [this.signs().isCurrencyLast && this.prefixText(), this.suffixText()].filter(Boolean).join(' '),
  );

  override writeValue(value: number | null): void {
    super.writeValue(value);
    if (this.read(this.text() ?? '') !== value) this.text.set(this.textOf(value));
  }

  private textOf(value: number | null): string | undefined {
    if (this.optional() && !value) return '';
    // "86,4" is no price.
    return value && this.prefixText() && !Number.isInteger(value) ? value.toFixed(2) : value?.toString();
  }

  /** The key alone: nobody knows yet where in the text it will stand, or what it will replace. */
  protected filterKey(press: KeyboardEvent): void {
    if (press.key === 'Enter' || (isCharacter(press) && !/[\d.,-]/.test(press.key))) press.preventDefault();
  }

  /** The first digit takes the place of a 0, wherever the finger came down. */
  protected enter(field: HTMLInputElement): void {
    this.focus.emit();
    if (!this.value()) selectAll(field);
  }

  protected edit(field: HTMLInputElement): void {
    // "25.000" people are no 25.
    const typed = this.inDecimalFormat() ? field.value : field.value.replace(/[.,](?=\d{3}(?!\d))/g, '');
    const [text] = typed.match(/^-?\d*([.,]\d{0,2})?/)!;
    if (text !== field.value) field.value = text;
    this.text.set(text);
    const number = this.read(text);
    const isMissing = text === '' && !this.inDecimalFormat();
    const value = Number.isNaN(number) && !isMissing ? 0 : this.clamp(number || 0);
    this.updateValue(value);
    // A number below the range may still get its other digits.
    if (number > this.max() || number < Math.min(this.min(), 0)) this.show(value, field);
  }

  /** An emptied field keeps the number that the form already has. */
  protected leave(field: HTMLInputElement): void {
    const number = field.value === '' ? this.value() : this.read(field.value);
    this.updateValue(this.clamp(number || 0));
    this.show(this.value() ?? 0, field);
    this.blur.emit();
  }

  /** People and weeks are counted whole. */
  private read(text: string): number {
    const number = parseFloat(text.replace(',', '.'));
    return this.inDecimalFormat() ? number : Math.trunc(number);
  }

  private clamp(number: number): number {
    return Math.min(Math.max(number, this.min()), this.max());
  }

  /** Written at once: the binding would miss a field that differs from what it last put there. */
  private show(value: number, field: HTMLInputElement): void {
    this.text.set(this.textOf(value));
    field.value = this.shown();
  }
}
