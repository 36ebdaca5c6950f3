import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ApiCommunicationSettings } from '#api/core/models/accounts';

export type { ApiCommunicationSettings as UserCommunicationsSettings };

/** What a candidate wants to hear, and when. */
@Injectable({ providedIn: 'root' })
export class CandidateCommunicationsService {
  private readonly api = inject(CandidatesCoreApi);

  getCandidateCommunicationsSettings(id: number): Observable<ApiCommunicationSettings> {
    return this.api.candidatesSettingsGetCommunicationSettings({ id });
  }

  updateCandidateCommunicationsSettings(id: number, settings: ApiCommunicationSettings): Observable<unknown> {
    return this.api.candidatesSettingsUpdateCommunicationSettings({ id, updateUserCommunicationsRequest: settings });
  }
}
