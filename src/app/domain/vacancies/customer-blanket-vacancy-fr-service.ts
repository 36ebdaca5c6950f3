/*
 * Reads, closes and edits the active customer's blanket vacancies and starts invites for them. A
 * vacancy that is read passes through one mapping function, which turns the API's dates into Date
 * objects. The other methods hand back the API's answer as it comes, and no vacancy is kept here,
 * so a change shows only when the vacancy is read again.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { BlanketVacanciesFRApi } from '#api/fr/blanket-vacancies-fr-api';
import type { ApiBlanketWork } from '#api/fr/models/blanket-work';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import type { DateValue } from '#core/common/dates/dates';
import { parseApiDate } from '#core/common/dates/dates';
import type { BlanketRoster } from './blanket-job';

/** A vacancy for regular work over a period. */
export interface CustomerBlanketVacancy extends Omit<ApiBlanketWork, 'from' | 'to' | 'roster'> {
  readonly id: number;
  readonly from: Date;
  readonly to: Date;
  /** Until when candidates can be found for it. */
  readonly expires: Date | null;
  /**
   * The API's own roster type is omitted above so that this one can take its place.
   */
  readonly roster: BlanketRoster;
  readonly description?: string;
  readonly requiredPeople?: number;
  readonly languageIds?: readonly number[];
  readonly customerSubfunctionId?: number;
}

/** Regular work that the customer offers. */
@Injectable({ providedIn: 'root' })
export class CustomerBlanketVacancyFrService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly frApi = inject(BlanketVacanciesFRApi);

  getBlanketVacancy(vacancy: number): Observable<CustomerBlanketVacancy> {
    return this.frApi
      .customersBlanketVacancyFRFindById({ id: this.activeUser.id, vacancy })
      .pipe(map(mapCustomerBlanketVacancyFromServerFormat));
  }

  closeBlanketVacancy(vacancy: number): Observable<unknown> {
    return this.frApi.customersBlanketVacancyCloseVacancy({ id: this.activeUser.id, vacancy });
  }

  /**
   * The customer comes from the caller here, not from the active user as in the other methods.
   */
  inviteAll(vacancyid: number, customerid: number): Observable<unknown> {
    return this.frApi.blanketVacancyInviteFindCandidatesForBlanketVacancy({ vacancyid, customerid });
  }

  /**
   * Only the description goes into the request body.
   */
  updateBlanketVacancyDescription(vacancy: number, description: string): Observable<unknown> {
    return this.frApi.customersBlanketVacancyUpdateVacancy({
      id: this.activeUser.id,
      vacancy,
      customersBlanketVacancyUpdateVacancyRequest: { description },
    });
  }
}

function mapCustomerBlanketVacancyFromServerFormat(vacancy: ApiBlanketWork): CustomerBlanketVacancy {
  // A missing or null value ends as null below, so parseApiDate is called only when there is
  // something to parse.
  const expires = vacancy['expires'] as DateValue | null | undefined;
  // The spread has to come first: the parsed dates after it replace the raw ones. The roster is
  // only cast, so its shape is not checked at run time.
  return {
    ...vacancy,
    from: parseApiDate(vacancy.from),
    to: parseApiDate(vacancy.to),
    expires: expires ? parseApiDate(expires) : null,
    roster: vacancy.roster as BlanketRoster,
  };
}
