import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesBEApi } from '#api/be/candidates-be-api';
import type { ApiProfileStatus, ApiProfileStatusOf } from '#api/core/models/profiles';
import { optionalReadResult } from '#core/transport/rest-results';
import { readByIds } from '../read-by-ids';

/** How candidates want to work, and what is missing for it. */
@Injectable({ providedIn: 'root' })
export class SharedCandidateProfileService {
  private readonly api = inject(CandidatesBEApi);

  getProfileStatus(id: number): Observable<ApiProfileStatus | null> {
    return this.api.candidatesProfileGetProfileStatus({ id }).pipe(optionalReadResult());
  }

  getProfileStatusses(ids: readonly number[]): Observable<ApiProfileStatusOf[]> {
    return readByIds(ids, (known) =>
      this.api.candidatesProfileGetCandidatesProfileStatus({ candidatesBlanketInviteFindByIdsRequest: { ids: known } }),
    );
  }
}

export { SharedCandidateProfileService as CandidateProfileService };
