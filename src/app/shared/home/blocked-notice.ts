import { Component, input } from '@angular/core';

/** Says that the platform has blocked somebody, and why. */
@Component({
  selector: 'brx-blocked-notice',
  template: `
    <h2>{{ heading() }}</h2>
    @for (reason of reasons(); track reason) {
      <p>{{ reason }}</p>
    }
  `,
  styles: `
    :host {
      display: block;
      padding: var(--space-4);
      background: var(--warning-tint);
      border-radius: var(--radius-m);
    }

    h2 {
      margin: 0;
      font-size: var(--text-m);
    }

    p {
      margin: var(--space-2) 0 0;
    }
  `,
})
export class BlockedNotice {
  readonly heading = input.required<string>();
  readonly reasons = input<readonly string[]>([]);
}
