import { Component, computed, inject, input, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateInviteVacancyType } from '../../../core/common/rest-models/vacancy-models';
import { CustomerContractType } from '../../../core/common/customer-contract-type';
import { NavigationManager } from '../../../core/navigation/navigation-manager';
import { Swipe } from '../../../design-system/calendar/swipe';
import { Icon } from '../../../design-system/icon/icon';
import { Label } from '../../../design-system/label/label';
import { Pill } from '../../../design-system/pill/pill';
import type { JobDetailNavData } from '../../../domain/vacancies/job-detail-nav-data';
import { VacancyTypeBadge } from '../../../shared/work/badges/vacancy-type-badge';
import { JobCard } from '../../../shared/work/job-card/job-card';
import type { VacanciesCandidateVacancy } from '../cards/vacancies-candidate-vacancy';
import { VacancyFacts } from '../cards/vacancy-facts';
import { VacanciesCandidateSchedule } from '../schedule/vacancies-candidate-schedule';

/** One invite in a list. A swipe to the left shows the way to decline it, one to the right that to follow its customer. */
@Component({
  selector: 'brx-vacancies-candidate-calendar-item',
  imports: [Icon, JobCard, Label, Pill, Swipe, TranslatePipe, VacanciesCandidateSchedule, VacancyTypeBadge],
  templateUrl: './vacancies-candidate-calendar-item.html',
  styleUrl: './vacancies-candidate-calendar-item.scss',
  host: { '(pointerdown)': 'isTouched.set(true)' },
})
export class VacanciesCandidateCalendarItem {
  private readonly navManager = inject(NavigationManager);
  private readonly vacancyFacts = inject(VacancyFacts);

  readonly vacancy = input.required<VacanciesCandidateVacancy>();
  readonly onFollowCustomer = output<number>();
  readonly onUnfollowCustomer = output<number>();
  readonly onDeclineVacancy = output<VacanciesCandidateVacancy>();

  /** Long lists only build what somebody may see. */
  protected readonly isTouched = signal(false);
  /** -1 when the swipe has shown what lies at the start, 1 at the end. */
  protected readonly place = signal(0);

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

  protected swipe(way: 1 | -1): void {
    this.place.update((place) => Math.sign(place + way));
  }

  followCustomer(): void {
    this.onFollowCustomer.emit(this.vacancy().customerId!);
    this.place.set(0);
  }

  unfollowCustomer(): void {
    this.onUnfollowCustomer.emit(this.vacancy().customerId!);
    this.place.set(0);
  }

  goToDetail(navData: JobDetailNavData): void {
    void this.navManager.candidate.goToVacanciesDetail(navData);
  }

  /** A row that was swiped aside first comes back. */
  protected open(): void {
    if (this.place()) this.place.set(0);
    else this.goToDetail(this.vacancy().navData);
  }
}
