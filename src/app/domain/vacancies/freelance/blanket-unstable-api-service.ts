/*
 * Sends an unstable freelance job to the backend, for validation or for creation. The body comes
 * from getBlanketFreelanceUnstableCreateReqBody each time, which describes the hours by text,
 * start hour and flags instead of slots for each weekday. That function asserts its fields without
 * checking them, so an incomplete job is not stopped here. Nothing is kept between calls, and
 * creating does not validate first.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ApiCreated, ApiPoolValidation, ApiValidation } from '#api/core/models/shared';
import { BlanketUnstableFreelanceVacanciesFRApi } from '#api/fr/blanket-unstable-freelance-vacancies-fr-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { getBlanketFreelanceUnstableCreateReqBody, type BlanketFreelanceJob } from './blanket-freelance-request';

/** Makes freelance vacancies over a period, at hours that change from week to week. */
@Injectable({ providedIn: 'root' })
export class BlanketUnstableApiService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(BlanketUnstableFreelanceVacanciesFRApi);

  /**
   * Takes the same body as the create call, so it has to be asked again once the job changes.
   */
  validateFreelanceUnstableJob(job: BlanketFreelanceJob): Observable<ApiValidation> {
    return this.api.customerBlanketUnstableFreelanceVacancyCreationFRValidate({
      customerid: this.activeUser.id,
      blanketUnstableFreelanceVacancyCreationRequest: getBlanketFreelanceUnstableCreateReqBody(job),
    });
  }

  createUnstableBlanketFreelanceVacancy(job: BlanketFreelanceJob): Observable<ApiCreated> {
    return this.api.customerBlanketUnstableFreelanceVacancyCreationFRCreate({
      customerid: this.activeUser.id,
      blanketUnstableFreelanceVacancyCreationRequest: getBlanketFreelanceUnstableCreateReqBody(job),
    });
  }

  /**
   * The candidate ids stand beside the vacancy in the body, not inside it. An empty list is passed
   * on as it is.
   */
  createUnstableBlanketFreelanceVacancyForFavorites(
    job: BlanketFreelanceJob,
    candidateIds: readonly number[],
  ): Observable<ApiCreated> {
    return this.api.customerBlanketUnstableFreelanceVacancyCreationFRCreateForCandidates({
      customerid: this.activeUser.id,
      blanketUnstableFreelanceVacancyCreationForCandidatesRequest: {
        candidateIds,
        vacancy: getBlanketFreelanceUnstableCreateReqBody(job),
      },
    });
  }

  /**
   * Answers with an ApiPoolValidation, not the ApiValidation of the plain check, and for the
   * customer that the caller names.
   */
  validateUnstableBlanketPool(customerid: number, job: BlanketFreelanceJob): Observable<ApiPoolValidation> {
    return this.api.customerBlanketUnstableFreelanceVacancyCreationFRValidateForPool({
      customerid,
      blanketUnstableFreelanceVacancyCreationRequest: getBlanketFreelanceUnstableCreateReqBody(job),
    });
  }
}
