import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidateAvailabilityInterimInvitesBEApi } from '#api/be/candidate-availability-interim-invites-be-api';

/** For candidates who can’t come on any day of an availability job. */
@Injectable({ providedIn: 'root' })
export class AvailabilityInterimInvitesService {
  private readonly api = inject(CandidateAvailabilityInterimInvitesBEApi);

  rejectAvailabilityInterimInvite(candidateid: number, inviteid: number): Observable<unknown> {
    return this.api.candidateAvailabilityInterimInvitesReject({ candidateid, inviteid });
  }
}
