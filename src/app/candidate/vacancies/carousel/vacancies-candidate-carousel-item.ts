import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { CandidateInviteVacancyType } from '#core/common/wire/rest-models/vacancy-models';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import type { JobDetailNavData } from '#domain/vacancies/job-detail-nav-data';
import { Formats } from '#shared/formats/formats';
import { Pay } from '#shared/money/pay';
import type { VacanciesCandidateGroupedVacancy, VacancyShareData } from '../cards/vacancies-candidate-vacancy';
import { VacancyFacts } from '../cards/vacancy-facts';
import { VacanciesCandidateSchedule } from '../schedule/vacancies-candidate-schedule';
import { VacancyCard } from './vacancy-card';

/** One invite, with all that it takes to say yes or no. */
@Component({
  selector: 'brx-vacancies-candidate-carousel-item',
  imports: [Button, Icon, Label, Pay, TranslatePipe, VacanciesCandidateSchedule, VacancyCard],
  template: `
    @let job = vacancy();
    @let schedule = invite().days;
    <brx-vacancy-card
      [vacancy]="job"
      [class.instant-contract]="invite().isInstantContract"
      (favoriteClick)="onClickFavorite(job.isFavorite)"
    >
      @if (job.shareData; as data) {
        <button share type="button" [attr.aria-label]="'tk.share' | translate" (click)="onShareInvite.emit(data)">
          <bxs-icon name="share-nodes" />
        </button>
      }
      <bxs-label fact icon="calendar">{{ period() }}</bxs-label>
      @if (schedule && hasHours()) {
        <bxs-label fact icon="stopwatch">
          <brx-vacancies-candidate-schedule [schedule]="schedule" />
        </bxs-label>
      }
      @if (isJobDay()) {
        <bxs-label icon="location-dot" status="info">{{ 'tk.jobday' | translate }}</bxs-label>
      }
      @if (pay(); as pay) {
        <brx-pay large [amount]="pay.amount" [what]="pay.what ?? ''" [perHour]="!!pay.perHour" />
      }
      <div class="decision">
        <bxs-button class="text-only secondary" (click)="notInterested(job)">
          {{ 'JobManage.notinterested' | translate }}
        </bxs-button>
        <bxs-button (click)="goToDetail(invite().navData)">{{ 'jobdetail.showdetails' | translate }}</bxs-button>
      </div>
    </brx-vacancy-card>
  `,
  styleUrl: './carousel-card.scss',
})
export class VacanciesCandidateCarouselItem {
  private readonly navManager = inject(NavigationManager);
  private readonly formats = inject(Formats);
  private readonly vacancyFacts = inject(VacancyFacts);

  readonly vacancy = input.required<VacanciesCandidateGroupedVacancy>();
  readonly onFollowCustomer = output<number>();
  readonly onUnFollowCustomer = output<number>();
  readonly onShareInvite = output<VacancyShareData>();
  readonly onNotInterested = output<VacanciesCandidateGroupedVacancy>();

  protected readonly invite = computed(() => this.vacancy().invites[0]);
  protected readonly isJobDay = computed(() => this.vacancy().vacancyType === CandidateInviteVacancyType.JobDay);
  protected readonly period = computed(() => {
    const { firstDay, lastDay } = this.invite().days ?? {};
    return this.formats.period(firstDay, lastDay);
  });
  protected readonly hasHours = computed(
    () => this.vacancy().vacancyType !== CandidateInviteVacancyType.AvailabilityInterim,
  );
  protected readonly pay = computed(() => {
    const { isVolunteer, contractType, showHourlyWage, nett, wage } = this.vacancy();
    const { days, nettPerHour, wagePerHour } = this.invite();
    return this.vacancyFacts.payOf({
      isVolunteer,
      isJobDay: this.isJobDay(),
      isFreelance: contractType === CustomerContractType.Freelance,
      showHourlyWage,
      wagePerHour,
      nettPerHour,
      nett,
      wage,
      amountOfDays: days?.amountOfUniqueDays,
    });
  });

  onClickFavorite(isFavorite: boolean): void {
    (isFavorite ? this.onUnFollowCustomer : this.onFollowCustomer).emit(this.vacancy().customerId);
  }

  notInterested(vacancy: VacanciesCandidateGroupedVacancy): void {
    this.onNotInterested.emit(vacancy);
  }

  goToDetail(navData: JobDetailNavData): void {
    void this.navManager.candidate.goToVacanciesDetail(navData);
  }
}
