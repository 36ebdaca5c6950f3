import { Directive, ElementRef, inject } from '@angular/core';

/** Turns a typed comma into a point. */
@Directive({ selector: '[bxsDecimalInputDirective]', host: { '(input)': 'usePoint()' } })
export class BxsDecimalInputDirective {
  private readonly field = inject<ElementRef<HTMLInputElement>>(ElementRef).nativeElement;

  protected usePoint(): void {
    const { value, selectionEnd } = this.field;
    if (!value.includes(',')) return;
    this.field.value = value.replace(',', '.');
    this.field.setSelectionRange(selectionEnd, selectionEnd);
  }
}
