import { Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { AmountPipe } from '#shared/formats/amount-pipe';
import type { VacanciesCandidateGroupedVacancy } from '../cards/vacancies-candidate-vacancy';
import { VacancyCard } from './vacancy-card';

/** Several invites for like work at one customer. */
@Component({
  selector: 'brx-vacancies-candidate-carousel-grouped-item',
  imports: [AmountPipe, Button, Icon, TranslatePipe, VacancyCard],
  template: `
    @let group = vacancy();
    <brx-vacancy-card [vacancy]="group" (favoriteClick)="onClickFavorite(group.isFavorite)">
      <div class="pile">
        <strong>{{ 'tk.vacancyGroupedCard.seeAll' | translate: { amount: group.invites.length } }}</strong>
        @if (amount(); as sum) {
          <p>{{ 'tk.vacancyGroupedCard.discoverMore' | translate: { amount: (sum | amount) } }}</p>
        }
      </div>
      <div class="decision">
        <bxs-button class="text-only secondary" (click)="onNotInterested.emit(group)">
          {{ 'JobManage.notinterested' | translate }}
        </bxs-button>
        <bxs-button (click)="onSelectVacancyGroup.emit(group)">
          <bxs-icon name="cards-blank" />
          {{ 'tk.vacancyGroupedCard.browse' | translate }}
        </bxs-button>
      </div>
    </brx-vacancy-card>
  `,
  styleUrl: './carousel-card.scss',
})
export class VacanciesCandidateCarouselGroupedItem {
  readonly vacancy = input.required<VacanciesCandidateGroupedVacancy>();
  readonly onFollowCustomer = output<number>();
  readonly onUnFollowCustomer = output<number>();
  readonly onNotInterested = output<VacanciesCandidateGroupedVacancy>();
  readonly onSelectVacancyGroup = output<VacanciesCandidateGroupedVacancy>();

  /** Nothing while the hours are open. */
  protected readonly amount = computed(() => {
    const { contractType, isVolunteer, wage, nett } = this.vacancy();
    if (isVolunteer) return 0;
    return contractType === CustomerContractType.Freelance ? wage : nett;
  });

  onClickFavorite(isFavorite: boolean): void {
    (isFavorite ? this.onUnFollowCustomer : this.onFollowCustomer).emit(this.vacancy().customerId);
  }
}
