import { booleanAttribute, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { sum } from '#core/common/values/values';
import { StarRating } from '#design-system/star-rating/star-rating';

export interface StarRow<Field extends string> {
  readonly field: Field;
  readonly label: string;
}

/** Stars for several things, and what they come to. What has none yet doesn't count. */
export function averageStars(scores: readonly (number | undefined)[]): number {
  const given = scores.filter((score) => score !== undefined && score > 0) as number[];
  return given.length ? Math.round(sum(given) / given.length) : 0;
}

/** Stars for each thing that matters, to read or to give. */
@Component({
  selector: 'brx-star-rows',
  imports: [StarRating, TranslatePipe],
  template: `
    @for (row of rows(); track row.field) {
      <div class="row" role="group" [attr.aria-label]="row.label | translate">
        <span aria-hidden="true">{{ row.label | translate }}</span>
        <tbx-star-rating
          [size]="readonly() ? 'medium' : 'extra-large'"
          [rating]="scores()[row.field] ?? 0"
          [readonly]="readonly()"
          (ratingChanged)="rate.emit({ field: row.field, stars: $event })"
        />
      </div>
    }
    <div class="row total">
      <strong>{{ 'ShiftManage.AverageRating' | translate }}</strong>
      <tbx-star-rating size="large" [rating]="average()" />
    </div>
  `,
  styles: `
    :host {
      display: block;
    }

    .row {
      display: flex;
      flex-wrap: wrap;
      gap: 0 var(--space-3);
      align-items: center;
      justify-content: space-between;
      min-height: var(--touch);
    }

    .total {
      padding-top: var(--space-3);
      margin-top: var(--space-2);
      border-top: 1px solid var(--line);
    }

    /* Stars to tap are wide: on a phone their labels stand above them. */
    @media (max-width: 30rem) {
      :host(.open) .row:not(.total) {
        display: grid;
        justify-content: start;
        margin-top: var(--space-2);
      }
    }
  `,
  host: { '[class.open]': '!readonly()' },
})
export class StarRows<Field extends string> {
  readonly rows = input.required<readonly StarRow<Field>[]>();
  readonly scores = input.required<Partial<Readonly<Record<Field, number>>>>();
  readonly readonly = input(false, { transform: booleanAttribute });
  readonly rate = output<{ readonly field: Field; readonly stars: number }>();

  protected readonly average = computed(() => averageStars(this.rows().map(({ field }) => this.scores()[field])));
}
