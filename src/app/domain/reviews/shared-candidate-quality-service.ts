import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { CandidateReviewsCoreApi } from '../../api/core/candidate-reviews-core-api';
import type { ApiReview } from '../../api/core/models/reviews';
import type { ApiCreated } from '../../api/core/models/shared';
import { BX_ACTIVE_USER } from '../../core/app-context/active-user';
import { toCandidateReviewEntries, toCandidateReviewRequest } from './candidate-review';
import type { CandidateReview, CandidateReviewEntry } from './candidate-review';

interface NewReview {
  readonly candidateId: number;
  readonly functionId: number;
  readonly review: CandidateReview;
}

/** What customers write about candidates. */
@Injectable({ providedIn: 'root' })
export class SharedCandidateQualityService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(CandidateReviewsCoreApi);

  getCandidateReviews(id: number): Observable<CandidateReviewEntry[]> {
    return this.api.candidatesReviewsGetReview({ id }).pipe(map(toCandidateReviewEntries));
  }

  getCandidateReviewsByNegotiationId(id: number, negotiationid: number): Observable<ApiReview> {
    return this.api.candidatesReviewsGetReviewByNegotiation({ id, negotiationid });
  }

  /** The customer's own opinion. Without an id in the answer it was not stored. */
  postCandidateReview({ candidateId, functionId, review }: NewReview): Observable<Partial<ApiCreated>> {
    return this.api.candidatesReviewsCreatorCreateReview({
      candidateid: candidateId,
      candidateReviewCreationRequest: toCandidateReviewRequest(this.activeUser.id, functionId, review),
    });
  }
}
