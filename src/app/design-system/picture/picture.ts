import { Component, input } from '@angular/core';

/**
 * One of the app's drawings, in the colours of the brand: the file refers to the design tokens, and its root has
 * the id "picture". It is decoration, and fills its host.
 */
@Component({
  selector: 'bxs-picture',
  template: `
    <svg aria-hidden="true">
      <use [attr.href]="path() + '#picture'" />
    </svg>
  `,
  styles: `
    :host {
      display: block;
      aspect-ratio: 4 / 3;
    }

    svg {
      display: block;
      width: 100%;
      height: 100%;
    }
  `,
})
export class Picture {
  /** Such as "assets/images/invite.svg". */
  readonly path = input.required<string>();
}
