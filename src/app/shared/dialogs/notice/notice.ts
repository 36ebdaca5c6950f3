import { booleanAttribute, Component, input } from '@angular/core';
import { Icon } from '#design-system/icon/icon';

const signs = { info: undefined, warning: 'triangle-exclamation', danger: 'circle-exclamation' } as const;

/** What a small sheet says: a sign, a title and a text. Its buttons are the content. */
@Component({
  selector: 'brx-notice',
  imports: [Icon],
  template: `
    @if (sign() ?? signs[type()]; as name) {
      <bxs-icon weight="solid" [name]="name" />
    }
    <h2>{{ heading() }}</h2>
    <p [innerHTML]="text()"></p>
    <ng-content />
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
      text-align: center;
      text-wrap: balance;
      overflow-wrap: anywhere;
    }

    :host(.edged)::before {
      position: absolute;
      inset: 0 0 auto;
      border-top: var(--space-1) solid var(--sign);
      content: '';
    }

    :host(.info) {
      --sign: var(--brand);
    }

    :host(.warning) {
      --sign: var(--warning);
    }

    :host(.danger) {
      --sign: var(--danger);
    }

    bxs-icon {
      font-size: calc(2 * var(--text-xl));
      color: var(--sign);
    }

    h2 {
      margin: 0;
    }

    p {
      margin: 0 0 var(--space-3);
      color: var(--ink-soft);
    }
  `,
  host: { '[class]': 'type()', '[class.edged]': 'edged()' },
})
export class Notice {
  readonly type = input<keyof typeof signs>('info');
  /** In place of the sign of its type. */
  readonly sign = input<'circle-exclamation' | 'phone'>();
  /** A line in the colour of the type along the top of the sheet. */
  readonly edged = input(false, { transform: booleanAttribute });
  readonly heading = input.required<string>();
  /** May carry markup. What people have written has to be escaped in it. */
  readonly text = input.required<string>();
  protected readonly signs = signs;
}
