import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesFRApi } from '#api/fr/candidates-fr-api';
import type { ApiSocialSecurity } from '#api/fr/models/candidates';
import { optionalReadResult } from '#core/transport/rest-results';

/** The French social security number, with its proof. */
@Injectable({ providedIn: 'root' })
export class CandidateSocialSecurityService {
  private readonly api = inject(CandidatesFRApi);

  /** Null for those who have never given a proof. */
  getSocialSecurity(candidateid: number): Observable<ApiSocialSecurity | null> {
    return this.api.candidatesSocialSecurityFRGetSocialSecurityInfo({ candidateid }).pipe(optionalReadResult());
  }

  saveSocialSecurity(
    candidateid: number,
    socialSecurityNumber: string,
    socialSecurityDocument: Blob,
  ): Observable<unknown> {
    return this.api.candidatesSocialSecurityFRSaveSocialSecurityInfo({
      candidateid,
      socialSecurityDocument,
      body: { socialSecurityNumber },
    });
  }
}
