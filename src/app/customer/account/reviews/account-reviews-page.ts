import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { type DateValue, parseApiDate } from '#core/common/dates/dates';
import { Doors } from '#core/navigation/doors';
import { succeed } from '#core/transport/refusal';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Button } from '#design-system/button/button';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { createJob } from '#shared/doors/customer/job-create';
import { CustomerSettingsBasePage } from '#shared/frame/pages/customer-settings-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ReviewCard, type ReviewCardData } from '#shared/people/reviews/review-card';

interface CustomerReview {
  readonly functionname?: string | null;
  readonly shiftdate?: DateValue | null;
  readonly score: number;
  readonly feedback?: string | null;
  readonly candidatename?: string | null;
  readonly aboutpicturl?: string | null;
}

/** What candidates wrote about working here. */
@Component({
  selector: 'brx-account-reviews',
  imports: [Button, ReviewCard, ScreenFrame, TranslatePipe, VectorAnimation],
  template: `
    <brx-screen [page]="this" [heading]="'reviews.title' | translate">
      @for (review of cardreviews(); track $index) {
        <brx-review-card showShiftDate [review]="review" />
      } @empty {
        <section class="card message">
          <bxs-animation [options]="picture" />
          <h2>{{ 'NoReviews.title' | translate }}</h2>
          <p>{{ 'Customer.noReviews.message' | translate }}</p>
          @if (canHire()) {
            <bxs-button (click)="goCreateJob()">{{ 'Customer.createNewVacancy' | translate }}</bxs-button>
          }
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
export class AccountReviewsPage extends CustomerSettingsBasePage {
  readonly screenName = 'Account-reviews';
  override readonly route = 'customer/account/reviews/reviews';
  override readonly ctrl = inject(CustomerAccountController);
  private readonly doors = inject(Doors);

  readonly cardreviews = signal<readonly ReviewCardData[]>([]);
  protected readonly canHire = computed(() => !!this.ctrl.brxApp.customer?.ready);
  protected readonly picture = animationOptions('emptyView');

  /** The answer is the list itself. */
  protected override async brxGetData(): Promise<void> {
    const [answer] = await Promise.all([this.ctrl.getMyReviews(), super.brxGetData()]);
    this.cardreviews.set(Array.from(succeed(answer) as unknown as ArrayLike<CustomerReview>, toCard));
  }

  protected goCreateJob(): void {
    void this.doors.open(createJob, { onlyJobs: true });
  }
}

const toCard = (review: CustomerReview): ReviewCardData => ({
  functionName: review.functionname ?? '',
  shiftDate: review.shiftdate ? parseApiDate(review.shiftdate) : null,
  score: review.score,
  feedback: review.feedback ?? '',
  avatarTitle: review.candidatename ?? '',
  avatarUrl: review.aboutpicturl ?? '',
  hasFutureContract: false,
});
