import { booleanAttribute, Component, computed, ElementRef, inject, input, model, signal } from '@angular/core';
import { type FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { action } from '#core/pages/action';
import { Label } from '#design-system/label/label';
import { Textarea } from '#design-system/textarea/textarea';
import { Toggle } from '#design-system/toggle/toggle';
import { FollowCustomerQuestion } from '#shared/people/follow-customer-question';
import { HeartButton } from '#shared/people/heart-button';
import { customerRows, type ScoreField } from '#shared/people/reviews/score-rows';
import { averageStars, StarRows } from '#shared/people/reviews/star-rows';

export type CustomerScores = Partial<Readonly<Record<ScoreField, number>>>;

export function avgRating({ score1, score2, score3, score4, score5 }: CustomerScores): number {
  return averageStars([score1, score2, score3, score4, score5]);
}

/** With this average, the company can be followed. */
const liked = 4;

/** What candidates think of a company that they have worked for. */
@Component({
  selector: 'brx-customer-rating',
  imports: [HeartButton, Label, ReactiveFormsModule, StarRows, Textarea, Toggle, TranslatePipe],
  templateUrl: './customer-rating.html',
  styleUrl: './customer-rating.scss',
})
export class CustomerRating {
  private readonly followQuestion = inject(FollowCustomerQuestion);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  readonly scores = model.required<CustomerScores>();
  readonly comment = input.required<FormControl<string>>();
  /** Whether the app may show what the company thinks of the candidate. */
  readonly showReview = model.required<boolean>();
  readonly customer = input.required<number>();
  /** Undefined when nobody can follow it. */
  readonly isfollowed = model<boolean>();
  /** It can only be read. */
  readonly closed = input(false, { transform: booleanAttribute });

  protected readonly rows = customerRows;
  protected readonly following = action();
  private readonly wasChecked = signal(false);
  protected readonly average = computed(() => avgRating(this.scores()));
  private readonly isComplete = computed(() => this.rows.every(({ field }) => this.scores()[field]));
  protected readonly lacksStars = computed(() => this.wasChecked() && !this.isComplete());
  protected readonly canFollow = computed(() => this.average() >= liked && this.isfollowed() !== undefined);

  /** Whether all stars are given. If not, it says where they are missing. */
  validate(): boolean {
    this.wasChecked.set(true);
    if (!this.isComplete()) this.element.scrollIntoView({ block: 'start' });
    return this.isComplete();
  }

  protected rate({ field, stars }: { readonly field: ScoreField; readonly stars: number }): void {
    if (!this.closed()) this.scores.update((scores) => ({ ...scores, [field]: stars }));
  }

  protected follow(): Promise<void> {
    const isFollowed = this.isfollowed();
    return this.following.run(
      () =>
        isFollowed
          ? this.followQuestion.showUnfollowMessage(this.customer())
          : this.followQuestion.showFollowMessage(this.customer()),
      (isChanged) => isChanged && this.isfollowed.set(!isFollowed),
    );
  }
}
