import { Directive, ElementRef, inject, input, numberAttribute } from '@angular/core';

/** Lets one tap through and swallows those that follow at once, so that a request goes out once. */
@Directive({ selector: '[button-debounce]' })
export class ButtonDebounceDirective {
  /** Milliseconds. */
  readonly debounceTime = input(300, { transform: numberAttribute });
  private quietUntil = 0;

  constructor() {
    const swallow = (tap: Event) => {
      if (tap.timeStamp < this.quietUntil) tap.stopImmediatePropagation();
      else this.quietUntil = tap.timeStamp + this.debounceTime();
    };
    // Before the screen hears of it, which listens on the same element.
    inject<ElementRef<HTMLElement>>(ElementRef).nativeElement.addEventListener('click', swallow, { capture: true });
  }
}
