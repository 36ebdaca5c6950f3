import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Pill } from '#design-system/pill/pill';
import { Row } from '#design-system/row/row';
import { StarRating } from '#design-system/star-rating/star-rating';
import { Facts } from '#shared/formats/facts';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import { Pay } from '#shared/money/pay';
import type { BlanketJobCardConfig, BlanketJobCardInfo } from './blanket-job-card-info';

/** Somebody in the list of a long job, and what the customer can do next. */
@Component({
  selector: 'brx-blanket-job-candidate-card',
  imports: [Avatar, Button, Facts, Pay, Pill, Row, StarRating, TranslatePipe],
  template: `
    @let person = blanketJobInfo().candidate;
    <bxs-row [name]="person.name" (open)="onArrowPressed()">
      <bxs-avatar start size="size48" [src]="person.imageUrl" />
      @if (person.rating > 0) {
        <tbx-star-rating size="small" [rating]="person.rating" />
      }
      @if (showStatute()) {
        <bxs-pill small variant="rectangle" color="tropical-blue" [selectable]="false">{{
          person.statuteName
        }}</bxs-pill>
      }
      @for (line of work(); track line) {
        <brx-facts [text]="line" />
      }
      <brx-pay end perHour [amount]="blanketJobInfo().feePerHour" />
    </bxs-row>
    @let shown = config();
    @if (shown.showResendOffer || shown.showRevokeOffer || shown.showSendOffer) {
      <div class="actions">
        @if (shown.showResendOffer) {
          <bxs-button class="thin outline" [loading]="loading()" (click)="resendOfferPressed.emit(id())">
            {{ 'blanketcontract.resend' | translate }}
          </bxs-button>
        }
        @if (shown.showRevokeOffer) {
          <bxs-button class="text-only danger" [loading]="loading()" (click)="revokeOfferPressed.emit(id())">
            {{ 'blanketcontract.revoke' | translate }}
          </bxs-button>
        }
        @if (shown.showSendOffer) {
          <bxs-button class="thin" [loading]="loading()" (click)="sendOfferPressed.emit(id())">
            {{ 'blanketcontract.send' | translate }}
          </bxs-button>
        }
      </div>
    }
  `,
  styles: `
    :host {
      display: block;
      background: var(--card);
      border-radius: var(--radius-m);
      box-shadow: var(--shadow);
    }

    .actions {
      display: flex;
      justify-content: flex-end;
      padding: var(--space-3) var(--space-4);
      border-top: 1px solid var(--line);
    }
  `,
})
export class BlanketJobCandidateCard {
  private readonly formats = inject(Formats);
  readonly blanketJobInfo = input.required<BlanketJobCardInfo>();
  readonly config = input.required({
    transform: (config: Partial<BlanketJobCardConfig>): BlanketJobCardConfig => ({
      showResendOffer: false,
      showRevokeOffer: false,
      showSendOffer: false,
      ...config,
    }),
  });
  readonly showStatute = input(false, { transform: booleanAttribute });
  readonly loading = input(false);

  readonly sendOfferPressed = output<number>();
  readonly revokeOfferPressed = output<number>();
  readonly resendOfferPressed = output<number>();
  readonly arrowPressed = output<{ readonly candidateId: number; readonly blanketJobId: number }>();

  protected readonly id = computed(() => this.blanketJobInfo().blanketJobId);
  protected readonly work = computed(() => {
    const { subfunctionName, from, to, hoursPerWeek } = this.blanketJobInfo();
    const hours = this.formats.count('jobmanage.hoursPerWeek', hoursPerWeek);
    return [joinFacts(subfunctionName, hours), this.formats.period(from, to)];
  });

  protected onArrowPressed(): void {
    this.arrowPressed.emit({ candidateId: this.blanketJobInfo().candidate.id, blanketJobId: this.id() });
  }
}
