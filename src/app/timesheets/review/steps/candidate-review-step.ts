/*
 * Shows the average of the customer's ratings as stars, in a row that asks the parent to open the
 * rating step. An unrated day that is read-only shows nothing, and a rated one has a row that
 * stays still.
 */
import { Component, computed } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { sum } from '#core/common/values/values';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import { StarRating } from '#design-system/star-rating/star-rating';
import { TimesheetBucketStep } from './timesheet-bucket-step';

/** The stars that the customer has for the candidate, and the way to give them. */
@Component({
  selector: 'brx-candidate-review-bucket',
  imports: [Icon, Row, StarRating, TranslatePipe],
  template: `
    @if (rating() || !bucket.isReadonly()) {
      <div class="rows">
        <bxs-row
          [name]="
            'tk.timesheets.candidate-review.rate-candidate.' + (rating() ? 'text' : 'button')
              | translate: { candidate: bucket.candidateBasicInfo()?.cardTitle }
          "
          [still]="bucket.isReadonly()"
          (open)="componentEventEmitted.emit({ type: 'open-candidate-review' })"
        >
          <bxs-icon start name="star" />
          @if (rating(); as stars) {
            <tbx-star-rating size="small" [rating]="stars" />
          }
        </bxs-row>
      </div>
    }
  `,
})
export class CandidateReviewStep extends TimesheetBucketStep {
  /**
   * Ratings of 5, 4 and 3 give 12 / 3 = 4, and 5 and 4 give 4.5, unrounded.
   */
  protected readonly rating = computed(() => {
    const scores = Object.values(this.bucket.candidateReviewDetails()?.review?.ratings ?? {});
    // Without scores the division would be 0 / 0, thus NaN; undefined lets the template offer the
    // button text instead.
    return scores.length ? sum(scores) / scores.length : undefined;
  });
}
