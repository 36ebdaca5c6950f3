import { Component, input } from '@angular/core';
import { Icon } from '#design-system/icon/icon';

/** A piggy bank that fills up. What is in it is the content. */
@Component({
  selector: 'brx-piggy-bank',
  imports: [Icon],
  template: `
    <bxs-icon name="piggy-bank" weight="solid" [style.--full.%]="16 + share() * 68" />
    <strong><ng-content /></strong>
  `,
  styles: `
    :host {
      position: relative;
      display: grid;
      place-items: center;
      font-size: var(--text-xl);
      font-variant-numeric: tabular-nums;
    }

    /* Below the eye. */
    strong {
      position: absolute;
      margin-top: 1.5em;
    }

    bxs-icon {
      font-size: min(220px, 34vh);
      color: transparent;
      background: linear-gradient(
        0deg,
        color-mix(in srgb, var(--brand) 36%, var(--card)) var(--full),
        var(--brand-tint) 0
      );
      background-clip: text;
    }
  `,
})
export class PiggyBank {
  /** From 0 to 1. */
  readonly share = input.required<number>();
}
