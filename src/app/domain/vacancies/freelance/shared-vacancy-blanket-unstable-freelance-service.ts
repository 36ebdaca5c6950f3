/*
 * Handles existing unstable freelance vacancies for the active customer and fetches the limits for
 * new ones. Requests go through inFrance, and what comes back is passed on as it is, except that a
 * vacancy gets real dates and an invite's answer is reduced to undefined. The limits are the only
 * state shared between calls, and last as long as this root service.
 */
import { inject, Injectable } from '@angular/core';
import { map, shareReplay, type Observable } from 'rxjs';
import { BlanketUnstableFreelanceVacanciesFRApi } from '#api/fr/blanket-unstable-freelance-vacancies-fr-api';
import type { ApiUnstableLimits } from '#api/fr/models/freelance-vacancies';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { onlyInFrance } from '#domain/country/only-in';
import { toBlanketFreelanceVacancy, type BlanketFreelanceVacancy } from './blanket-freelance-vacancy';

/** Freelance work over a period, at hours that change from week to week. Only France has it: elsewhere each stream ends without a value. */
@Injectable({ providedIn: 'root' })
export class SharedVacancyBlanketUnstableFreelanceService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly apiService = inject(BlanketUnstableFreelanceVacanciesFRApi);
  private readonly inFrance = onlyInFrance();
  /**
   * Holds a stream, not a value, so callers that ask before the answer has come also share the one
   * request.
   */
  private configCache$?: Observable<ApiUnstableLimits>;

  /**
   * Gives the same record type as the stable kind; rosterOf can tell them apart later by whether a
   * roster is present.
   */
  fetchBlanketUnstableFreelanceVacancyById(vacancyid: number): Observable<BlanketFreelanceVacancy> {
    const customerid = this.activeUser.id;
    return this.inFrance(
      this.apiService.customerBlanketUnstableFreelanceVacanciesFRGet({ customerid, vacancyid }),
    ).pipe(map(toBlanketFreelanceVacancy));
  }

  closeBlanketUnstableFreelanceVacancy(vacancyid: number): Observable<unknown> {
    const customerid = this.activeUser.id;
    return this.inFrance(this.apiService.customerBlanketUnstableFreelanceVacanciesFRClose({ customerid, vacancyid }));
  }

  fetchBlanketUnstableFreelanceVacancyRequirementsById(vacancyid: number): Observable<unknown> {
    const customerid = this.activeUser.id;
    return this.inFrance(
      this.apiService.customerBlanketUnstableFreelanceVacanciesFRGetRequirements({ customerid, vacancyid }),
    );
  }

  /** What the backend accepts as period and hours; asked once. */
  fetchBlanketUnstableFreelanceVacancyConfig(): Observable<ApiUnstableLimits> {
    const customerid = this.activeUser.id;
    // ??= keeps the first stream, so the newly read customer id counts only on the first call. The
    // replay sits outside the country check, so an empty outcome is remembered as well.
    this.configCache$ ??= this.inFrance(
      this.apiService.customerBlanketUnstableFreelanceVacancyCreationFRGetValidationConfig({ customerid }),
    ).pipe(shareReplay(1));
    return this.configCache$;
  }

  /**
   * Code that waits for a value to confirm the invite gets none outside France, only the end of
   * the stream.
   */
  inviteCandidateById(vacancyid: number, candidateId: number): Observable<void> {
    return this.inFrance(
      this.apiService.customerBlanketUnstableFreelanceInvitesFRInviteCandidateForVacancy({
        customerid: this.activeUser.id,
        vacancyid,
        customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancyRequest: { candidateId },
      }),
    ).pipe(map(() => undefined));
  }
}
