import type { ElementRef, OnChanges } from '@angular/core';
import { booleanAttribute, Component, effect, input, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CharacterCounter } from '../character-counter/character-counter';
import { BxsInputElement } from '../form-control/bxs-input-element';
import { NativeField } from '../form-control/native-field';
import { selectAll } from '../form-control/select-all';
import { valueReceiver } from '../form-control/value-receiver';
import { Icon } from '../icon/icon';

/** One line of text. With `isDynamic` it is a search field that waits as a small glyph until it is used. */
@Component({
  selector: 'bxs-text-input',
  imports: [CharacterCounter, Icon, NativeField, TranslatePipe],
  templateUrl: './text-input.html',
  styleUrls: ['../form-control/field.scss', './text-input.scss'],
  providers: [valueReceiver(() => TextInput)],
  host: { '[class.dynamic]': 'isDynamic()', '[class.open]': 'isOpen()' },
})
export class TextInput extends BxsInputElement<string> implements OnChanges {
  readonly type = input('text');
  /** What browsers may fill in, such as "email". */
  readonly autocomplete = input<string>();
  /** The keyboard of phones, such as "numeric". */
  readonly inputmode = input<string>();
  readonly iconLeft = input<string>();
  readonly iconRight = input<string>();
  readonly charLimit = input<number>();
  readonly selectAllOnFocus = input(false, { transform: booleanAttribute });
  readonly isDynamic = input(false, { transform: booleanAttribute });

  readonly isOpen = signal(false);
  private canBeDynamic = false;
  private readonly native = viewChild.required<ElementRef<HTMLInputElement>>('native');

  constructor() {
    super();
    // Half a time or date reads as nothing. Writing that back would empty its other half too.
    effect(() => {
      const text = this.value() ?? '';
      const field = this.native().nativeElement;
      if (field.value !== text) field.value = text;
    });
  }

  /** Once it can open, it stays so. */
  ngOnChanges(): void {
    if (this.isDynamic() && this.iconLeft()) this.canBeDynamic = true;
  }

  /** The browser's own field for a time or date lacks a part. Its value is empty then. */
  isHalfTyped(): boolean {
    return this.native().nativeElement.validity.badInput;
  }

  clearInput(): void {
    this.value.set('');
    this.onChange('');
    this.native().nativeElement.focus();
  }

  protected enter(): void {
    this.focus.emit();
    if (this.selectAllOnFocus()) selectAll(this.native().nativeElement);
    if (this.canBeDynamic) this.isOpen.set(true);
  }

  protected leave(): void {
    this.blur.emit();
    if (!this.value()?.trim()) this.isOpen.set(false);
  }
}
