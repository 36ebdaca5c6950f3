import { Directive, ElementRef, inject } from '@angular/core';

/** All but letters of any language, digits, punctuation and blanks. */
const special = /[^\p{L}\p{M}\p{N}\p{P}\p{Z}+¨`]/gu;

/** Takes signs out of a text while it is typed that no name or address has. */
@Directive({
  selector: '[blockSpecialCharacters]',
  host: { '(input)': 'clean($event)', '(compositionend)': 'clean($event)' },
})
export class BlockSpecialCharactersDirective {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  protected clean(event: Event): void {
    // An accent that still waits for its letter is a sign of its own.
    if ((event as InputEvent).isComposing) return;
    const field = this.host instanceof HTMLInputElement ? this.host : this.host.querySelector('input');
    const text = field?.value.replace(special, '');
    if (!field || text === undefined || text === field.value) return;
    field.value = text;
    event.stopImmediatePropagation();
    field.dispatchEvent(new Event('input', { bubbles: true }));
  }
}
