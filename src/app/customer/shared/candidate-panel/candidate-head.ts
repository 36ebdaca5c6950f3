import { Component, type ElementRef, input, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { CandHighlightType } from '#core/common/work/candidate-kinds';
import { Avatar } from '#design-system/avatar/avatar';
import type { IconType } from '#design-system/icon/icon-types';
import { Label } from '#design-system/label/label';
import { Pill } from '#design-system/pill/pill';
import type { PillColor } from '#design-system/pill/pill-types';
import { StarRating } from '#design-system/star-rating/star-rating';
import { HighlightBadge } from '#shared/work/badges/highlight-badge';

/** A way of working. A sign marks the one for which the profile isn't ready. */
export interface WorkKind {
  readonly text: string;
  readonly color: PillColor;
  readonly icon?: string;
}

/**
 * Who somebody is, on top of their profile. Beside the picture stand buttons with the attribute "before" or "after",
 * beside the kinds of work what carries "state", and the rest of the content under all.
 */
@Component({
  selector: 'brx-candidate-head',
  imports: [Avatar, HighlightBadge, Label, Pill, StarRating, TranslatePipe],
  template: `
    <div class="picture">
      <ng-content select="[before]" />
      <bxs-avatar size="size125" [src]="picture()" [type]="mark()" />
      <ng-content select="[after]" />
    </div>
    @if (highlight(); as kind) {
      <brx-highlight-badge [type]="kind" />
    }
    <h2 #heading>{{ name() }}</h2>
    @if ((score() ?? 0) >= 1) {
      <tbx-star-rating size="large" [rating]="score()" />
    } @else {
      <p>{{ 'jobmanage.noRating' | translate }}</p>
    }
    <div class="kinds">
      @for (kind of kinds(); track kind.text) {
        <bxs-pill small variant="rectangle" [selectable]="false" [color]="kind.color" [icon]="kind.icon">
          {{ kind.text }}
        </bxs-pill>
      }
      <ng-content select="[state]" />
    </div>
    <p>{{ experience() }}</p>
    @for (badge of badges(); track badge) {
      <bxs-label icon="circle-check" status="success">{{ badge }}</bxs-label>
    }
    <ng-content />
  `,
  styleUrl: './candidate-head.scss',
  host: { '[class]': "highlight() ?? ''" },
})
export class CandidateHead {
  readonly name = input.required<string>();
  readonly picture = input<string>();
  readonly mark = input<IconType | null>();
  readonly highlight = input<CandHighlightType>();
  readonly score = input<number>();
  readonly kinds = input<readonly WorkKind[]>([]);
  readonly experience = input<string>();
  readonly badges = input<readonly string[]>([]);

  readonly heading = viewChild.required<ElementRef<HTMLElement>>('heading');
}
