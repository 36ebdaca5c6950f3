import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ValueOf } from '#core/common/values/value-of';

export const SocialNetworks = { LinkedIn: 'linkedIn' } as const;
export type SocialNetworks = ValueOf<typeof SocialNetworks>;

export interface CandidateSocialNetwork {
  readonly candidateId?: number;
  readonly url: string;
  readonly social: SocialNetworks;
}

/** Where else candidates show themselves. */
@Injectable({ providedIn: 'root' })
export class SocialNetworkService {
  private readonly api = inject(CandidatesCoreApi);

  getSocialNetworks(id: number): Observable<CandidateSocialNetwork[]> {
    return this.api
      .candidateSocialsFindCandidateSocials({ id })
      .pipe(map((networks) => networks.map((network) => ({ ...network, social: SocialNetworks.LinkedIn }))));
  }

  updateSocialNetworks(id: number, networks: readonly CandidateSocialNetwork[]): Observable<unknown> {
    return this.api.candidateSocialsSaveCandidateSocials({
      id,
      candidateSocialsFindCandidateSocials200ResponseInner: networks,
    });
  }
}
