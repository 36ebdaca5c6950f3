import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ApiPlanningAvailability, ApiPlanningState, ApiWeekPlanning } from '#api/core/models/blanket-work';
import { BlanketContractsFRApi } from '#api/fr/blanket-contracts-fr-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';

/** Which days of a week people work under their contracts for regular work. 202612 is the twelfth week of 2026. */
@Injectable({ providedIn: 'root' })
export class BlanketPlanningService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(BlanketContractsFRApi);

  getPlannings(yearweek: number): Observable<ApiPlanningState[]> {
    return this.api.customerBlanketContractPlanningsFindPlanningsByCustomerAndYearweek({
      customerid: this.activeUser.id,
      yearweek,
    });
  }

  getAvailabilities(id: number, yearweek: number): Observable<ApiPlanningAvailability[]> {
    return this.api.customerBlanketContractPlanningsGetAvailabilitiesForCandidates({
      customerid: this.activeUser.id,
      id,
      yearweek,
    });
  }

  createPlanning(id: number, yearweek: number, planning: ApiWeekPlanning): Observable<unknown> {
    return this.api.customerBlanketContractPlanningsCreatePlanning({
      customerid: this.activeUser.id,
      id,
      yearweek,
      customerBlanketContractPlanningsCreatePlanningRequest: planning,
    });
  }
}
