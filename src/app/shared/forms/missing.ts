import { Component, input } from '@angular/core';

/** Says beside a field why "Continue" is off. */
@Component({
  selector: 'brx-missing',
  template: `
    <div role="status">
      @if (when()) {
        <p class="soft"><ng-content /></p>
      }
    </div>
  `,
  styles: `
    /* Nothing to say takes no room. */
    :host:has(div:empty) {
      position: absolute;
    }

    p {
      margin: 0;
      font-size: var(--text-s);
    }
  `,
})
export class Missing {
  readonly when = input.required<boolean>();
}
