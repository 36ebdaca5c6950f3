import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesBEApi } from '#api/be/candidates-be-api';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ApiCard } from '#api/core/models/accounts';
import type { ApiCandidate } from '#api/core/models/candidates';
import type { ApiFunctionRating, ApiRatingRequest } from '#api/core/models/skills';
import { optionalReadResult } from '#core/transport/rest-results';
import { readByIds } from '../read-by-ids';

/** Candidates as others see them. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerRelatedCandidatesService {
  private readonly api = inject(CandidatesCoreApi);
  private readonly belgianApi = inject(CandidatesBEApi);

  getCandidateBasicInformation(id: number): Observable<ApiCandidate> {
    return this.belgianApi.candidatesBEGet({ id });
  }

  getCandidateBasic(id: number): Observable<ApiCandidate> {
    return this.getCandidateBasicInformation(id);
  }

  getCandidatesBasicInformation(ids: readonly number[]): Observable<ApiCandidate[]> {
    return readByIds(ids, (known) => this.belgianApi.candidatesBEList({ candidatesBEListRequest: { ids: known } }));
  }

  getCandidateBasicList(ids: readonly number[]): Observable<ApiCandidate[]> {
    return this.getCandidatesBasicInformation(ids);
  }

  getCandidates(ids: readonly number[]): Observable<ApiCandidate[]> {
    return this.getCandidatesBasicInformation(ids);
  }

  getCandidateCard(id: number): Observable<ApiCard> {
    return this.api.candidatesGetCandidateCard({ id });
  }

  getCandidateCardList(ids: readonly number[]): Observable<ApiCard[]> {
    return readByIds(ids, (known) => this.api.candidatesListCandidateCards({ requestBody: known }));
  }

  /** How good the candidate thinks to be at a function; null for one that is not rated. */
  getCandidateFunctionRatingByFunctionId(id: number, fn: number): Observable<ApiFunctionRating | null> {
    return this.api.candidatesRatingFindByCandidateAndFunction({ id, fn }).pipe(optionalReadResult());
  }

  updateCandidateFunctionRating(id: number, fn: number, rating: ApiRatingRequest): Observable<unknown> {
    return this.api.candidatesRatingUpdateByCandidateAndFunction({
      id,
      fn,
      candidatesRatingUpdateByCandidateAndFunctionRequest: rating,
    });
  }

  /** The ids of the customers whose jobs the candidate follows. */
  getFollowedCustomers(id: number): Observable<number[]> {
    return this.api.candidatesLinksGetFollowedCustomersById({ id });
  }
}

/** The names that single screens have for it. */
export {
  SharedCustomerRelatedCandidatesService as CustomerCandidateService,
  SharedCustomerRelatedCandidatesService as CustomerCandidatesService,
  SharedCustomerRelatedCandidatesService as SharedCandidateService,
  SharedCustomerRelatedCandidatesService as SharedCustomerCandidateService,
};
