import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Doors } from '#core/navigation/doors';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Avatar } from '#design-system/avatar/avatar';
import { Row } from '#design-system/row/row';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { CanNameFormatPipe } from '#shared/formats/can-name-format';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { givePendingReview, groupByDate, type PendingReview, type PendingReviews } from './pending-review';

/** Whom the company still has to rate, day by day. */
@Component({
  selector: 'brx-account-pending-review',
  imports: [Avatar, CanNameFormatPipe, DateFormatPipe, Row, ScreenFrame, TranslatePipe, VectorAnimation],
  template: `
    <brx-screen [page]="this" [heading]="'pendingreviews.title' | translate">
      @for (day of days(); track day.date) {
        <h2>{{ day.date | df: 'DD d MM' }}</h2>
        <div class="rows">
          @for (review of day.reviews; track review.id) {
            <bxs-row [name]="review | canNameFormat: 'fullNameIfAvailable'" (open)="goPendingReviewDetail(review.id)">
              <bxs-avatar start size="size40" [src]="review.aboutpicturl" />
              <span>{{ review.functionname }}</span>
            </bxs-row>
          }
        </div>
      } @empty {
        <section class="card message">
          <bxs-animation [options]="picture" />
          <h2>{{ 'NoPendingReviews.title' | translate }}</h2>
          <p>{{ 'Customer.noPendingReviews.message' | translate }}</p>
        </section>
      }
    </brx-screen>
  `,
  styles: `
    bxs-animation {
      width: 180px;
    }
  `,
})
export class AccountPendingReviewPage extends BasePage {
  readonly screenName = 'Account-reviews-pending';
  override readonly route = 'customer/account/reviews/pending-reviews';
  override readonly ctrl = inject(CustomerAccountController);
  private readonly doors = inject(Doors);

  readonly pendingReviews = signal<readonly PendingReview[]>([]);
  protected readonly days = computed(() => groupByDate(this.pendingReviews()));
  protected readonly picture = animationOptions('emptyView');

  protected override async brxGetData(): Promise<void> {
    const { pendingReviews = [] } = succeed((await this.ctrl.getPendingReviews()) as PendingReviews);
    this.pendingReviews.set(pendingReviews);
  }

  protected goPendingReviewDetail(id: number): void {
    void this.doors.open(givePendingReview, { id, firstReview: true });
  }
}
