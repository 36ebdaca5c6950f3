import { Component, input } from '@angular/core';

/** A drawing of the app in the colours of the brand. It is decoration: the words beside it say what it means. */
@Component({
  selector: 'brx-picture',
  template: `<svg viewBox="0 0 240 180" aria-hidden="true"><use [attr.href]="file() + '#picture'" /></svg>`,
  styles: `
    :host {
      display: block;
    }

    svg {
      display: block;
      width: 100%;
      height: 100%;
    }
  `,
})
export class Picture {
  /** Such as "assets/images/img-contract.svg". */
  readonly file = input.required<string>();
}
