import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { ApiIntentionStatus } from '#api/core/models/profiles';
import { AppController } from '#core/pages/app-controller';
import { Icon } from '#design-system/icon/icon';
import { Pill } from '#design-system/pill/pill';
import { PillColor } from '#design-system/pill/pill-types';
import { getStatuteKey } from '#domain/candidates/statutes';
import { isEmploymentCategoryReady } from '#domain/profile/employment-categories';
import type { SelectableFavorite } from './selectable-favorite';

/** In which ways somebody works. A sign marks those for which the profile isn't ready. */
@Component({
  selector: 'brx-favorite-function-labels',
  imports: [Icon, Pill, TranslatePipe],
  template: `
    @for (badge of badges(); track badge.text) {
      <bxs-pill
        small
        variant="rectangle"
        [selectable]="false"
        [color]="badge.isReady ? badge.color : 'light-goldenrod-yellow'"
      >
        @if (!badge.isReady) {
          <bxs-icon name="triangle-exclamation" />
        }
        {{ badge.text | translate }}
      </bxs-pill>
    }
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-1);
    }
  `,
})
export class FavoriteFunctionLabelsComponent {
  private readonly app = inject(AppController);
  readonly favorite = input.required<SelectableFavorite>();

  protected readonly badges = computed(() => {
    const { interim, freelance, statute } = this.favorite();
    const badge = (category: ApiIntentionStatus | null | undefined, text: string, color: PillColor) =>
      category?.hasIntention ? [{ text, color, isReady: isEmploymentCategoryReady(category) }] : [];
    return [
      ...badge(interim, getStatuteKey(statute, this.app.customer.canflex), PillColor.TropicalBlue),
      ...badge(freelance, 'tk.vacancyType.freelance', PillColor.MimiPink),
    ];
  });
}
