import { booleanAttribute, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { round } from '#core/common/values/values';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { ColonPipe } from '#shared/formats/colon-pipe';
import type { SpreadDiscount } from './spread-payment';

/** One discount, and what the payment leaves of it. */
@Component({
  selector: 'brx-customer-discount-card',
  imports: [AmountPipe, Button, ColonPipe, Icon, TranslatePipe],
  template: `
    <bxs-icon name="tags" />
    <span>
      <span>{{ discount().code | colon }}</span>
      <strong>{{ -discount().value | amount }}</strong>
      @if (leftover(); as amount) {
        <small>({{ amount | amount }} {{ 'tk.customerDiscount.leftover' | translate }})</small>
      }
    </span>
    @if (removable()) {
      <bxs-button
        text-only
        icon-only
        [aria-label]="'tk.customerDiscount.remove' | translate: { code: discount().code }"
        (click)="remove.emit()"
      >
        <bxs-icon name="xmark" />
      </bxs-button>
    }
  `,
  styleUrl: './customer-discount-card.scss',
})
export class CustomerDiscountCard {
  readonly discount = input.required<SpreadDiscount>();
  readonly removable = input(false, { transform: booleanAttribute });
  readonly remove = output();

  /** Less than half a cent is nothing. */
  protected readonly leftover = computed(() => round(this.discount().leftover ?? 0, 2));
}
