import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import type { ApiBasicSubfunction } from '#api/core/models/customers';
import { readByIds } from '../read-by-ids';

/** The work that people do for customers, as candidates see it. */
@Injectable({ providedIn: 'root' })
export class CandidateCustomerSubfunctionService {
  private readonly api = inject(CustomersCoreApi);

  getCustomerSubfunctions(ids: readonly number[]): Observable<ApiBasicSubfunction[]> {
    return readByIds(ids, (known) => this.api.customersSubfunctionsGetBasicByIds({ requestBody: known }));
  }
}
