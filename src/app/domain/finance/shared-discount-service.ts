import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { FinanceCoreApi } from '#api/core/finance-core-api';
import type { ApiDiscount } from '#api/core/models/finance';
import { parseApiDate } from '#core/common/dates/dates';

export interface Discount extends Omit<ApiDiscount, 'availablefrom' | 'availableuntil'> {
  readonly availablefrom: Date;
  readonly availableuntil: Date;
}

/** Codes that take something off a payment. */
@Injectable({ providedIn: 'root' })
export class SharedDiscountService {
  private readonly api = inject(FinanceCoreApi);

  getAllDiscounts(): Observable<Discount[]> {
    const toDate = (text: string | null | undefined) => (text ? parseApiDate(text) : new Date());
    return this.api.discountsGetAll().pipe(
      map((discounts) =>
        discounts.map((discount) => ({
          ...discount,
          availablefrom: toDate(discount.availablefrom),
          availableuntil: toDate(discount.availableuntil),
        })),
      ),
    );
  }

  createDiscount(discountCreateRequest: object): Observable<unknown> {
    return this.api.discountsCreate({ discountCreateRequest });
  }

  updateDiscount(discountid: number, discountUpdateRequest: object): Observable<unknown> {
    return this.api.discountsUpdate({ discountid, discountUpdateRequest });
  }

  deleteDiscount(discountid: number): Observable<unknown> {
    return this.api.discountsDelete({ discountid });
  }

  /** Fails when the code gives this customer nothing. */
  findDiscountByCustomerAndCode(customerid: number, code: string): Observable<ApiDiscount> {
    return this.api.customerDiscountFindByCode({ customerid, code });
  }
}
