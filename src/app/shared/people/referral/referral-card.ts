import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { DateValue } from '#core/common/dates/dates';
import { Icon } from '#design-system/icon/icon';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';

export interface ReferralStep {
  /** Key of a text. */
  readonly text: string;
  readonly isDone: boolean;
}

/** Somebody who was invited, and how far they are on the way to their first job. */
@Component({
  selector: 'brx-referral-card',
  imports: [AmountPipe, DateFormatPipe, Icon, TranslatePipe],
  template: `
    <header>
      <img alt="" [src]="picture()" />
      <strong>{{ name() }}</strong>
      @if (credit() !== undefined) {
        <span class="credit">{{ credit() | amount }}</span>
      }
    </header>
    <ol>
      <li class="done">
        <bxs-icon name="circle-check" weight="solid" />
        {{ 'invitefriends.registeredOn' | translate }} {{ created() | df }}
      </li>
      @for (step of steps(); track step.text) {
        <li [class.done]="step.isDone">
          <bxs-icon
            [name]="step.isDone ? 'circle-check' : 'circle-xmark'"
            [weight]="step.isDone ? 'solid' : 'regular'"
          />
          {{ step.text | translate }}
        </li>
      }
    </ol>
  `,
  styleUrl: './referral-card.scss',
})
export class ReferralCard {
  readonly picture = input.required<string>();
  readonly name = input.required<string>();
  readonly created = input.required<DateValue>();
  /** Only once it is earned. */
  readonly credit = input<number>();
  readonly steps = input.required<readonly ReferralStep[]>();
}
