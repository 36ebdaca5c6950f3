/*
 * Reads blanket vacancies for the active user as a candidate and sends the answer to an invite.
 * The two single reads differ only in how they find the invite; both then go through withVacancy,
 * which fetches the vacancy that the invite names. The list read gets its vacancies straight from
 * the invite numbers.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable, switchMap } from 'rxjs';
import { BlanketVacanciesFRApi } from '#api/fr/blanket-vacancies-fr-api';
import type {
  ApiBlanketInvite,
  ApiBlanketVacancyForCandidate,
  ApiInvitedBlanketVacancy,
} from '#api/fr/models/blanket-invites';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';

/**
 * The invite comes first, its vacancy second.
 */
type Invited = readonly [ApiBlanketInvite, ApiBlanketVacancyForCandidate];

/** Regular work that a candidate is invited to. */
@Injectable({ providedIn: 'root' })
export class CandidateBlanketVacancyService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(BlanketVacanciesFRApi);

  getByInvite(invite: number): Observable<Invited> {
    return this.withVacancy(this.api.candidatesBlanketInviteFindById({ id: this.activeUser.id, invite }));
  }

  getByApplication(application: number): Observable<Invited> {
    return this.withVacancy(this.api.candidatesBlanketApplicationGetById({ id: this.activeUser.id, application }));
  }

  /** Those that are gone are left out. */
  getByInvites(invites: readonly number[]): Observable<readonly ApiInvitedBlanketVacancy[]> {
    // Expired vacancies are dropped here, so the result can be shorter than the input, or empty.
    return this.api
      .candidatesBlanketVacancyFRGetVacancyByInviteIds({ id: this.activeUser.id, requestBody: [...invites] })
      .pipe(map((vacancies) => vacancies.filter(({ isExpired }) => !isExpired)));
  }

  private withVacancy(invite$: Observable<ApiBlanketInvite>): Observable<Invited> {
    // The vacancy request needs vacancyId from the invite, so the two run in turn; an error in
    // either one ends the stream.
    return invite$.pipe(
      switchMap((invite) =>
        this.api
          .candidatesBlanketVacancyFRFindById({ id: this.activeUser.id, vacancy: invite.vacancyId })
          .pipe(map((vacancy) => [invite, vacancy] as const)),
      ),
    );
  }

  /**
   * Here id is the caller's argument, not the active user's id as in the reads.
   */
  accept(id: number): Observable<unknown> {
    return this.api.blanketInviteAcceptVacancy({ id });
  }

  reject(id: number): Observable<unknown> {
    return this.api.blanketInviteRejectVacancy({ id });
  }
}
