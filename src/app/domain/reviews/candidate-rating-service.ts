import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiFunctionRating } from '#api/core/models/skills';
import { HttpStatus } from '#core/common/wire/http-status';
import { CandidateRequests } from '#core/common/wire/requests/candidate-requests';
import { BrxService } from '#core/transport/brx-service';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { SharedCustomerRelatedCandidatesService } from '../candidates/shared-customer-related-candidates-service';
import { SharedCandidateRatingsService } from './shared-candidate-ratings-service';

/** The ratings of the signed-in candidate, as promises of answers with a status. */
@Injectable({ providedIn: 'root' })
export class CandidateRatingService extends BrxService {
  private readonly candidates = inject(SharedCustomerRelatedCandidatesService);
  private readonly ratings = inject(SharedCandidateRatingsService);

  async getCandidateFunctionRatings(): Promise<RpcAnswer<{ readonly results: readonly ApiFunctionRating[] }>> {
    return { status: HttpStatus.OK, results: await firstValueFrom(this.ratings.getRatings()) };
  }

  async rateFunction(candidateId: number, functionId: number, score: number, description: string): Promise<RpcAnswer> {
    const rating = { score, description };
    await firstValueFrom(this.candidates.updateCandidateFunctionRating(candidateId, functionId, rating));
    return { status: HttpStatus.OK };
  }

  /** By the legacy road: the REST operation takes no list and could wipe all of them. */
  deleteFunctionRatings(functionIds: readonly number[]): Promise<RpcAnswer> {
    return this.post('candidate', CandidateRequests.DeleteFunctionRatings, { functionIds });
  }
}
