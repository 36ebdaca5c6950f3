import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { parseApiDate } from '#core/common/dates/dates';
import { quietly } from '#core/errors/quietly';
import { Trouble } from '#core/errors/trouble';
import { Door, inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Formats } from '#shared/formats/formats';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { SocialSharingService } from '#shared/phone/social-sharing-service';
import { VacanciesCandidateCalendar } from '../calendar/vacancies-candidate-calendar';
import type {
  VacanciesCandidateGroupedVacancy,
  VacanciesCandidateVacancy,
  VacancyShareData,
} from '../cards/vacancies-candidate-vacancy';
import { idsToDecline } from '../cards/vacancies-candidate-vacancy-mapper';
import { VacanciesCandidateCarousel } from '../carousel/vacancies-candidate-carousel';
import { VacanciesCandidateActionsFacadeService } from '../facades/vacancies-candidate-actions-facade-service';
import { VacanciesCandidateCalendarFacadeService } from '../facades/vacancies-candidate-calendar-facade-service';
import { VacanciesCandidateCarouselFacadeService } from '../facades/vacancies-candidate-carousel-facade-service';
import {
  VacanciesCandidateOverviewFacadeService,
  VacanciesCandidateViewTypeEnum,
} from '../facades/vacancies-candidate-overview-facade-service';

const place = new Door<{ readonly forceView?: 'calendar'; readonly initialDate?: string }>(
  `${CandidateRoutes.vacancies}?forceView&initialDate`,
);

/** The jobs that a candidate is invited to, one by one or day by day. */
@Component({
  selector: 'brx-vacancies-candidate-overview',
  imports: [Button, Icon, ScreenFrame, TranslatePipe, VacanciesCandidateCalendar, VacanciesCandidateCarousel],
  templateUrl: './vacancies-candidate-overview-page.html',
  styleUrl: './vacancies-candidate-overview-page.scss',
})
export class VacanciesCandidateOverviewPage extends BasePage {
  readonly screenName = 'candidate-vacancies';
  override readonly route = CandidateRoutes.vacancies;

  private readonly overviewFacade = inject(VacanciesCandidateOverviewFacadeService);
  protected readonly calendarFacade = inject(VacanciesCandidateCalendarFacadeService);
  private readonly carouselFacade = inject(VacanciesCandidateCarouselFacadeService);
  private readonly actionsFacade = inject(VacanciesCandidateActionsFacadeService);
  private readonly translateService = inject(AppTranslateService);
  private readonly socialSharingService = inject(SocialSharingService);
  private readonly formats = inject(Formats);
  private readonly trouble = inject(Trouble);

  protected readonly isCalendar = computed(
    () => this.overviewFacade.viewType$$() === VacanciesCandidateViewTypeEnum.Calendar,
  );
  private readonly following = action();

  constructor() {
    super();
    const { forceView, initialDate } = inputOf(place) ?? {};
    if (forceView !== 'calendar') return;
    this.overviewFacade.forceCalendar();
    if (initialDate) this.calendarFacade.showDay(parseApiDate(initialDate));
  }

  protected override async brxGetData(): Promise<void> {
    await Promise.all([
      this.isCalendar() ? this.calendarFacade.refetchVacancies() : this.carouselFacade.refetchCarouselVacancies(),
      quietly(this.overviewFacade.refreshFollowedCustomers()),
    ]);
    // An empty week says whether there are jobs in others.
    if (this.isCalendar() && !this.calendarFacade.calendarVacancies$().length && !this.carouselFacade.isLoaded())
      await quietly(this.carouselFacade.refetchCarouselVacancies());
  }

  protected switchView(): void {
    this.overviewFacade.switchView();
    this.brxRouter.updateQueryParamsOfCurrentRouteWithoutRefresh({ forceView: undefined, initialDate: undefined });
    this.show();
  }

  /** Another view or week. What was never loaded is not called old when it fails. */
  protected show(): void {
    this.loaded.set(this.isCalendar() ? this.calendarFacade.isWeekLoaded() : this.carouselFacade.isLoaded());
    void this.load();
  }

  notInterestedCalendarVacancy({ vacancyType, id, schedule }: VacanciesCandidateVacancy): Promise<void> {
    return this.decline(vacancyType, idsToDecline(vacancyType, id, schedule));
  }

  notInterestedGroupedCarouselVacancy({ vacancyType, invites }: VacanciesCandidateGroupedVacancy): Promise<void> {
    return this.decline(
      vacancyType,
      invites.flatMap(({ id, days }) => idsToDecline(vacancyType, id, days)),
    );
  }

  followCustomer(customerId: number): Promise<void> {
    return this.changeFollowing(() => this.actionsFacade.followCustomer(customerId));
  }

  unfollowCustomer(customerId: number): Promise<void> {
    return this.changeFollowing(() => this.actionsFacade.unfollowCustomer(customerId));
  }

  async shareInvite(shareData?: VacancyShareData): Promise<void> {
    if (!shareData) return;
    const { commercialName: company, days, shareUrl: url } = shareData;
    const text = this.translateService.translate('jobdetail.shareMessage', {
      company,
      date: this.formats.days(days, 'long'),
    });
    await this.socialSharingService.share({ text, url });
  }

  /**
   * No `action()`: several jobs can be declined one after another while the answers are still on their way. Each goes at
   * once, and comes back when its answer was not taken.
   */
  private async decline(vacancyType: string, inviteIds: readonly number[]): Promise<void> {
    for (const id of inviteIds) this.overviewFacade.addInviteIdToFilter(id);
    try {
      await this.actionsFacade.notInterestedInVacancy(vacancyType, inviteIds);
    } catch (error) {
      this.overviewFacade.removeInviteIdsFromFilter(inviteIds);
      // It may be gone by now.
      void this.load();
      await this.trouble.tell(error);
    }
  }

  private changeFollowing(ask: () => Promise<boolean>): Promise<void> {
    return this.following.run(ask, (isChanged) => isChanged && quietly(this.overviewFacade.refreshFollowedCustomers()));
  }
}
