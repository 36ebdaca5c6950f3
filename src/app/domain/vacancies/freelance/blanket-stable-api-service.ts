/*
 * Sends a stable freelance job to the backend, either to have it validated or to create the
 * vacancy. Each method builds its body afresh with getBlanketFreelanceStableCreateReqBody, so a
 * job that was validated and is then created unchanged goes out with the same fields. The methods
 * do not call each other: creating does not validate first, and the caller sets the order.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ApiCreated, ApiPoolValidation, ApiValidation } from '#api/core/models/shared';
import { BlanketStableFreelanceVacanciesFRApi } from '#api/fr/blanket-stable-freelance-vacancies-fr-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { getBlanketFreelanceStableCreateReqBody, type BlanketFreelanceJob } from './blanket-freelance-request';

/** Makes freelance vacancies over a period, at the same hours each week. */
@Injectable({ providedIn: 'root' })
export class BlanketStableApiService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(BlanketStableFreelanceVacanciesFRApi);

  /**
   * Creates nothing by itself; the outcome is in the ApiValidation that the stream gives.
   */
  validateFreelanceStableJob(job: BlanketFreelanceJob): Observable<ApiValidation> {
    return this.api.customerBlanketStableFreelanceVacancyCreationFRValidate({
      customerid: this.activeUser.id,
      blanketStableFreelanceVacancyCreationRequest: getBlanketFreelanceStableCreateReqBody(job),
    });
  }

  createStableBlanketFreelanceVacancy(job: BlanketFreelanceJob): Observable<ApiCreated> {
    return this.api.customerBlanketStableFreelanceVacancyCreationFRCreate({
      customerid: this.activeUser.id,
      blanketStableFreelanceVacancyCreationRequest: getBlanketFreelanceStableCreateReqBody(job),
    });
  }

  /**
   * The body is one level deeper than in the plain create: the vacancy sits beside the candidate
   * ids instead of being the request itself.
   */
  createStableBlanketFreelanceVacancyForFavorites(
    job: BlanketFreelanceJob,
    candidateIds: readonly number[],
  ): Observable<ApiCreated> {
    return this.api.customerBlanketStableFreelanceVacancyCreationFRCreateForCandidates({
      customerid: this.activeUser.id,
      blanketStableFreelanceVacancyCreationForCandidatesRequest: {
        candidateIds,
        vacancy: getBlanketFreelanceStableCreateReqBody(job),
      },
    });
  }

  /**
   * The customer is a parameter here, while the other methods take the active user's id, so the
   * caller decides whose pool is meant.
   */
  validateStableBlanketPool(customerid: number, job: BlanketFreelanceJob): Observable<ApiPoolValidation> {
    return this.api.customerBlanketStableFreelanceVacancyCreationFRValidateForPool({
      customerid,
      blanketStableFreelanceVacancyCreationRequest: getBlanketFreelanceStableCreateReqBody(job),
    });
  }
}
