import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateInviteVacancyType } from '#core/common/wire/rest-models/vacancy-models';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Label } from '#design-system/label/label';
import { Pill } from '#design-system/pill/pill';
import { type SwipeAction, SwipeRow } from '#design-system/row/swipe-row';
import type { JobDetailNavData } from '#domain/vacancies/job-detail-nav-data';
import { VacancyTypeBadge } from '#shared/work/badges/vacancy-type-badge';
import { JobCard } from '#shared/work/job-card/job-card';
import type { VacanciesCandidateVacancy } from '../cards/vacancies-candidate-vacancy';
import { VacancyFacts } from '../cards/vacancy-facts';
import { VacanciesCandidateSchedule } from '../schedule/vacancies-candidate-schedule';

/** One invite in a list. A swipe to the left shows the way to decline it, one to the right that to follow its customer. */
@Component({
  selector: 'brx-vacancies-candidate-calendar-item',
  imports: [JobCard, Label, Pill, SwipeRow, TranslatePipe, VacanciesCandidateSchedule, VacancyTypeBadge],
  templateUrl: './vacancies-candidate-calendar-item.html',
  styles: `
    :host {
      display: block;
    }
  `,
})
export class VacanciesCandidateCalendarItem {
  private readonly navManager = inject(NavigationManager);
  private readonly texts = inject(AppTranslateService);
  private readonly vacancyFacts = inject(VacancyFacts);

  readonly vacancy = input.required<VacanciesCandidateVacancy>();
  readonly onFollowCustomer = output<number>();
  readonly onUnfollowCustomer = output<number>();
  readonly onDeclineVacancy = output<VacanciesCandidateVacancy>();

  protected readonly decline: SwipeAction = {
    id: 'decline',
    text: this.texts.translate('vaca.notinterested'),
    icon: 'trash',
    isDanger: true,
  };
  protected readonly follow = computed((): SwipeAction | undefined => {
    const { customerId, isFavorite } = this.vacancy();
    if (!customerId) return undefined;
    return isFavorite
      ? { id: 'unfollow', text: this.texts.translate('feedback.unfollowcustomer'), icon: 'heart', weight: 'solid' }
      : { id: 'follow', text: this.texts.translate('vaca.followcompany'), icon: 'heart' };
  });

  protected readonly facts = computed(() => {
    const vacancy = this.vacancy();
    const days = vacancy.schedule?.amountOfUniqueDays ?? 1;
    return this.vacancyFacts.describe({
      ...vacancy,
      company: vacancy.commercialName,
      picture: vacancy.logoUrl ?? '',
      badge: vacancy.icon,
      schedule: days > 1 ? vacancy.schedule : undefined,
      isFreelance: vacancy.interimOrFreelance === CustomerContractType.Freelance,
      nett: vacancy.totalNett,
      wage: vacancy.totalWage,
      amountOfDays: days,
    });
  });
  protected readonly hasHours = computed(
    () => this.vacancy().vacancyType !== CandidateInviteVacancyType.AvailabilityInterim,
  );

  protected act(action: string): void {
    if (action === 'decline') this.onDeclineVacancy.emit(this.vacancy());
    else if (action === 'follow') this.followCustomer();
    else this.unfollowCustomer();
  }

  followCustomer(): void {
    this.onFollowCustomer.emit(this.vacancy().customerId!);
  }

  unfollowCustomer(): void {
    this.onUnfollowCustomer.emit(this.vacancy().customerId!);
  }

  goToDetail(navData: JobDetailNavData): void {
    void this.navManager.candidate.goToVacanciesDetail(navData);
  }
}
