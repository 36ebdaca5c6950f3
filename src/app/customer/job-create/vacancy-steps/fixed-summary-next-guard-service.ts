import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiCreated, ApiPoolValidation } from '#api/core/models/shared';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Once } from '#core/transport/once';
import {
  type FixedFreelanceJob,
  toFixedFreelanceVacancyCreationData,
} from '#domain/vacancies/freelance/fixed-freelance-job';
import { FixedFreelanceJobApiService } from '#domain/vacancies/freelance/fixed-freelance-job-api-service';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import {
  contentOfDay,
  SharedVacancyUnifiedCustomerService,
} from '#domain/vacancies/shared-vacancy-unified-customer-service';
import { ValidatePoolService } from '#domain/vacancies/validate-pool-service';
import { CustomerPromoPageService } from '../overview/customer-promo-page-service';
import { MergedVacancy } from './merged-vacancy';

/** Sends a freelance vacancy on certain days. */
@Injectable({ providedIn: 'root' })
export class FixedSummaryNextGuardService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(FixedFreelanceJobApiService);
  private readonly baseJob = inject(BaseJobStateService);
  private readonly once = inject(Once);
  private readonly pool = inject(ValidatePoolService);
  private readonly promoPages = inject(CustomerPromoPageService);
  private readonly vacancies = inject(SharedVacancyUnifiedCustomerService);
  private readonly vacancy = inject(MergedVacancy);

  async createFreelanceFixedJobForEveryone(): Promise<ApiCreated | undefined> {
    if (!(await this.showInstantContractDialog())) return undefined;
    const job = this.vacancy.getFixed();
    return this.sendOnce(job, [], () => firstValueFrom(this.api.createFreelanceFixedJobForEveryone(job)));
  }

  async createFreelanceFixedJobForFavorites(candidateIds: readonly number[]): Promise<ApiCreated | undefined> {
    if (!(await this.showInstantContractDialog())) return undefined;
    const job = this.vacancy.getFixed();
    return this.sendOnce(job, candidateIds, async () => {
      const { vacancyId: id } = await firstValueFrom(this.api.createFreelanceFixedJobForFavorites(job, candidateIds));
      return { id };
    });
  }

  private sendOnce(
    job: FixedFreelanceJob,
    candidateIds: readonly number[],
    send: () => Promise<ApiCreated>,
  ): Promise<ApiCreated> {
    const vacancy = toFixedFreelanceVacancyCreationData(job);
    const days = vacancy.days.map(({ at, slots }) => contentOfDay(at, slots));
    const content = ['FixedFreelance', job.subfunctionId, ...days] as const;
    const details = [vacancy, candidateIds];
    return this.once.create({ content, details, send, find: () => this.vacancies.findSame(content) });
  }

  validatePool(): Promise<ApiPoolValidation> {
    const vacancy = toFixedFreelanceVacancyCreationData(this.vacancy.getFixed());
    return firstValueFrom(this.pool.validateFixedPool(this.activeUser.id, vacancy));
  }

  /** Customers hear once of contracts at once. False if people leave without a choice. */
  private async showInstantContractDialog(): Promise<boolean> {
    const { vacancySettings } = this.baseJob.getJobSnapshot();
    if (!vacancySettings?.instantContract.shouldShowPromoPage || !vacancySettings.instantContract.isEligible)
      return true;
    const isInstantContract = await this.promoPages.showInstantContractModal();
    if (isInstantContract === undefined) return false;
    const instantContract = { ...vacancySettings.instantContract, shouldShowPromoPage: false };
    this.baseJob.updateJobProperties({ isInstantContract, vacancySettings: { ...vacancySettings, instantContract } });
    return true;
  }
}
