import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { defaultAvatar } from '#core/common/app/default-pictures';
import { escapeMarkup } from '#core/errors/escape-markup';
import { quietly } from '#core/errors/quietly';
import { BasePage } from '#core/pages/base-page';
import { CandidateCard } from '#design-system/candidate-card/candidate-card';
import {
  type CandidateCardConfig,
  defaultCandidateCardConfig,
} from '#design-system/candidate-card/candidate-card-config';
import { IconType } from '#design-system/icon/icon-types';
import { firstRows, ListEnd } from '#shared/frame/list-end';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { VacancyTypeBadge } from '#shared/work/badges/vacancy-type-badge';
import type { VacanciesCandidateGroupedVacancy } from '../cards/vacancies-candidate-vacancy';
import { VacanciesCandidateCarouselFacadeService } from '../facades/vacancies-candidate-carousel-facade-service';
import { VacanciesCandidateOverviewFacadeService } from '../facades/vacancies-candidate-overview-facade-service';
import { VacanciesCandidateGroupedDetailItem } from './vacancies-candidate-grouped-detail-item';

/** All invites of one card of the carousel. */
@Component({
  selector: 'brx-vacancies-candidate-group',
  imports: [CandidateCard, ListEnd, ScreenFrame, TranslatePipe, VacanciesCandidateGroupedDetailItem, VacancyTypeBadge],
  template: `
    <brx-screen [page]="this" [heading]="'vacancies.title' | translate">
      @if (selectedVacancyGroup$(); as group) {
        <header>
          @if (vacancyGroupHeader$(); as header) {
            <bxs-candidate-card [config]="header" />
          }
          @if (group.showInterimFreelanceBadge) {
            <brx-vacancy-type-badge [type]="group.contractType" />
          }
        </header>
        <div class="rows">
          @for (invite of group.invites.slice(0, shownRows()); track invite.id) {
            <brx-vacancies-candidate-grouped-detail-item [invite]="invite" [vacancy]="group" />
          }
        </div>
        <brx-list-end [(shown)]="shownRows" [of]="group.invites.length" />
      } @else {
        <section class="card message">
          <p>{{ 'vacancies.group.gone' | translate }}</p>
        </section>
      }
    </brx-screen>
  `,
  styles: `
    header {
      position: sticky;
      top: 0;
      z-index: 2;
      display: flex;
      gap: var(--space-3);
      align-items: center;
      justify-content: space-between;
      padding: var(--space-2) 0;
      background: var(--paper);
    }
  `,
})
export class VacanciesCandidateGroupPage extends BasePage {
  readonly screenName = 'candidate-vacancies-group';
  override readonly route = CandidateRoutes.vacanciesGroup;
  private readonly carouselFacade = inject(VacanciesCandidateCarouselFacadeService);
  private readonly overviewFacade = inject(VacanciesCandidateOverviewFacadeService);

  readonly selectedVacancyGroup$ = this.carouselFacade.selectedCarouselVacancyGroupedInvite$;
  readonly vacancyGroupHeader$ = computed(() => {
    const group = this.selectedVacancyGroup$();
    return group && this.mapVacanciesToGroupHeader(group);
  });

  protected readonly shownRows = signal(firstRows);

  /** The group is known when the screen opens. A job that was opened from it may have changed it. */
  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) {
      const followed = quietly(this.overviewFacade.refreshFollowedCustomers());
      await Promise.all([this.carouselFacade.refetchCarouselVacancies(), followed]);
      return;
    }
    if (!this.selectedVacancyGroup$()) await this.backToOpener();
  }

  mapVacanciesToGroupHeader(group: VacanciesCandidateGroupedVacancy): CandidateCardConfig {
    return {
      ...defaultCandidateCardConfig,
      componentSize: 'medium',
      cardTitle: group.functionName,
      cardSubtitles: [[escapeMarkup(group.commercialName)]],
      avatarUrl: group.avatarUrl ?? defaultAvatar,
      avatarType: group.isFavorite ? IconType.heart : IconType.none,
    };
  }
}
