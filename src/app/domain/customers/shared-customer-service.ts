import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { CustomersBEApi } from '#api/be/customers-be-api';
import type { ApiBasicSubfunction, ApiCustomer, ApiCustomerSummary, ApiJobSheet } from '#api/core/models/customers';
import { readByIds } from '../read-by-ids';

/** Customers and the work at their places, as others see them. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerService {
  private readonly api = inject(CustomersBEApi);

  get(id: number): Observable<ApiCustomer> {
    return this.api.customersBEGet({ id });
  }

  getList(ids: readonly number[]): Observable<ApiCustomerSummary[]> {
    return readByIds(ids, (known) => this.api.customersBEListByIds({ listBasicCustomerRequest: { ids: known } }));
  }

  getSubfunctionById(id: number, customerSubfunctionId: number): Observable<ApiJobSheet | undefined> {
    return this.api
      .customersSubfunctionsGetByIds({ id, requestBody: [customerSubfunctionId] })
      .pipe(map(([jobSheet]) => jobSheet));
  }

  getCustomerSubfunctionsByCustomerIdAndIds(id: number, ids: readonly number[]): Observable<ApiBasicSubfunction[]> {
    return readByIds(ids, (known) =>
      this.api.customersSubfunctionsGetBasicByCustomerAndIds({ id, requestBody: known }),
    );
  }

  getCustomerSubfunctionsAsCandidateByIds(ids: readonly number[]): Observable<ApiBasicSubfunction[]> {
    return readByIds(ids, (known) => this.api.customersSubfunctionsGetBasicByIds({ requestBody: known }));
  }
}
