import { Directive, ElementRef, inject } from '@angular/core';
import { numberSigns } from '../form-control/number-signs';

/** Turns a typed comma into a point, or a point into a comma: whichever the language doesn't write. */
@Directive({ selector: '[bxsDecimalInputDirective]', host: { '(input)': 'useOwnSign()' } })
export class BxsDecimalInputDirective {
  private readonly signs = numberSigns();
  private readonly field = inject<ElementRef<HTMLInputElement>>(ElementRef).nativeElement;

  protected useOwnSign(): void {
    const { value, selectionEnd } = this.field;
    const text = value.replace(/[.,]/, this.signs().decimal);
    if (text === value) return;
    this.field.value = text;
    this.field.setSelectionRange(selectionEnd, selectionEnd);
  }
}
