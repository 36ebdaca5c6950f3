/*
 * Reads and closes stable freelance vacancies, invites candidates to them and fetches the limits
 * for new ones. Each request is made for the active user as customer and wrapped in inFrance, so
 * callers need no country check but must cope with a stream that ends empty. Only the limits are
 * kept for later calls; vacancies are requested anew each time.
 */
import { inject, Injectable } from '@angular/core';
import { map, shareReplay, type Observable } from 'rxjs';
import { BlanketStableFreelanceVacanciesFRApi } from '#api/fr/blanket-stable-freelance-vacancies-fr-api';
import type { ApiStableLimits } from '#api/fr/models/freelance-vacancies';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { onlyInFrance } from '#domain/country/only-in';
import { toBlanketFreelanceVacancy, type BlanketFreelanceVacancy } from './blanket-freelance-vacancy';

/** Freelance work over a period, at the same hours each week. Only France has it: elsewhere each stream ends without a value. */
@Injectable({ providedIn: 'root' })
export class SharedVacancyBlanketStableFreelanceService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly apiService = inject(BlanketStableFreelanceVacanciesFRApi);
  private readonly inFrance = onlyInFrance();
  /**
   * Stays undefined until the limits are first asked for, then holds the shared stream rather than
   * the limits themselves.
   */
  private configCache$?: Observable<ApiStableLimits>;

  /**
   * The mapping comes after the country check, so an empty stream passes through without reaching
   * it.
   */
  fetchBlanketStableFreelanceVacancyById(vacancyid: number): Observable<BlanketFreelanceVacancy> {
    const customerid = this.activeUser.id;
    return this.inFrance(this.apiService.customerBlanketStableFreelanceVacanciesFRGet({ customerid, vacancyid })).pipe(
      map(toBlanketFreelanceVacancy),
    );
  }

  closeBlanketStableFreelanceVacancy(vacancyid: number): Observable<unknown> {
    const customerid = this.activeUser.id;
    return this.inFrance(this.apiService.customerBlanketStableFreelanceVacanciesFRClose({ customerid, vacancyid }));
  }

  fetchBlanketStableFreelanceVacancyRequirementsById(vacancyid: number): Observable<unknown> {
    const customerid = this.activeUser.id;
    return this.inFrance(
      this.apiService.customerBlanketStableFreelanceVacanciesFRGetRequirements({ customerid, vacancyid }),
    );
  }

  /** What the backend accepts as period and hours; asked once. */
  fetchBlanketStableFreelanceVacancyConfig(): Observable<ApiStableLimits> {
    const customerid = this.activeUser.id;
    // The stream is built on the first call only, with the customer id of that moment.
    // shareReplay(1) hands the last value to later subscribers without a new request; without it
    // each subscription would run the source again.
    this.configCache$ ??= this.inFrance(
      this.apiService.customerBlanketStableFreelanceVacancyCreationFRGetValidationConfig({ customerid }),
    ).pipe(shareReplay(1));
    return this.configCache$;
  }

  /**
   * The answer's content is dropped: undefined tells that the invite went through, while an empty
   * stream means that nothing was done.
   */
  inviteCandidateById(vacancyid: number, candidateId: number): Observable<void> {
    return this.inFrance(
      this.apiService.customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancy({
        customerid: this.activeUser.id,
        vacancyid,
        customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancyRequest: { candidateId },
      }),
    ).pipe(map(() => undefined));
  }
}
