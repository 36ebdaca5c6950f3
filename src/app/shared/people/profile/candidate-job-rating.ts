import { booleanAttribute, Component, computed, inject, input, numberAttribute } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { SkeletonText } from '#design-system/skeleton/skeleton-text';
import { StarRating } from '#design-system/star-rating/star-rating';

type RatingKind = 'quality' | 'punctuality' | 'custfriendly' | 'professional' | 'motivation' | 'attendance';

const toScore = (value: unknown) => (value == null ? undefined : numberAttribute(value, 0));

/** How a candidate did in past work: six scores, each with a word on it. */
@Component({
  selector: 'brx-candidate-jobrating',
  imports: [SkeletonText, StarRating, TranslatePipe],
  template: `
    @if (isLoaded()) {
      <h2>{{ 'JobManage.rating' | translate }}</h2>
      <ul class="rows">
        @for (row of rows(); track row.kind) {
          <li>
            <span>
              <strong>{{ row.label | translate }}</strong>
              {{ getRatingDescription(row.kind, row.score) }}
            </span>
            <tbx-star-rating size="small" [rating]="row.score" />
          </li>
        }
      </ul>
    } @else {
      <div class="card" aria-busy="true"><bxs-skeleton-text lines="10" width="60%" lineGap="8px" /></div>
    }
  `,
  styleUrl: './profile-section.scss',
  styles: `
    ul {
      margin: 0;
      list-style: none;
    }

    li {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-1) var(--space-3);
      align-items: center;
      justify-content: space-between;
      padding: var(--space-3) var(--space-4);
    }

    span {
      font-size: var(--text-s);
      color: var(--ink-soft);
    }

    strong {
      display: block;
      font-size: var(--text-m);
      color: var(--ink);
    }
  `,
})
export class CandidateJobRating {
  private readonly translateService = inject(AppTranslateService);

  readonly score1 = input(undefined, { transform: toScore });
  readonly score2 = input(undefined, { transform: toScore });
  readonly score3 = input(undefined, { transform: toScore });
  readonly score4 = input(undefined, { transform: toScore });
  readonly score5 = input(undefined, { transform: toScore });
  readonly attendancescore = input(undefined, { transform: toScore });
  readonly isLoaded = input(true, { transform: booleanAttribute });

  /** Nothing is said of what nobody has told. */
  protected readonly rows = computed(() =>
    (
      [
        { label: 'ShiftManage.s1', kind: 'quality', score: this.score1() },
        { label: 'ShiftManage.s2', kind: 'punctuality', score: this.score2() },
        { label: 'ShiftManage.s3', kind: 'custfriendly', score: this.score3() },
        { label: 'ShiftManage.s4', kind: 'professional', score: this.score4() },
        { label: 'ShiftManage.s5', kind: 'motivation', score: this.score5() },
        { label: 'JobManage.attendance', kind: 'attendance', score: this.attendancescore() },
      ] as const
    ).flatMap(({ score, ...row }) => (score === undefined ? [] : { ...row, score })),
  );

  /** A score just above a whole number counts as the next level. */
  getRatingDescription(kind: RatingKind, score: number): string {
    return this.translateService.translate(`rating.${kind}${Math.min(Math.max(Math.ceil(score), 1), 5)}`);
  }
}
