import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Icon } from '#design-system/icon/icon';
import { formatPaymentSpeed } from './format-payment-speed';

/** How fast a customer pays, told to the candidate or to the customer. */
@Component({
  selector: 'brx-payment-speed',
  imports: [Icon, TranslatePipe],
  template: `
    @if (text(); as time) {
      <bxs-icon name="stopwatch" />
      {{ (cand() ? 'paymentspeed.candidate' : 'paymentspeed.customer') | translate: { time } }}
    }
  `,
  styles: `
    :host {
      display: inline-flex;
      gap: var(--space-2);
      align-items: center;
      font-size: var(--text-s);
      color: var(--ink-soft);
    }
  `,
})
export class PaymentSpeed {
  private readonly translateService = inject(AppTranslateService);
  readonly cand = input(false, { transform: booleanAttribute });
  /** The speed in words, if the screen has them already. */
  readonly time = input<string | null>();
  readonly speed = input<number | null>();

  protected readonly text = computed(() => {
    const inWords = formatPaymentSpeed(this.speed(), (key, params) => this.translateService.translate(key, params));
    return inWords && (this.time() || inWords);
  });
}
