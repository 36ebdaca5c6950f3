import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import type { ApiCancelRequest, ApiEditRequestState } from '#api/core/models/contracts';
import { ContractsFRApi } from '#api/fr/contracts-fr-api';
import { FixedFreelanceContractsFRApi } from '#api/fr/fixed-freelance-contracts-fr-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { onlyIn } from '../country/only-in';
import { toFreelanceComponent, type FreelanceComponent } from './freelance-component';

/** The work that a French customer has planned, with the changes that candidates have yet to agree to. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerUnifiedContractsService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(ContractsFRApi);
  private readonly fixedFreelanceContractsApi = inject(FixedFreelanceContractsFRApi);

  getUnifiedCustomerContracts(customerid: number, from: Date, to: Date): Observable<FreelanceComponent[]> {
    const period = { from: dateTimeToDateString(from), to: dateTimeToDateString(to) };
    return this.inFrance(this.api.customerContractsGetContractComponents({ customerid, ...period })).pipe(
      map((components) => components.map(toFreelanceComponent)),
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

  private inFrance<T>(request: Observable<T>): Observable<T> {
    return onlyIn(Country.France, this.activeUser, request);
  }
}
