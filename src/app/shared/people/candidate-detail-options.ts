import { inject, Injectable } from '@angular/core';
import { type Observable, of } from 'rxjs';
import type { ApiSocialAccount } from '#api/core/models/skills';
import { isContactAllowed } from '#core/common/work/pool-members';
import type { ApiPoolMemberType } from '#core/common/wire/rest-models/pool-models';
import { SharedCandidateSocialsService } from '#domain/profile/shared-candidate-socials-service';

/** What a customer may see of a candidate. */
@Injectable({ providedIn: 'root' })
export class CandidateDetailOptions {
  private readonly socialsService = inject(SharedCandidateSocialsService);

  getSocials(
    poolType: ApiPoolMemberType | undefined,
    allActivitiesDisallowed: boolean,
    hasContractWithCustomer: boolean,
    candidateId: number,
  ): Observable<ApiSocialAccount[]> {
    return isContactAllowed(poolType, allActivitiesDisallowed, hasContractWithCustomer)
      ? this.socialsService.getSocials(candidateId)
      : of([]);
  }
}
