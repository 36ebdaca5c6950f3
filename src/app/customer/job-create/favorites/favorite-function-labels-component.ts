import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { ApiIntentionStatus } from '../../../api/core/models/profiles';
import { ApiStatute } from '../../../core/common/rest-models/contract-models';
import { AppController } from '../../../core/pages/app-controller';
import { Icon } from '../../../design-system/icon/icon';
import { Pill } from '../../../design-system/pill/pill';
import { isEmploymentCategoryReady } from '../../../domain/profile/employment-categories';
import type { SelectableFavorite } from './selectable-favorite';

const { Student, StudentHoursNoMed, WorkStudent, StudentNoHours, StudentNoHoursNoMed, Flex, FlexNoAgree } = ApiStatute;

/** Key of a work status. Only some customers can have flexi-jobbers: to the others they are regular workers. */
export function favoriteStatuteName(statute: ApiStatute, canFlex: boolean): string {
  if (statute === Student || statute === StudentHoursNoMed) return 'tk.vacancyType.student';
  if (statute === WorkStudent || statute === StudentNoHours || statute === StudentNoHoursNoMed)
    return 'tk.candidate.statue.workStudent';
  return canFlex && (statute === Flex || statute === FlexNoAgree) ? 'tk.vacancyType.flex' : 'tk.vacancyType.normal';
}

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
        [color]="badge.isReady ? 'tropical-blue' : 'light-goldenrod-yellow'"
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
    const badge = (category: ApiIntentionStatus | null | undefined, text: string) =>
      category?.hasIntention ? [{ text, isReady: isEmploymentCategoryReady(category) }] : [];
    return [
      ...badge(interim, favoriteStatuteName(statute, this.app.customer.canflex)),
      ...badge(freelance, 'tk.vacancyType.freelance'),
    ];
  });
}
