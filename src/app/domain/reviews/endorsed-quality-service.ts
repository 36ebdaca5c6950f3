import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ApiCreated } from '#api/core/models/shared';
import type { ApiEndorsementRequest } from '#api/core/models/skills';

/** The traits that candidates choose for themselves, and those that they vouch for in others. */
@Injectable({ providedIn: 'root' })
export class EndorsedQualityService {
  private readonly api = inject(CandidatesCoreApi);

  updateQualityCandidateTraits(id: number, traitIds: readonly number[]): Observable<unknown> {
    return this.api.candidatesQualityUpdateCandidateTraits({
      id,
      candidatesQualityUpdateCandidateTraitsRequest: { traitIds },
    });
  }

  endorseCandidate(id: number, endorsement: ApiEndorsementRequest): Observable<Partial<ApiCreated>> {
    return this.api.candidatesQualityCreateCandidateEndorsement({
      id,
      candidatesQualityCreateCandidateEndorsementRequest: endorsement,
    });
  }
}
