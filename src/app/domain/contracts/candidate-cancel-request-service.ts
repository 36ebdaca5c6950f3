import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { ContractsCoreApi } from '#api/core/contracts-core-api';
import type { ApiCancelRequest } from '#api/core/models/contracts';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';

/** Days that a customer wants to call off. */
@Injectable({ providedIn: 'root' })
export class CandidateCancelRequestService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(ContractsCoreApi);

  getCancelRequestById(cancelrequestid: number): Observable<ApiCancelRequest> {
    return this.api.candidateContractCancelRequestsFindContractCancelRequest({
      candidateid: this.activeUser.id,
      cancelrequestid,
    });
  }
}
