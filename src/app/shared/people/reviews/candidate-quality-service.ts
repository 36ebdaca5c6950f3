import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { type Enriched, enrichTogether } from '#domain/enrichment/enrich-with';
import { enrichAllWithCustomer, type WithCustomer } from '#domain/enrichment/enrich-with-customer';
import { enrichAllWithFunction } from '#domain/enrichment/enrich-with-function';
import { FunctionsService } from '#domain/master-data/shared-functions-service';
import type { CandidateReview, CandidateReviewEntry } from '#domain/reviews/candidate-review';
import { SharedCandidateQualityService } from '#domain/reviews/shared-candidate-quality-service';
import type { ReviewCardData } from './review-card';

type EnrichedReview = Enriched<WithCustomer<CandidateReviewEntry>, 'enrichedFunction', { readonly name: string }>;

/** What customers wrote about a candidate's work. The screen that shows it provides it. */
@Injectable()
export class CandidateQualityService {
  private readonly customers = inject(SharedCustomerService);
  private readonly functions = inject(FunctionsService);
  private readonly qualityService = inject(SharedCandidateQualityService);

  getCandidateReviews(candidateId: number): Observable<EnrichedReview[]> {
    return this.qualityService
      .getCandidateReviews(candidateId)
      .pipe(enrichTogether(enrichAllWithCustomer(this.customers), enrichAllWithFunction(this.functions)));
  }

  mapCandidateReviewsToReviewCards(reviews: readonly EnrichedReview[]): ReviewCardData[] {
    return reviews.map(({ workedAt, score, feedback, enrichedCustomerBasicInfo: customer, enrichedFunction }) => ({
      shiftDate: workedAt ?? null,
      functionName: enrichedFunction?.name ?? '',
      avatarTitle: customer?.name ?? '',
      avatarUrl: customer?.logoUrl ?? '',
      score,
      feedback: feedback ?? '',
      hasFutureContract: false,
    }));
  }

  postCandidateReview(candidateId: number, functionId: number, review: CandidateReview) {
    return this.qualityService.postCandidateReview({ candidateId, functionId, review });
  }
}
