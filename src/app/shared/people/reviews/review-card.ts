import { booleanAttribute, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateCard } from '#design-system/candidate-card/candidate-card';
import { CandidateCardSize, defaultCandidateCardConfig } from '#design-system/candidate-card/candidate-card-config';
import type { CandidateCardConfig } from '#design-system/candidate-card/candidate-card-config';
import { Pill } from '#design-system/pill/pill';
import { StarRating } from '#design-system/star-rating/star-rating';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { toPlainText } from '#shared/formats/plain-text';

export interface ReviewCardData {
  readonly shiftDate: Date | null;
  readonly functionName: string;
  /** The company that wrote the review, and its logo. */
  readonly avatarTitle: string;
  readonly avatarUrl: string;
  readonly score: number;
  readonly feedback: string;
  readonly hasFutureContract: boolean;
}

/** What somebody wrote about a day of work. */
@Component({
  selector: 'brx-review-card',
  imports: [CandidateCard, DateFormatPipe, Pill, StarRating, TranslatePipe],
  template: `
    <h2>{{ review().functionName }}</h2>
    @if (showShiftDate() && review().shiftDate; as date) {
      <div class="date">{{ date | df: 'DD d Mx yy' }}</div>
    }
    @if (review().score >= 1) {
      <tbx-star-rating size="small" [rating]="review().score" />
    }
    @if (feedback(); as text) {
      <div class="feedback">{{ text }}</div>
    }
    @if (company(); as card) {
      <bxs-candidate-card [config]="card" />
    }
    @if (review().hasFutureContract) {
      <bxs-pill color="extra-success" icon="fa-regular fa-calendar-check" [selectable]="false">
        {{ 'reviewCard.futureContract' | translate }}
      </bxs-pill>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-2);
      justify-items: start;
      padding: var(--space-4);
      overflow-wrap: anywhere;
      background: var(--card);
      border-radius: var(--radius-m);
      box-shadow: var(--shadow);
    }

    h2 {
      margin: 0;
      font-size: var(--text-m);
    }

    .feedback {
      white-space: pre-line;
    }

    .date {
      font-size: var(--text-s);
      color: var(--ink-soft);
    }
  `,
})
export class ReviewCard {
  readonly review = input.required<ReviewCardData>();
  readonly showShiftDate = input(false, { transform: booleanAttribute });
  /** For later: the card doesn't show the single traits. */
  readonly showQualities = input(false, { transform: booleanAttribute });

  /** Other companies write it: it must not bring pictures or links of theirs. */
  protected readonly feedback = computed(() => toPlainText(this.review().feedback));
  protected readonly company = computed<CandidateCardConfig | undefined>(() => {
    const { avatarTitle, avatarUrl } = this.review();
    if (!avatarTitle && !avatarUrl) return undefined;
    return {
      ...defaultCandidateCardConfig,
      componentSize: CandidateCardSize.Small,
      avatarType: 'none',
      avatarUrl,
      cardTitle: avatarTitle,
    };
  });
}
