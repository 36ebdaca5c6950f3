import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { ContractsCoreApi } from '#api/core/contracts-core-api';

/** Whether somebody knows a company from work. */
@Injectable({ providedIn: 'root' })
export class JobCriteriaService {
  private readonly api = inject(ContractsCoreApi);

  isFirstTimeWithCustomer(customerid: number, candidateid: number): Observable<boolean> {
    return this.api
      .contractStatisticsGetNumberOfWorkedContracts({ customerid, candidateid })
      .pipe(map((count) => Number(count) === 0));
  }
}
