/*
 * Shows the length of a text against its limit and refuses to work without a limit.
 */
import type { OnChanges } from '@angular/core';
import { Component, input } from '@angular/core';

/** How many of the allowed characters are used. */
@Component({
  selector: 'bxs-character-counter',
  template: `
    @if (charLimit()) {
      <small>{{ value().length }}/{{ charLimit() }}</small>
    }
  `,
  styles: `
    :host {
      display: block;
      margin-left: auto;
      font-size: var(--text-xs);
      font-variant-numeric: tabular-nums;
      color: var(--ink-soft);
      text-align: right;
    }
  `,
})
export class CharacterCounter implements OnChanges {
  readonly charLimit = input<number>();
  readonly value = input('');

  /**
   * Runs when a bound input changes, so a limit that is undefined or 0 throws at the first
   * binding, before the counter is drawn.
   */
  ngOnChanges(): void {
    if (!this.charLimit()) throw new Error('charLimit should be of type number and at least 1');
  }
}
