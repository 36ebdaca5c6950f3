import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { inputOf } from '#core/navigation/door';
import { BasePage } from '#core/pages/base-page';
import {
  CandidateEndorsementsService,
  type CandidateQuality,
  CandidateQualityTypeCode,
} from '#domain/reviews/candidate-endorsements-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { QualityReview } from '#shared/people/profile/quality-review';

/** What friends say of a candidate. */
@Component({
  selector: 'brx-candidate-qualities-reviews',
  imports: [QualityReview, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'JobManage.friendReviews' | translate">
      <h2>
        {{ 'account.reviews' | translate }} <em>{{ qualities().length }}</em>
      </h2>
      @if (qualities().length) {
        <section class="card">
          @for (review of qualities(); track review.id) {
            <brx-quality-review [review]="review" [lastReview]="$last" />
          }
        </section>
      } @else {
        <p class="soft">{{ 'candidatedetail.noFriendReviews' | translate }}</p>
      }
    </brx-screen>
  `,
})
export class CandidateQualitiesReviewsPage extends BasePage {
  readonly screenName = 'candidate-detail-qualities-reviews';
  override readonly route = CustomerRoutes.candidatedetailqualitiesreviews;
  private readonly endorsements = inject(CandidateEndorsementsService);
  private readonly given = inputOf(CustomerRoutes.candidatedetailqualitiesreviews);

  protected readonly qualities = signal<readonly CandidateQuality[]>([]);

  protected override async brxGetData(): Promise<void> {
    if (!this.given) return this.backToOpener(); // A reload has lost it.
    const { id } = this.given.candidate;
    const type = CandidateQualityTypeCode.CandidateEndorsements;
    this.qualities.set(await firstValueFrom(this.endorsements.getPublicEndorsements(id, type)));
  }
}
