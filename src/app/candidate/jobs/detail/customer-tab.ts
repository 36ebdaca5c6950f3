import { Component, computed, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { StarRating } from '#design-system/star-rating/star-rating';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { PaymentSpeed } from '#shared/money/payment-speed/payment-speed';
import { OpenUrlService } from '#shared/phone/open-url-service';
import type { CustomerTabViewModel } from './strategies/job-view-models';

const shownAtFirst = 3;

/** Whom somebody would work for, and what others say of it. */
@Component({
  selector: 'brx-customer-tab',
  imports: [Button, DateFormatPipe, Label, PaymentSpeed, StarRating, TranslatePipe],
  templateUrl: './customer-tab.html',
  styleUrl: './job-tab.scss',
  styles: `
    .banner {
      width: 100%;
      max-height: 200px;
      object-fit: cover;
      border-radius: var(--radius-m);
    }

    ul {
      display: grid;
      gap: var(--space-4);
      width: 100%;
      padding: 0;
      margin: 0;
      list-style: none;
    }

    li {
      display: grid;
      gap: var(--space-1);
    }
  `,
})
export class CustomerTab {
  private readonly openUrlService = inject(OpenUrlService);

  readonly customer = input.required<CustomerTabViewModel>();
  readonly name = input.required<string>();
  protected readonly showsAll = signal(false);
  protected readonly reviews = computed(() =>
    this.showsAll() ? this.customer().previousFeedback : this.customer().previousFeedback.slice(0, shownAtFirst),
  );

  openLink(address: string): void {
    void this.openUrlService.openUrl(`http://${address}`);
  }
}
