import { inject, Injectable } from '@angular/core';
import { throwError, type Observable } from 'rxjs';
import { FinanceFRApi } from '#api/fr/finance-fr-api';
import type { ApiFinanceState } from '#api/fr/models/invoices';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import { onlyIn } from '../country/only-in';

/** Whether a customer can pay freelancers, whom only France has. */
@Injectable({ providedIn: 'root' })
export class CustomerFreelanceFinanceService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(FinanceFRApi);

  getCustomerFreelanceFinanceState(customerid: number): Observable<ApiFinanceState> {
    if (!Object.values(Country).includes(this.activeUser.country))
      return throwError(() => new Error('Country does not exist for CustomersFreelanceFinance'));
    const request = this.api.customersFreelanceFinanceStateFRGetFinanceStateByCustomerId({ customerid });
    return onlyIn(Country.France, this.activeUser, request);
  }
}
