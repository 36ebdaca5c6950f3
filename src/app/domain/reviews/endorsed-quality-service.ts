import { inject, Injectable } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ApiCreated } from '#api/core/models/shared';
import type { ApiEndorsementRequest } from '#api/core/models/skills';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Once } from '#core/transport/once';
import { SharedCandidateEndorsementsService } from './shared-candidate-endorsements-service';

/** The traits that candidates choose for themselves, and those that they vouch for in others. */
@Injectable({ providedIn: 'root' })
export class EndorsedQualityService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(CandidatesCoreApi);
  private readonly endorsements = inject(SharedCandidateEndorsementsService);
  private readonly once = inject(Once);

  updateQualityCandidateTraits(id: number, traitIds: readonly number[]): Observable<unknown> {
    return this.api.candidatesQualityUpdateCandidateTraits({
      id,
      candidatesQualityUpdateCandidateTraitsRequest: { traitIds },
    });
  }

  endorseCandidate(id: number, endorsement: ApiEndorsementRequest): Promise<Partial<ApiCreated>> {
    return this.once.create({
      content: ['endorsement', id],
      details: endorsement,
      isUnique: true,
      send: () =>
        this.api.candidatesQualityCreateCandidateEndorsement({
          id,
          candidatesQualityCreateCandidateEndorsementRequest: endorsement,
        }),
      find: async () => {
        const all = await firstValueFrom(this.endorsements.getCandidateEndorsements(id, 'CandidateEndorsements'));
        return all.filter(({ createdById }) => createdById === this.activeUser.id);
      },
    });
  }
}
