import { Directive, ElementRef, inject } from '@angular/core';

/** All but letters of any language, digits, punctuation and blanks. */
const special = /[^\p{L}\p{M}\p{N}\p{P}\p{Z}+¨`]/gu;

/** Takes signs out of a text while it is typed that no name or address has. */
@Directive({ selector: '[blockSpecialCharacters]', host: { '(input)': 'clean($event)' } })
export class BlockSpecialCharactersDirective {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  protected clean(event: Event): void {
    const field = this.host instanceof HTMLInputElement ? this.host : this.host.querySelector('input');
    const text = field?.value.replace(special, '');
    if (!field || text === undefined || text === field.value) return;
    field.value = text;
    event.stopImmediatePropagation();
    field.dispatchEvent(new Event('input', { bubbles: true }));
  }
}
