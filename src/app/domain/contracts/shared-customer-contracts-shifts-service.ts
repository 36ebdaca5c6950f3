import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { ContractsCoreApi } from '#api/core/contracts-core-api';
import type { ApiNotWorkedInfo } from '#api/core/models/contracts';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { readByIds } from '../read-by-ids';

/** Days of freelance work on which nobody worked. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerContractsShiftsService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(ContractsCoreApi);

  /** Why nobody worked on these days. */
  fetchContractNotWorkedInfo(contractDayIds: readonly number[]): Observable<ApiNotWorkedInfo[]> {
    return readByIds(contractDayIds, (contractdayids) =>
      this.api.customerContractNotWorkedInfoGetContractNotWorkedInfoByContractDays({
        customerid: this.activeUser.id,
        contractdayids,
      }),
    );
  }
}
