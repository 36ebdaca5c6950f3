import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { BasePage } from '#core/pages/base-page';
import {
  CandidateEndorsementsService,
  type CandidateQuality,
  CandidateQualityTypeCode,
} from '#domain/reviews/candidate-endorsements-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { QualityReview } from '#shared/people/profile/quality-review';

interface NamedReview {
  readonly review: CandidateQuality;
  readonly traitsNames: string;
}

/** What friends say of a candidate, who chooses what others may read. */
@Component({
  selector: 'brx-candidate-qualities-reviews-editor',
  imports: [QualityReview, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'JobManage.friendReviews' | translate">
      <h2>
        {{ 'account.reviews' | translate }} <em>{{ reviews().length }}</em>
      </h2>
      @if (reviews().length) {
        <section class="card">
          @for (one of reviews(); track one.review.id) {
            <brx-quality-review showEditor [review]="one.review" [traitsName]="one.traitsNames" [lastReview]="$last" />
          }
        </section>
      } @else {
        <p class="soft">{{ 'Candidate.reviews.friends.none' | translate }}</p>
      }
    </brx-screen>
  `,
})
export class CandidateQualitiesReviewsEditorPage extends BasePage {
  readonly screenName = 'candidate-detail-qualities-reviews-editor';
  override readonly route = CandidateRoutes.reviewseditor;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly endorsements = inject(CandidateEndorsementsService);
  protected readonly reviews = signal<readonly NamedReview[]>([]);

  protected override async brxGetData(): Promise<void> {
    const { endorsements } = this;
    const type = CandidateQualityTypeCode.CandidateEndorsements;
    const qualities = await firstValueFrom(endorsements.getCandidateEndorsements(this.ctrl.candidate.id, type));
    this.reviews.set(await firstValueFrom(endorsements.getAllReviewsTraitNames(qualities)));
  }
}
