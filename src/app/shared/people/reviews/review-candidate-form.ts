import { Component, computed, effect, inject, input, output, signal, untracked } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { combineLatest, debounceTime, startWith } from 'rxjs';
import { LabelRequired } from '#core/view/label-required';
import { StarRating } from '#design-system/star-rating/star-rating';
import { Textarea } from '#design-system/textarea/textarea';
import { type CandidateReview, ReviewTrait } from '#domain/reviews/candidate-review';
import { averageStars } from './star-rows';

type Ratings = CandidateReview['ratings'];

const traits = Object.values(ReviewTrait);
const settlingTime = 300;

/**
 * Stars for what somebody did well, and a word about it. The review comes once all traits have stars, and a moment after
 * the last change of the comment: call `process` before sending it.
 */
@Component({
  selector: 'brx-review-candidate-form',
  imports: [LabelRequired, ReactiveFormsModule, StarRating, Textarea, TranslatePipe],
  templateUrl: './review-candidate-form.html',
  styleUrl: './review-candidate-form.scss',
})
export class ReviewCandidateForm {
  readonly candidateReview = input<CandidateReview | null>(null);
  readonly candidateName = input<string | null>(null);
  readonly commentLimit = input<number>();
  readonly reviewChanged = output<CandidateReview>();

  protected readonly traits = traits;
  protected readonly ratings = signal<Ratings>({});
  protected readonly comment = new FormControl<string | null>(null);
  protected readonly introduction =
    inject(ActivatedRoute).snapshot.queryParamMap.get('firstReview') === 'true' ? 'firstReview' : 'updateReview';

  /** Whether stars or words differ from those at the start. */
  isTouched(): boolean {
    return (
      this.comment.dirty || JSON.stringify(this.ratings()) !== JSON.stringify(this.candidateReview()?.ratings ?? {})
    );
  }

  /** Only once there are stars for everything. */
  protected readonly average = computed(() => {
    const scores = traits.map((trait) => this.ratings()[trait]);
    return scores.every((score) => score !== undefined) ? averageStars(scores) : undefined;
  });

  constructor() {
    effect(() => {
      const review = this.candidateReview();
      untracked(() => this.startFrom(review));
    });
    const comment$ = this.comment.valueChanges.pipe(startWith(this.comment.value), debounceTime(settlingTime));
    combineLatest([comment$, toObservable(this.ratings)])
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.process());
  }

  protected rate(trait: ReviewTrait, stars: number): void {
    this.ratings.update((ratings) => ({ ...ratings, [trait]: stars }));
  }

  /** Hands the review over, if it is complete. */
  process(): void {
    if (this.average() !== undefined)
      this.reviewChanged.emit({ comment: this.comment.value || null, ratings: this.ratings() });
  }

  private startFrom(review: CandidateReview | null): void {
    const ratings = review?.ratings ?? {};
    const hasSameStars = JSON.stringify(ratings) === JSON.stringify(this.ratings());
    if (hasSameStars && (this.comment.dirty || !review?.comment)) return;
    this.ratings.set(ratings);
    this.comment.setValue(review?.comment ?? null);
  }
}
