import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiCreated, ApiPoolValidation } from '../../../api/core/models/shared';
import { BX_ACTIVE_USER } from '../../../core/app-context/active-user';
import { BlanketStableApiService } from '../../../domain/vacancies/blanket-stable-api-service';
import { BlanketUnstableApiService } from '../../../domain/vacancies/blanket-unstable-api-service';
import { isUnstableBlanketJobState } from '../../../domain/vacancies/job-states/job-states';
import { MergedVacancy } from './merged-vacancy';

/** Sends a freelance vacancy over a period: with the hours of each week, or with so many hours a week. */
@Injectable({ providedIn: 'root' })
export class BlanketSummaryNextGuardService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly stable = inject(BlanketStableApiService);
  private readonly unstable = inject(BlanketUnstableApiService);
  private readonly vacancy = inject(MergedVacancy);

  createFreelanceBlanketJobForEveryone(): Promise<ApiCreated> {
    const job = this.vacancy.getBlanket();
    return firstValueFrom(
      isUnstableBlanketJobState(job)
        ? this.unstable.createUnstableBlanketFreelanceVacancy(job)
        : this.stable.createStableBlanketFreelanceVacancy(job),
    );
  }

  createFreelanceBlanketJobForFavorites(candidateIds: readonly number[]): Promise<ApiCreated> {
    const job = this.vacancy.getBlanket();
    return firstValueFrom(
      isUnstableBlanketJobState(job)
        ? this.unstable.createUnstableBlanketFreelanceVacancyForFavorites(job, candidateIds)
        : this.stable.createStableBlanketFreelanceVacancyForFavorites(job, candidateIds),
    );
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
