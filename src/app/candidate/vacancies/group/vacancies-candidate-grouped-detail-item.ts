import { Component, computed, inject, input } from '@angular/core';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { Label } from '#design-system/label/label';
import type { JobDetailNavData } from '#domain/vacancies/job-detail-nav-data';
import { Formats } from '#shared/formats/formats';
import { JobCard } from '#shared/work/job-card/job-card';
import type {
  VacanciesCandidateGroupedSingleInvite,
  VacanciesCandidateGroupedVacancy,
} from '../cards/vacancies-candidate-vacancy';
import { VacancyFacts } from '../cards/vacancy-facts';
import { VacanciesCandidateSchedule } from '../schedule/vacancies-candidate-schedule';

/** One invite of a group: all that tells it from the others. */
@Component({
  selector: 'brx-vacancies-candidate-grouped-detail-item',
  imports: [JobCard, Label, VacanciesCandidateSchedule],
  template: `
    <brx-job-card [job]="facts()" (open)="goToDetail(invite().navData)">
      @if (invite().days; as schedule) {
        <bxs-label hours icon="stopwatch"><brx-vacancies-candidate-schedule [schedule]="schedule" /></bxs-label>
      }
    </brx-job-card>
  `,
  styles: `
    :host {
      display: block;
    }
  `,
})
export class VacanciesCandidateGroupedDetailItem {
  private readonly navManager = inject(NavigationManager);
  private readonly vacancyFacts = inject(VacancyFacts);
  private readonly formats = inject(Formats);

  readonly invite = input.required<VacanciesCandidateGroupedSingleInvite>();
  readonly vacancy = input.required<VacanciesCandidateGroupedVacancy>();

  protected readonly facts = computed(() => {
    const { days, totalWage, wagePerHour, nettPerHour, isInstantContract } = this.invite();
    const { city, distance, functionName, isVolunteer, contractType } = this.vacancy();
    const multipleDays = !!days && days.amountOfUniqueDays > 1;
    return this.vacancyFacts.describe({
      // The day tells the rows apart: all else is the same.
      name: days ? this.formats.period(days.firstDay, days.lastDay, multipleDays ? 'short' : 'long') : functionName,
      isVolunteer,
      isInstantContract,
      city,
      distance,
      isFreelance: contractType === CustomerContractType.Freelance,
      showHourlyWage: !totalWage,
      wagePerHour,
      nettPerHour,
      nett: totalWage,
      wage: totalWage,
      amountOfDays: days?.amountOfUniqueDays,
    });
  });

  goToDetail(navData: JobDetailNavData): void {
    void this.navManager.candidate.goToVacanciesDetail(navData);
  }
}
