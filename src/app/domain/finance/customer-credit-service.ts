import { inject, Injectable, signal } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { FinanceCoreApi } from '#api/core/finance-core-api';
import { quietly } from '#core/errors/quietly';
import { look } from '#core/transport/once';

/** The euros that a customer has open, which pay before the customer does. */
@Injectable({ providedIn: 'root' })
export class CustomerCreditService {
  private readonly api = inject(FinanceCoreApi);
  /** What the customer reads of it beside a payment. */
  readonly shown = signal(0);

  getCustomerOpenCredit(customerid: number): Observable<number> {
    return this.api.customerCreditGetCredit({ customerid }).pipe(map(({ credit }) => credit));
  }

  /** Another payment may have used it up since. What this one doesn't need of it changes no price. */
  async isLessThanShown(customerid: number, toPay = Infinity): Promise<boolean> {
    const shown = this.shown();
    if (!shown) return false;
    const credit = await quietly(look(() => this.getCustomerOpenCredit(customerid)));
    if (credit === undefined) return false;
    this.shown.set(credit);
    return credit < Math.min(shown, toPay);
  }

  addCustomerCreditThroughDiscount(customerid: number, discountid: number): Observable<void> {
    return this.api.customerCreditAddCreditThroughDiscount({ customerid, discountid }).pipe(map(() => undefined));
  }
}
