import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map, type Observable } from 'rxjs';
import { CandidateReviewsCoreApi } from '#api/core/candidate-reviews-core-api';
import type { ApiReview } from '#api/core/models/reviews';
import type { ApiCreated } from '#api/core/models/shared';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Once } from '#core/transport/once';
import {
  hasSameStars,
  toCandidateReview,
  toCandidateReviewEntries,
  toCandidateReviewRequest,
} from './candidate-review';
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
  private readonly once = inject(Once);

  getCandidateReviews(id: number): Observable<CandidateReviewEntry[]> {
    return this.api.candidatesReviewsGetReview({ id }).pipe(map(toCandidateReviewEntries));
  }

  getCandidateReviewsByNegotiationId(id: number, negotiationid: number): Observable<ApiReview> {
    return this.api.candidatesReviewsGetReviewByNegotiation({ id, negotiationid });
  }

  /** The customer's own opinion. Without an id in the answer it was not stored. */
  postCandidateReview({ candidateId, functionId, review }: NewReview): Promise<Partial<ApiCreated>> {
    const candidateReviewCreationRequest = toCandidateReviewRequest(this.activeUser.id, functionId, review);
    return this.once.create({
      content: ['review', candidateId, functionId],
      details: review,
      send: () =>
        this.api.candidatesReviewsCreatorCreateReview({ candidateid: candidateId, candidateReviewCreationRequest }),
      find: async () => {
        const all = await firstValueFrom(this.api.candidatesReviewsGetReview({ id: candidateId }));
        const own = all.filter((one) => one.customerId === this.activeUser.id && one.functionId === functionId);
        // A colleague may have given other stars.
        return own.map((one) => ({ ...one, isOther: !hasSameStars(toCandidateReview(one), review) }));
      },
    });
  }
}
