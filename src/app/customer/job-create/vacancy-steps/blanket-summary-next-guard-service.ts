import { inject, Injectable } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import type { ApiCreated, ApiPoolValidation } from '#api/core/models/shared';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { Once } from '#core/transport/once';
import type { BlanketFreelanceJob } from '#domain/vacancies/freelance/blanket-freelance-request';
import { BlanketStableApiService } from '#domain/vacancies/freelance/blanket-stable-api-service';
import { BlanketUnstableApiService } from '#domain/vacancies/freelance/blanket-unstable-api-service';
import { isUnstableBlanketJobState } from '#domain/vacancies/job-states/job-states';
import { SharedVacancyUnifiedCustomerService } from '#domain/vacancies/shared-vacancy-unified-customer-service';
import { MergedVacancy } from './merged-vacancy';

/** Sends a freelance vacancy over a period: with the hours of each week, or with so many hours a week. */
@Injectable({ providedIn: 'root' })
export class BlanketSummaryNextGuardService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly once = inject(Once);
  private readonly stable = inject(BlanketStableApiService);
  private readonly unstable = inject(BlanketUnstableApiService);
  private readonly vacancies = inject(SharedVacancyUnifiedCustomerService);
  private readonly vacancy = inject(MergedVacancy);

  createFreelanceBlanketJobForEveryone(): Promise<ApiCreated> {
    return this.sendOnce([], (job) =>
      isUnstableBlanketJobState(job)
        ? this.unstable.createUnstableBlanketFreelanceVacancy(job)
        : this.stable.createStableBlanketFreelanceVacancy(job),
    );
  }

  createFreelanceBlanketJobForFavorites(candidateIds: readonly number[]): Promise<ApiCreated> {
    return this.sendOnce(candidateIds, (job) =>
      isUnstableBlanketJobState(job)
        ? this.unstable.createUnstableBlanketFreelanceVacancyForFavorites(job, candidateIds)
        : this.stable.createStableBlanketFreelanceVacancyForFavorites(job, candidateIds),
    );
  }

  private sendOnce(
    candidateIds: readonly number[],
    create: (job: BlanketFreelanceJob) => Observable<ApiCreated>,
  ): Promise<ApiCreated> {
    const job = this.vacancy.getBlanket();
    const type = isUnstableBlanketJobState(job) ? 'BlanketUnstableFreelance' : 'BlanketStableFreelance';
    const days = [job.start!, job.end!].map(dateTimeToDateString);
    const content = [type, job.subfunctionId, ...days] as const;
    return this.once.create({
      content,
      details: [job, candidateIds],
      send: () => firstValueFrom(create(job)),
      find: () => this.vacancies.findSame(content),
    });
  }

  validateBlanketPool(): Promise<ApiPoolValidation> {
    const job = this.vacancy.getBlanket();
    return firstValueFrom(
      isUnstableBlanketJobState(job)
        ? this.unstable.validateUnstableBlanketPool(this.activeUser.id, job)
        : this.stable.validateStableBlanketPool(this.activeUser.id, job),
    );
  }
}
