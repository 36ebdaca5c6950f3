import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { VacanciesBEApi } from '#api/be/vacancies-be-api';
import type { ApiGroupedInvite, ApiInvite, ApiInviteDay } from '#api/core/models/vacancies';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { withDates, type WithDates } from '../with-dates';

export type InviteDay = WithDates<ApiInviteDay, 'at'>;
type InDays<T> = Omit<T, 'days'> & { readonly days: readonly InviteDay[] };
export type SharedVacanciesCandidateInvite = InDays<ApiInvite>;
export interface SharedVacanciesCandidateGroupedInvite extends Omit<ApiGroupedInvite, 'invites'> {
  readonly invites: readonly InDays<ApiGroupedInvite['invites'][number]>[];
}

/** The jobs that a candidate is asked for. */
@Injectable({ providedIn: 'root' })
export class SharedVacanciesCandidateInvitesService {
  private readonly api = inject(VacanciesBEApi);

  getGroupedInvitesByCandidateId(candidateid: number): Observable<SharedVacanciesCandidateGroupedInvite[]> {
    return this.api
      .candidateInvitesBEGetGroupedInvites({ candidateid })
      .pipe(map((groups) => groups.map((group) => ({ ...group, invites: group.invites.map(inDays) }))));
  }

  getInvitesByCandidateIdAndDateRange(
    candidateid: number,
    { from, to }: { readonly from: Date; readonly to: Date },
  ): Observable<SharedVacanciesCandidateInvite[]> {
    return this.api
      .candidateInvitesBEGetInvites({
        candidateid,
        from: dateTimeToDateString(from),
        to: dateTimeToDateString(to),
      })
      .pipe(map((invites) => invites.map(inDays)));
  }

  /** Has the backend look for more. */
  findInvitesByCandidateId(candidateid: number): Observable<unknown> {
    return this.api.candidateInvitesFind({ candidateid });
  }
}

function inDays<T extends { readonly days: readonly ApiInviteDay[] }>(invite: T): InDays<T> {
  return { ...invite, days: invite.days.map((day) => withDates(day, 'at')) };
}
