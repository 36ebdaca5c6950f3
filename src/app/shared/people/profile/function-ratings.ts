import { Component, input } from '@angular/core';
import { Row } from '#design-system/row/row';
import { StarRating } from '#design-system/star-rating/star-rating';
import type { NamedFunctionRating } from '#domain/profile/candidate-details-service';

@Component({
  selector: 'brx-function-ratings',
  imports: [Row, StarRating],
  template: `
    <div class="rows">
      @for (one of ratings(); track one.functionId) {
        <bxs-row still [name]="one.name">
          {{ one.description }}
          <tbx-star-rating end size="small" [rating]="one.score" />
        </bxs-row>
      }
    </div>
  `,
})
export class FunctionRatings {
  readonly ratings = input.required<readonly NamedFunctionRating[]>();
}
