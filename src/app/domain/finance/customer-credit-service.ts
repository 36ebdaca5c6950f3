import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { FinanceCoreApi } from '#api/core/finance-core-api';

/** The euros that a customer has open, which pay before the customer does. */
@Injectable({ providedIn: 'root' })
export class CustomerCreditService {
  private readonly api = inject(FinanceCoreApi);

  getCustomerOpenCredit(customerid: number): Observable<number> {
    return this.api.customerCreditGetCredit({ customerid }).pipe(map(({ credit }) => credit));
  }

  addCustomerCreditThroughDiscount(customerid: number, discountid: number): Observable<void> {
    return this.api.customerCreditAddCreditThroughDiscount({ customerid, discountid }).pipe(map(() => undefined));
  }
}
