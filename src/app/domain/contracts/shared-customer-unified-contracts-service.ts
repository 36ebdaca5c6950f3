import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import type { ApiCancelRequest, ApiContractComponent, ApiEditRequestState } from '#api/core/models/contracts';
import { ContractsFRApi } from '#api/fr/contracts-fr-api';
import { FixedFreelanceContractsFRApi } from '#api/fr/fixed-freelance-contracts-fr-api';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { onlyInFrance } from '../country/only-in';
import { toFreelanceComponent, type FreelanceComponent } from './freelance-component';

/** The freelance work that a French customer has planned, with the changes that candidates have yet to agree to. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerUnifiedContractsService {
  private readonly api = inject(ContractsFRApi);
  private readonly fixedFreelanceContractsApi = inject(FixedFreelanceContractsFRApi);
  private readonly inFrance = onlyInFrance();

  getUnifiedCustomerContracts(customerid: number, from: Date, to: Date): Observable<FreelanceComponent[]> {
    const period = { from: dateTimeToDateString(from), to: dateTimeToDateString(to) };
    return this.inFrance(this.api.customerContractsGetContractComponents({ customerid, ...period })).pipe(
      // Temp work stands in the same list, in another form.
      map((components) => components.filter(isFixedFreelance).map(toFreelanceComponent)),
    );
  }

  getCustomerEditRequests(customerid: number): Observable<ApiEditRequestState[]> {
    return this.inFrance(this.api.customerContractDayEditRequestsGetPendingEditRequestsForCustomer({ customerid }));
  }

  getCustomerCancelRequests(customerid: number): Observable<ApiCancelRequest[]> {
    return this.inFrance(
      this.api.customerContractCancelRequestsFindPendingContractCancelRequestsForCandidate({ customerid }),
    );
  }

  revokeCustomerCancelRequest(customerid: number, cancelrequestid: number): Observable<unknown> {
    return this.inFrance(
      this.fixedFreelanceContractsApi.customerFixedFreelanceContractCancelRequestFRRevokeCancelRequest({
        customerid,
        cancelrequestid,
      }),
    );
  }

  revokeCustomerEditRequest(customerid: number, contractdayid: number): Observable<unknown> {
    return this.inFrance(
      this.fixedFreelanceContractsApi.customerFixedFreelanceContractEditFRRevokeEditRequest({
        customerid,
        contractdayid,
      }),
    );
  }
}

const isFixedFreelance = ({ contractType }: ApiContractComponent) => contractType === 'FixedFreelance';
