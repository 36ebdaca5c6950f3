import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiCreated, ApiPoolValidation } from '../../../api/core/models/shared';
import { BX_ACTIVE_USER } from '../../../core/app-context/active-user';
import { type DateValue, dateTimeToDateString } from '../../../core/common/dates';
import {
  type FixedFreelanceJob,
  toFixedFreelanceVacancyCreationData,
} from '../../../domain/vacancies/fixed-freelance-job';
import { FixedFreelanceJobApiService } from '../../../domain/vacancies/fixed-freelance-job-api-service';
import { BaseJobStateService } from '../../../domain/vacancies/job-states/base-job-state-service';
import { SharedVacancyUnifiedCustomerService } from '../../../domain/vacancies/shared-vacancy-unified-customer-service';
import { ValidatePoolService } from '../../../domain/vacancies/validate-pool-service';
import { CustomerPromoPageService } from '../overview/customer-promo-page-service';
import { LostAnswers } from '../wizard/lost-answers';
import { MergedVacancy } from './merged-vacancy';

/** Sends a freelance vacancy on certain days. */
@Injectable({ providedIn: 'root' })
export class FixedSummaryNextGuardService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(FixedFreelanceJobApiService);
  private readonly baseJob = inject(BaseJobStateService);
  private readonly pool = inject(ValidatePoolService);
  private readonly promoPages = inject(CustomerPromoPageService);
  private readonly vacancies = inject(SharedVacancyUnifiedCustomerService);
  private readonly vacancy = inject(MergedVacancy);
  private readonly lostAnswers = new LostAnswers<ApiCreated>();

  async createFreelanceFixedJobForEveryone(): Promise<ApiCreated | undefined> {
    if (!(await this.showInstantContractDialog())) return undefined;
    const job = this.vacancy.getFixed();
    return this.sendOnce(job, () => firstValueFrom(this.api.createFreelanceFixedJobForEveryone(job)));
  }

  async createFreelanceFixedJobForFavorites(candidateIds: readonly number[]): Promise<ApiCreated | undefined> {
    if (!(await this.showInstantContractDialog())) return undefined;
    const job = this.vacancy.getFixed();
    return this.sendOnce(job, async () => {
      const { vacancyId: id } = await firstValueFrom(this.api.createFreelanceFixedJobForFavorites(job, candidateIds));
      return { id };
    });
  }

  private sendOnce(job: FixedFreelanceJob, send: () => Promise<ApiCreated>): Promise<ApiCreated> {
    const content = JSON.stringify(toFixedFreelanceVacancyCreationData(job));
    return this.lostAnswers.send(content, send, () => this.findSent(job));
  }

  /** The newest vacancy, if it is the same work on the same days. */
  private async findSent({ subfunctionId, shifts = [] }: FixedFreelanceJob): Promise<ApiCreated | undefined> {
    const vacancies = await firstValueFrom(this.vacancies.getCustomerOpenVacancies());
    const [last] = [...vacancies].sort((first, second) => second.id - first.id);
    if (last?.vacancyType !== 'FixedFreelance' || last.subfunctionId !== subfunctionId) return undefined;
    const days = (list: readonly { readonly at: DateValue }[]) => list.map(({ at }) => dateTimeToDateString(at)).join();
    return days(last.days) === days(shifts) ? { id: last.id } : undefined;
  }

  validatePool(): Promise<ApiPoolValidation> {
    const vacancy = toFixedFreelanceVacancyCreationData(this.vacancy.getFixed());
    return firstValueFrom(this.pool.validateFixedPool(this.activeUser.id, vacancy));
  }

  /** Customers hear once of contracts at once. False for whoever leaves without a choice. */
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
