import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';

/** For the profile that customers read. `DriverLicenseService` has the cards, for the candidate. */
@Injectable({ providedIn: 'root' })
export class SharedCandidateDriverLicencesService {
  private readonly api = inject(CandidatesCoreApi);

  getCandidateDriverLicenceIds(id: number): Observable<number[]> {
    return this.api.candidateDriverLicencesGetLicences({ id });
  }
}
