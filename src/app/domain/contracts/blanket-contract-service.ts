import { inject, Injectable } from '@angular/core';
import { setYear } from 'date-fns';
import { firstValueFrom, map, type Observable } from 'rxjs';
import type { ApiPoolValidation } from '#api/core/models/shared';
import type { ApiBlanketWorkRequest, ApiPeriod, ApiWeeklyFee } from '#api/fr/models/blanket-work';
import { Once } from '#core/transport/once';
import type { Job } from '../jobs/job';
import type { BlanketJobInfo } from '../vacancies/blanket-job';
import { BlanketVacancyServerFormatMapper } from '../vacancies/blanket-vacancy-server-format-mapper';
import { toBlanketCreationConfig, type BlanketCreationConfig } from '../vacancies/blanket-creation-config';
import {
  SharedBlanketContractCustomerService,
  toContract,
  type BlanketContract,
} from './shared-blanket-contract-customer-service';

/** Regular work that a customer offers to people by name, and the contracts that come of it. */
@Injectable({ providedIn: 'root' })
export class BlanketContractService extends SharedBlanketContractCustomerService {
  private readonly once = inject(Once);
  private readonly blanketUtils = new BlanketVacancyServerFormatMapper();

  validateBlanketContractForCandidates(
    job: Job,
    info: BlanketJobInfo,
    ids: readonly number[],
  ): Promise<ApiPoolValidation> {
    return firstValueFrom(
      this.api.customerBlanketContractValidationFRValidateContract(this.requestFor(job, info, ids)),
    );
  }

  createBlanketContractForCandidates(job: Job, info: BlanketJobInfo, ids: readonly number[]): Promise<unknown> {
    return firstValueFrom(this.api.customerBlanketContractsFRCreate(this.requestFor(job, info, ids)));
  }

  getBlanketContractPricing(job: Job, info: BlanketJobInfo, ids: readonly number[]): Promise<ApiWeeklyFee[]> {
    return firstValueFrom(this.api.customerBlanketContractsFRGetPricing(this.requestFor(job, info, ids)));
  }

  private requestFor(job: Job, info: BlanketJobInfo, ids: readonly number[]) {
    return {
      customerid: this.activeUser.id,
      customerBlanketContractsFRCreateRequest: this.getValidateBlanketContractRequestBody(job, info, ids),
    };
  }

  getValidateBlanketContractRequestBody(job: Job, info: BlanketJobInfo, ids: readonly number[]): ApiBlanketWorkRequest {
    return {
      ...this.blanketUtils.mapJobAndBlanketInfoToCreateBlanketContractServerFormat(job, info, ids),
      ...this.blanketUtils.getMotiveInfoInServerFormat(job),
    };
  }

  getBlanketContractByIds(ids: readonly number[]): Observable<BlanketContract[]> {
    return this.getBlanketContractsById(ids);
  }

  getBlanketContractsByBlanketVacancyId(id: number): Observable<BlanketContract[]> {
    return this.api
      .customerBlanketContractVacancyFRGetByVacancyId({ customerid: this.activeUser.id, id })
      .pipe(map((contracts) => contracts.map(toContract)));
  }

  getBlanketContractByVacancyId(id: number): Observable<BlanketContract[]> {
    return this.getBlanketContractsByBlanketVacancyId(id);
  }

  resendBlanketContract(id: number, resendBlanketContractRequest: ApiPeriod): Observable<unknown> {
    return this.api.customerBlanketContractsFRResendContract({
      customerid: this.activeUser.id,
      id,
      resendBlanketContractRequest,
    });
  }

  revokeContract(id: number): Promise<unknown> {
    return this.once.change(
      ['contract', id],
      () => this.api.customerBlanketContractsRevokeContract({ customerid: this.activeUser.id, id }),
      async () => (await firstValueFrom(this.getBlanketContractById(id))).status === 'Revoke',
    );
  }

  /** Without dates the answer is for any time. */
  async getBlanketContractConfiguration(from?: Date, to?: Date): Promise<BlanketCreationConfig> {
    const now = new Date();
    const config = await firstValueFrom(
      this.api.customerBlanketContractsGetCreationConfiguration({
        customerid: this.activeUser.id,
        // Moments: as a date, midnight here would become the day before.
        from: (from ?? setYear(now, 2020)).toISOString(),
        to: (to ?? setYear(now, Math.max(2030, now.getFullYear() + 1))).toISOString(),
      }),
    );
    return toBlanketCreationConfig(config);
  }
}
