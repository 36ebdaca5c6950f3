import { booleanAttribute, Component, inject, input, linkedSignal } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { map, switchMap } from 'rxjs';
import { action } from '#core/pages/action';
import { Avatar } from '#design-system/avatar/avatar';
import { Toggle } from '#design-system/toggle/toggle';
import { CandidateEndorsementsService, type CandidateQuality } from '#domain/reviews/candidate-endorsements-service';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';

/** What a friend or a customer says about a candidate, who may choose whether others read it. */
@Component({
  selector: 'brx-quality-review',
  imports: [Avatar, DateFormatPipe, Toggle, TranslatePipe],
  template: `
    <header>
      <bxs-avatar size="size40" [src]="reviewer()?.image" />
      <div>
        <strong>{{ reviewer()?.name }}</strong>
        @if (review().created; as date) {
          <span>{{ date | df: 'DD d Mx yy' }}</span>
        }
      </div>
    </header>
    @if (review().feedback; as feedback) {
      <p>{{ feedback }}</p>
    }
    @if (traitsName(); as traits) {
      <p>{{ 'tk.account.qualitiesreviews.qualities' | translate }} {{ traits }}</p>
    }
    @if (showEditor()) {
      <bxs-toggle
        spaceBetween
        labelLeft
        [label]="'tk.account.qualitiesreviews.showreviews' | translate"
        [disabled]="saving()"
        [value]="published()"
        (change)="onPublishedDateChange(!published())"
      />
    }
  `,
  styleUrl: './quality-review.scss',
  host: { '[class.friend-review-item-last]': 'lastReview()' },
})
export class QualityReview {
  private readonly endorsements = inject(CandidateEndorsementsService);

  readonly review = input.required<CandidateQuality>();
  /** Already joined. */
  readonly traitsName = input<string>();
  readonly lastReview = input(false, { transform: booleanAttribute });
  readonly showEditor = input(false, { transform: booleanAttribute });

  protected readonly saving = action();
  protected readonly published = linkedSignal(() => !!this.review().published);
  protected readonly reviewer = toSignal(
    toObservable(this.review).pipe(
      switchMap((review) => this.endorsements.getAllReviewers([review])),
      map(([reviewer]) => reviewer),
    ),
  );

  /** The switch moves once the change is made. */
  onPublishedDateChange(published: boolean): Promise<void> {
    return this.saving.run(
      () => this.endorsements.updatePublishReview({ ...this.review(), published }),
      () => this.published.set(published),
    );
  }
}
