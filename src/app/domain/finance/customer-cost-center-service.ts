import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { FinanceBEApi } from '#api/be/finance-be-api';
import type { ApiCostCenter, ApiCostCenterRequest } from '#api/be/models/customers';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import { onlyIn } from '../country/only-in';
import { withDates, type WithDates } from '../with-dates';

export type NewCostCenter = WithDates<ApiCostCenterRequest, 'validFrom' | 'validTo'>;
export type CostCenter = WithDates<ApiCostCenter, 'validFrom' | 'validTo'>;

/** The cost centres of the customer, a Belgian matter. */
@Injectable({ providedIn: 'root' })
export class CustomerCostCenterService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(FinanceBEApi);

  getAllCostCentersForCustomer(costcenterids?: readonly number[]): Observable<CostCenter[]> {
    return this.inBelgium(
      this.api
        .customerCostCenterBEGetCostCenters({ customerid: this.activeUser.id, costcenterids })
        .pipe(map((costCenters) => costCenters.map((one) => withDates(one, 'validFrom', 'validTo')))),
    );
  }

  addCostCenter(costCenter: NewCostCenter): Observable<unknown> {
    const customerCostCenterCreateRequest = toRequest(costCenter);
    return this.inBelgium(
      this.api.customerCostCenterBEAddCostCenter({ customerid: this.activeUser.id, customerCostCenterCreateRequest }),
    );
  }

  updateCostCenter(costcenterid: number, costCenter: NewCostCenter): Observable<unknown> {
    const customerCostCenterUpdateRequest = toRequest(costCenter);
    return this.inBelgium(
      this.api.customerCostCenterBEEditCostCenter({
        customerid: this.activeUser.id,
        costcenterid,
        customerCostCenterUpdateRequest,
      }),
    );
  }

  deleteCostCenter(costcenterid: number): Observable<unknown> {
    return this.inBelgium(
      this.api.customerCostCenterBEDeleteCostCenter({ customerid: this.activeUser.id, costcenterid }),
    );
  }

  getCustomerCostCenterHires(hireids: readonly number[]): Observable<unknown> {
    return this.inBelgium(this.api.hireCostCenterBEGetCostCentersForHires({ customerid: this.activeUser.id, hireids }));
  }

  getCustomerCostCenterForHire(hireid: number): Observable<unknown> {
    return this.inBelgium(this.api.hireCostCenterBEGetCostCentersForHire({ customerid: this.activeUser.id, hireid }));
  }

  private inBelgium<T>(request: Observable<T>): Observable<T> {
    return onlyIn(Country.Belgium, this.activeUser, request);
  }
}

/** Written out as moments: a date left to JSON would travel as its day. */
function toRequest(costCenter: NewCostCenter): ApiCostCenterRequest {
  const { validFrom, validTo } = costCenter;
  return { ...costCenter, validFrom: validFrom.toISOString(), validTo: validTo?.toISOString() ?? null };
}
