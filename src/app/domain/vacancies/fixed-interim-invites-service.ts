import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidateInterimVacanciesBEApi } from '#api/be/candidate-interim-vacancies-be-api';

/** For candidates who don’t want a temp job on certain days, or several of the same kind. */
@Injectable({ providedIn: 'root' })
export class FixedInterimInvitesService {
  private readonly api = inject(CandidateInterimVacanciesBEApi);

  rejectFixedInterimInvite(candidateid: number, inviteid: number): Observable<unknown> {
    return this.api.candidateFixedInterimInvitesReject({ candidateid, inviteid });
  }

  rejectGroupedFixedInterimInvite(candidateid: number, inviteIds: readonly number[]): Observable<unknown> {
    return this.api.candidateFixedInterimInvitesRejectMultiple({ candidateid, requestBody: inviteIds });
  }
}
