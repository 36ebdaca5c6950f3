import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ApiCandidateCertificate } from '#api/core/models/papers';
import { withDates, type WithDates } from '../with-dates';

export type CandidateCertificate = WithDates<ApiCandidateCertificate, 'acquiredAt' | 'approvedAt'>;

/** For the profile that customers read. `CandidateCertificatesService` tells how the check stands, and changes them. */
@Injectable({ providedIn: 'root' })
export class SharedCandidateCertificatesService {
  private readonly api = inject(CandidatesCoreApi);

  getCertificates(candidateid: number): Observable<CandidateCertificate[]> {
    return this.api
      .candidatesCertificatesGetCandidateCertificates({ candidateid })
      .pipe(map((certificates) => certificates.map((one) => withDates(one, 'acquiredAt', 'approvedAt'))));
  }
}
