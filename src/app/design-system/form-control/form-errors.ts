import { Component, input } from '@angular/core';
import { Icon } from '../icon/icon';

/** What is wrong with a field, under the field. */
@Component({
  selector: 'tbx-form-errors',
  imports: [Icon],
  template: `
    @if (errors().length) {
      <bxs-icon name="circle-exclamation" weight="solid" />
      <span>
        @for (error of errors(); track error) {
          <span class="error">{{ error }}</span>
        }
      </span>
    }
  `,
  styles: `
    :host {
      display: flex;
      gap: var(--space-2);
      align-items: baseline;
      font-size: var(--text-s);
      font-weight: var(--weight-strong);
      color: var(--danger);
    }

    /* Not the host, which is there without errors, too. */
    :host > * {
      margin-top: var(--space-1);
    }

    .error {
      display: block;
    }
  `,
  host: { role: 'status' },
})
export class FormErrors {
  readonly errors = input.required<readonly string[]>();
}
