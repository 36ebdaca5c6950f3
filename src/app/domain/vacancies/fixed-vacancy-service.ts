/*
 * Asks the backend which requirements a candidate does not meet yet, either when showing interest
 * or when accepting. Work reached through an invite is looked up in the vacancies API, a direct
 * offer in the offers API. The messages are passed on unchanged, and nothing is judged or kept
 * here.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidateFixedInterimOffersBEApi } from '#api/be/candidate-fixed-interim-offers-be-api';
import { CandidateInterimVacanciesBEApi } from '#api/be/candidate-interim-vacancies-be-api';
import type { ApiValidationMessage } from '#api/core/models/shared';

/** What a candidate still lacks for a temp job. */
@Injectable({ providedIn: 'root' })
export class FixedVacancyService {
  private readonly vacancies = inject(CandidateInterimVacanciesBEApi);
  private readonly offers = inject(CandidateFixedInterimOffersBEApi);

  getVacancyRequirementsOnInterest(candidateid: number, inviteid: number): Observable<ApiValidationMessage[]> {
    return this.vacancies.candidateVacancyRequirementsGetMissingRequirementsForInterest({ candidateid, inviteid });
  }

  getVacancyRequirementsOnAccept(candidateid: number, inviteid: number): Observable<ApiValidationMessage[]> {
    return this.vacancies.candidateVacancyRequirementsGetMissingRequirementsForAccept({ candidateid, inviteid });
  }

  /**
   * A direct offer is found by its contract id. Both ids are plain numbers, so the compiler does
   * not notice an invite id passed here.
   */
  getVacancyRequirementsOnAcceptForDirectOffer(
    candidateid: number,
    contractid: number,
  ): Observable<ApiValidationMessage[]> {
    return this.offers.candidateContractRequirementsGetMissingRequirements({ candidateid, contractid });
  }
}
