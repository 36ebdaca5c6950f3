import { inject, Injectable } from '@angular/core';
import { filter, type Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ApiEducation, ApiEducations } from '#api/core/models/educations';
import { isNotNull } from '#core/common/values/values';
import { optionalReadResult } from '#core/transport/rest-results';

/** For the profile that customers read. `CandidatesEducationService` has the names as well, and changes them. */
@Injectable({ providedIn: 'root' })
export class SharedCandidateEducationService {
  private readonly api = inject(CandidatesCoreApi);

  getEducation(candidateid: number): Observable<ApiEducations> {
    return this.api.candidatesEducationsGetCandidatesEducations({ candidateid });
  }

  /** Ends without a value for somebody who has none. */
  getMostRelevantEducation(candidateid: number): Observable<ApiEducation> {
    return this.api.candidatesEducationsGetMostRelevant({ candidateid }).pipe(optionalReadResult(), filter(isNotNull));
  }
}
