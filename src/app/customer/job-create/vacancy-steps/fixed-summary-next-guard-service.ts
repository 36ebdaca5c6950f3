import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiCreated, ApiPoolValidation } from '../../../api/core/models/shared';
import { BX_ACTIVE_USER } from '../../../core/app-context/active-user';
import { toFixedFreelanceVacancyCreationData } from '../../../domain/vacancies/fixed-freelance-job';
import { FixedFreelanceJobApiService } from '../../../domain/vacancies/fixed-freelance-job-api-service';
import { BaseJobStateService } from '../../../domain/vacancies/job-states/base-job-state-service';
import { ValidatePoolService } from '../../../domain/vacancies/validate-pool-service';
import { CustomerPromoPageService } from '../overview/customer-promo-page-service';
import { MergedVacancy } from './merged-vacancy';

/** Sends a freelance vacancy on certain days. */
@Injectable({ providedIn: 'root' })
export class FixedSummaryNextGuardService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(FixedFreelanceJobApiService);
  private readonly baseJob = inject(BaseJobStateService);
  private readonly pool = inject(ValidatePoolService);
  private readonly promoPages = inject(CustomerPromoPageService);
  private readonly vacancy = inject(MergedVacancy);

  async createFreelanceFixedJobForEveryone(): Promise<ApiCreated | undefined> {
    if (!(await this.showInstantContractDialog())) return undefined;
    return firstValueFrom(this.api.createFreelanceFixedJobForEveryone(this.vacancy.getFixed()));
  }

  async createFreelanceFixedJobForFavorites(candidateIds: readonly number[]): Promise<ApiCreated | undefined> {
    if (!(await this.showInstantContractDialog())) return undefined;
    const job = this.vacancy.getFixed();
    const { vacancyId: id } = await firstValueFrom(this.api.createFreelanceFixedJobForFavorites(job, candidateIds));
    return { id };
  }

  validatePool(): Promise<ApiPoolValidation> {
    const vacancy = toFixedFreelanceVacancyCreationData(this.vacancy.getFixed());
    return firstValueFrom(this.pool.validateFixedPool(this.activeUser.id, vacancy));
  }

  /** Customers hear once of contracts at once. False for whoever leaves without a choice. */
  private async showInstantContractDialog(): Promise<boolean> {
    const { shouldShowPromoPage, isEligible } = this.baseJob.getJobSnapshot().vacancySettings?.instantContract ?? {};
    if (!shouldShowPromoPage || !isEligible) return true;
    const isInstantContract = await this.promoPages.showInstantContractModal();
    if (isInstantContract === undefined) return false;
    this.baseJob.updateJobProperties({ isInstantContract });
    return true;
  }
}
