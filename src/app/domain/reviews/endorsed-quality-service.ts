import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesCoreApi } from '../../api/core/candidates-core-api';

/** The traits that candidates choose for themselves. */
@Injectable({ providedIn: 'root' })
export class EndorsedQualityService {
  private readonly api = inject(CandidatesCoreApi);

  updateQualityCandidateTraits(id: number, traitIds: readonly number[]): Observable<unknown> {
    return this.api.candidatesQualityUpdateCandidateTraits({
      id,
      candidatesQualityUpdateCandidateTraitsRequest: { traitIds },
    });
  }
}
