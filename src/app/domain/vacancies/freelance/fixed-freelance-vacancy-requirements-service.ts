/*
 * Asks the backend what a candidate still lacks for fixed freelance work, when showing interest or
 * when accepting. Invites are looked up in the vacancies API, direct offers in the contracts API.
 * An answer is a list of messages, passed on as it comes for the caller to interpret.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ApiValidationMessage } from '#api/core/models/shared';
import { FixedFreelanceContractsFRApi } from '#api/fr/fixed-freelance-contracts-fr-api';
import { FixedFreelanceVacanciesFRApi } from '#api/fr/fixed-freelance-vacancies-fr-api';

/** What a candidate still lacks for a freelance job. */
@Injectable({ providedIn: 'root' })
export class FixedFreelanceVacancyRequirementsService {
  private readonly vacancies = inject(FixedFreelanceVacanciesFRApi);
  private readonly contracts = inject(FixedFreelanceContractsFRApi);

  getVacancyRequirementsOnInterest(candidateid: number, inviteid: number): Observable<ApiValidationMessage[]> {
    return this.vacancies.candidateFixedFreelanceVacancyRequirementsGetMissingRequirementsForInterest({
      candidateid,
      inviteid,
    });
  }

  getVacancyRequirementsOnAccept(candidateid: number, inviteid: number): Observable<ApiValidationMessage[]> {
    return this.vacancies.candidateFixedFreelanceVacancyRequirementsGetMissingRequirementsForAccept({
      candidateid,
      inviteid,
    });
  }

  /**
   * A direct offer is keyed by a contract component, not by the whole contract or an invite. All
   * of these are plain numbers, so the compiler cannot tell them apart.
   */
  getVacancyRequirementsOnAcceptForDirectOffer(
    candidateid: number,
    contractcomponentid: number,
  ): Observable<ApiValidationMessage[]> {
    return this.contracts.candidateFixedFreelanceContractRequirementsGetMissingRequirements({
      candidateid,
      contractcomponentid,
    });
  }
}
