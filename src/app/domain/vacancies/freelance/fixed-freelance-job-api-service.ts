/*
 * Sends a fixed freelance job to the backend under the active user's id as customer. Vacancies go
 * to the vacancies API in one shared form, whether they are validated, opened to everyone or meant
 * for chosen candidates. A direct offer goes through the contracts service in a form of its own.
 * The methods are independent of each other, so a caller that wants validation before creation has
 * to ask for it first.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ApiCreated, ApiValidation } from '#api/core/models/shared';
import { FixedFreelanceVacanciesFRApi } from '#api/fr/fixed-freelance-vacancies-fr-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { SharedCustomerFreelanceContractsService } from '#domain/contracts/shared-customer-freelance-contracts-service';
import {
  toFixedFreelanceDirectOfferContract,
  toFixedFreelanceVacancyCreationData,
  type FixedFreelanceJob,
} from './fixed-freelance-job';

/** Makes freelance vacancies on certain days, and offers to single candidates. */
@Injectable({ providedIn: 'root' })
export class FixedFreelanceJobApiService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly contractsApi = inject(SharedCustomerFreelanceContractsService);
  private readonly fixedFreelanceVacanciesFRAPI = inject(FixedFreelanceVacanciesFRApi);

  /**
   * Uses the same conversion as both create methods, so the backend checks the data that they
   * would send.
   */
  validateFreelanceFixedJob(job: FixedFreelanceJob): Observable<ApiValidation> {
    return this.fixedFreelanceVacanciesFRAPI.customerFixedFreelanceVacancyCreatorFRValidateFixedFreelanceVacancyCreation(
      { customerid: this.activeUser.id, fixedFreelanceVacancyCreationData: toFixedFreelanceVacancyCreationData(job) },
    );
  }

  createFreelanceFixedJobForEveryone(job: FixedFreelanceJob): Observable<ApiCreated> {
    return this.fixedFreelanceVacanciesFRAPI.customerFixedFreelanceVacancyCreatorFRCreateFixedFreelanceVacancy({
      customerid: this.activeUser.id,
      fixedFreelanceVacancyCreationData: toFixedFreelanceVacancyCreationData(job),
    });
  }

  /**
   * Wraps the vacancy together with the candidate ids; the vacancy part is the same as for
   * everyone.
   */
  createFreelanceFixedJobForFavorites(job: FixedFreelanceJob, candidateIds: readonly number[]) {
    return this.fixedFreelanceVacanciesFRAPI.customerFixedFreelanceVacancyCreatorFRCreateFixedFreelanceVacancyForCandidates(
      {
        customerid: this.activeUser.id,
        fixedFreelanceVacancyForCandidatesCreationData: {
          candidateIds,
          vacancy: toFixedFreelanceVacancyCreationData(job),
        },
      },
    );
  }

  /**
   * Takes exactly one candidate, and sends contract days instead of vacancy days, so the number of
   * people in each shift is left out.
   */
  createFixedFreelanceDirectOffer(job: FixedFreelanceJob, candidateId: number) {
    return this.contractsApi.postCreateFreelanceDirectOffer({
      customerid: this.activeUser.id,
      createFixedFreelanceDirectOfferRequestBody: {
        candidateId,
        contract: toFixedFreelanceDirectOfferContract(job),
      },
    });
  }
}
