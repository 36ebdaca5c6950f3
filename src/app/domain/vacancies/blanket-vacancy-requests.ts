import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { BlanketVacanciesCoreApi } from '#api/core/blanket-vacancies-core-api';
import type { ApiCreated, ApiPoolValidation, ApiValidation } from '#api/core/models/shared';
import type { ApiBlanketWorkRequest } from '#api/fr/models/blanket-work';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import type { Job } from '../jobs/job';
import { toBlanketCreationConfig, type BlanketCreationConfig } from './blanket-creation-config';
import type { BlanketJobInfo } from './blanket-job';
import { BlanketVacancyServerFormatMapper } from './blanket-vacancy-server-format-mapper';

/** New vacancies for regular work. The countries differ in what such a vacancy has to tell. */
@Injectable()
export abstract class BlanketVacancyRequests {
  protected readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly coreApi = inject(BlanketVacanciesCoreApi);
  readonly blanketUtils = new BlanketVacancyServerFormatMapper();

  abstract validateBlanketVacancy(job: Job, info: BlanketJobInfo): Promise<ApiValidation>;
  abstract validateBlanketVacancyWithCandidates(
    job: Job,
    info: BlanketJobInfo,
    candidateIds: readonly number[],
  ): Promise<ApiPoolValidation>;
  abstract getPoolMembersForBlanketVaca(job: Job, info: BlanketJobInfo): Promise<ApiPoolValidation>;
  abstract invitePoolMembersForBlanketVacancy(
    job: Job,
    info: BlanketJobInfo,
    candidateIds: readonly number[],
  ): Promise<Partial<ApiCreated>>;

  /** Nobody in particular: everybody who matches. */
  inviteAllBlanketVacancy(job: Job, info: BlanketJobInfo): Promise<Partial<ApiCreated>> {
    return this.invitePoolMembersForBlanketVacancy(job, info, []);
  }

  async getBlanketVacancyConfiguration(): Promise<BlanketCreationConfig> {
    const { id } = this.activeUser;
    return toBlanketCreationConfig(
      await firstValueFrom(this.coreApi.customersBlanketVacancyGetCreationConfiguration({ id })),
    );
  }

  getBaseBlanketVacaValidationInfo(job: Job, info: BlanketJobInfo): ApiBlanketWorkRequest {
    return this.blanketUtils.mapJobAndBlanketInfoToCreateBlanketVacaServerFormat(job, info);
  }
}
