import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import { LegalValidationsCoreApi } from '#api/core/legal-validations-core-api';
import type { ApiBasicSubfunction, ApiSubfunctionRules } from '#api/core/models/customers';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';

/** The work that people do for a customer. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerSubfunctionsService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly customers = inject(CustomersCoreApi);
  private readonly legalValidations = inject(LegalValidationsCoreApi);

  getCustomerSubfunctionBasic(id: number, sf: number): Observable<ApiBasicSubfunction> {
    return this.customers.customersSubfunctionsGetBasicByCustomerAndId({ id, sf });
  }

  /** On which days the law lets adults and minors do it. */
  getValidationConfigForCustomerSubfx(subfunctionid: number): Observable<ApiSubfunctionRules> {
    return this.legalValidations.validationConfigGetConfigForCustomerAndSubfunction({
      customerid: this.activeUser.id,
      subfunctionid,
    });
  }
}
