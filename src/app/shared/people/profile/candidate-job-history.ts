import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, distinctUntilChanged, map, of, switchMap } from 'rxjs';
import type { Candidate } from '#core/models/candidate';
import { Button } from '#design-system/button/button';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';
import { CandidateEndorsementsService, CandidateQualityTypeCode } from '#domain/reviews/candidate-endorsements-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ReviewCard, type ReviewCardData } from '../reviews/review-card';
import { AllReviewsModal } from './all-reviews-modal';
import { CandidateTopEndorsedTraits } from './candidate-top-endorsed-traits';

/** Those in place. The others are one tap away. */
const mostReviews = 3;
const mostTraits = 3;

/** What customers wrote about a candidate, the latest first, and the qualities that they name most. */
@Component({
  selector: 'brx-candidate-jobhistory',
  imports: [Button, CandidateTopEndorsedTraits, ReviewCard, SkeletonText, TranslatePipe],
  template: `
    @if (isLoaded() && topTraits(); as traits) {
      @if (traits.length) {
        <brx-candidate-top-endorsed-traits
          [title]="'JobManage.customersEndorsement' | translate"
          [topTraits]="traits"
        />
      }
      @if (sortedReviews().length) {
        <h2>{{ 'JobManage.jobhistory' | translate }}</h2>
        @for (review of sortedReviews().slice(0, mostReviews); track review) {
          <brx-review-card [review]="review" [showShiftDate]="showDate()" />
        }
      } @else {
        <section class="card empty">{{ 'JobManage.nojobhistorycand' | translate }}</section>
      }
      @if (sortedReviews().length > mostReviews) {
        <bxs-button id="automatingTest_showHistory" class="outline" expand="block" (click)="toggleModal()">
          {{ 'JobManage.showhistory' | translate }}
        </bxs-button>
      }
    } @else {
      <div class="card" aria-busy="true"><bxs-skeleton-text lines="5" width="100%" lineGap="12px" /></div>
    }
  `,
  styleUrl: './profile-section.scss',
})
export class CandidateJobHistory {
  private readonly endorsements = inject(CandidateEndorsementsService);
  private readonly modalService = inject(BrxModalService);

  readonly reviews = input<readonly ReviewCardData[]>([]);
  readonly candidate = input.required<Candidate>();
  readonly showDate = input(false, { transform: booleanAttribute });
  readonly isLoaded = input(true, { transform: booleanAttribute });

  protected readonly mostReviews = mostReviews;
  protected readonly sortedReviews = computed(() => sortReviews(this.reviews()));

  /** The reviews can do without them. */
  protected readonly topTraits = toSignal(
    toObservable(this.candidate).pipe(
      map(({ id }) => id),
      distinctUntilChanged(),
      switchMap((id) =>
        this.endorsements.getPublicEndorsements(id, CandidateQualityTypeCode.CandidateReviews).pipe(
          switchMap((qualities) => this.endorsements.getTopTraitsWithName(qualities, mostTraits)),
          catchError(() => of([])),
        ),
      ),
    ),
  );

  toggleModal(): Promise<unknown> {
    return this.modalService.openModal(AllReviewsModal, { reviews: this.sortedReviews(), showDate: this.showDate() });
  }
}

/** The latest first. Those without a date come last. */
export function sortReviews(reviews: readonly ReviewCardData[]): ReviewCardData[] {
  const time = ({ shiftDate }: ReviewCardData) => shiftDate?.getTime() ?? -Infinity;
  return [...reviews].sort((one, other) => (time(one) === time(other) ? 0 : time(other) - time(one)));
}
