import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiCandidate } from '#api/core/models/candidates';
import type { ApiPoolSuggestion } from '#api/core/models/customers';
import { SharedCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import { SharedCustomerPoolService } from '#domain/pool/shared-customer-pool-service';

export interface SuggestedMember extends ApiPoolSuggestion {
  readonly candidate: ApiCandidate;
}

/** People near the customer who aren't in the pool yet. */
@Injectable({ providedIn: 'root' })
export class SuggestedPoolMembersService {
  private readonly candidates = inject(SharedCandidateService);
  private readonly pool = inject(SharedCustomerPoolService);

  async getSuggestedPoolMembers(): Promise<SuggestedMember[]> {
    const suggestions = await firstValueFrom(this.pool.getSuggestedCustomerPoolPotentials());
    const ids = suggestions.map(({ candidateId }) => candidateId);
    const candidates = await firstValueFrom(this.candidates.getCandidateBasicList(ids));
    const suggestionById = new Map(suggestions.map((suggestion) => [suggestion.candidateId, suggestion]));
    return candidates.flatMap((candidate) => {
      const suggestion = suggestionById.get(candidate.id);
      return suggestion ? [{ ...suggestion, candidate }] : [];
    });
  }
}
