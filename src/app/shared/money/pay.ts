import { booleanAttribute, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AmountPipe } from '../formats/amount-pipe';

/**
 * An amount and what it is, so that nobody takes gross for net: `<brx-pay end [amount]="66.1" what="net" />`. What else
 * belongs to it, like the way to how it adds up, is its content.
 */
@Component({
  selector: 'brx-pay',
  imports: [AmountPipe, TranslatePipe],
  template: `
    @switch (amount()) {
      @case (undefined) {
        <strong class="waiting" role="img" [attr.aria-label]="'general.loading' | translate"></strong>
      }
      @case (null) {
        <strong>–</strong>
      }
      @default {
        <strong>{{ amount() | amount }}{{ perHour() ? '/' + ('hoursshort' | translate) : '' }}</strong>
      }
    }
    @if (what()) {
      <small>{{ what() }}</small>
    }
    <ng-content />
  `,
  styleUrl: './pay.scss',
  host: { '[class.large]': 'large()' },
})
export class Pay {
  /** Undefined while it is worked out, null when nobody knows it. */
  readonly amount = input.required<number | null | undefined>();
  readonly perHour = input(false, { transform: booleanAttribute });
  /** Net, price, for how many days: in words. */
  readonly what = input('');
  /** The one sum of a screen. */
  readonly large = input(false, { transform: booleanAttribute });
}
