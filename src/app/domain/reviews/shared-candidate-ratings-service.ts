import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ApiFunctionRating } from '#api/core/models/skills';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { SharedCustomerRelatedCandidatesService } from '../candidates/shared-customer-related-candidates-service';

/** How good candidates say they are at functions. */
@Injectable({ providedIn: 'root' })
export class SharedCandidateRatingsService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(CandidatesCoreApi);
  private readonly candidates = inject(SharedCustomerRelatedCandidatesService);

  getRatings(id = this.activeUser.id): Observable<ApiFunctionRating[]> {
    return this.api.candidatesRatingFindByCandidate({ id });
  }

  saveFunctionRating(functionId: number, score: number, description?: string | null): Observable<unknown> {
    return this.candidates.updateCandidateFunctionRating(this.activeUser.id, functionId, { score, description });
  }
}
