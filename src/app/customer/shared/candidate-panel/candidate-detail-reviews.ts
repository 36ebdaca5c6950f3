/*
 * Shows praised traits, shortened by a list that tells how many to show, and below them the review
 * cards. One resource waits for both lists, so the tab appears as a whole and fails as a whole.
 * Without traits their section is left out, while a lack of reviews is said in words.
 */
import { Component, inject } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { combineLatest } from 'rxjs';
import { GroupAvatar } from '#design-system/avatar/group-avatar';
import { Row } from '#design-system/row/row';
import { ReviewCard } from '#shared/people/reviews/review-card';
import { CandidateDetailPart } from './candidate-detail-part';
import { CandidateDetailReviewsFacade } from './candidate-detail-reviews-facade';
import { ShortList } from './short-list';

/** What other customers say about somebody. */
@Component({
  selector: 'brx-candidate-detail-reviews',
  imports: [CandidateDetailPart, GroupAvatar, ReviewCard, Row, ShortList, TranslatePipe],
  providers: [CandidateDetailReviewsFacade],
  template: `
    <brx-candidate-detail-part [of]="record">
      @if (record.hasValue()) {
        @let found = record.value();
        @if (found.traits.length) {
          <section>
            <h2>{{ 'tk.candidate-detail.reviews.traits' | translate }}</h2>
            <brx-short-list #traits [of]="found.traits.length">
              <div class="rows">
                @for (trait of found.traits.slice(0, traits.shown()); track trait.id) {
                  <bxs-row still [name]="trait.name">
                    <bxs-group-avatar end [avatars]="trait.reviewers" [moreCount]="trait.moreCount" />
                  </bxs-row>
                }
              </div>
            </brx-short-list>
          </section>
        }
        @for (review of found.reviews; track $index) {
          <brx-review-card showShiftDate [review]="review" />
        } @empty {
          <p class="card soft">{{ 'tk.candidate-detail.reviews.none' | translate }}</p>
        }
      }
    </brx-candidate-detail-part>
  `,
  styleUrl: './candidate-detail-tab.scss',
})
export class CandidateDetailReviews {
  /**
   * Provided by this component, so its shared cards are given up when the tab is left; the reviews
   * themselves stay in the data service.
   */
  private readonly facade = inject(CandidateDetailReviewsFacade);
  /**
   * `combineLatest` subscribes to both lists at once, which lets them use the same read of
   * customer cards. The traits are tracked by id in the template, but a review's view model
   * carries no id, so its place in the list has to do.
   */
  protected readonly record = rxResource({
    stream: () =>
      combineLatest({
        traits: this.facade.candidateDetailReviewEndorsements$,
        reviews: this.facade.candidateDetailReviews$,
      }),
  });
}
