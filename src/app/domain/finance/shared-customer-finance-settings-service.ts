import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { FinanceBEApi } from '#api/be/finance-be-api';
import type { ApiFinanceSettings } from '#api/be/models/customers';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import { onlyIn } from '../country/only-in';

/** Cost centres and order numbers on the invoices of Belgian customers. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerFinanceSettingsService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(FinanceBEApi);

  getCustomerFinanceSettings(): Observable<ApiFinanceSettings> {
    const customerid = this.activeUser.id;
    const settings$ = this.api.customerFinanceSettingsBEGetCustomerFinanceSettings({ customerid });
    return onlyIn(Country.Belgium, this.activeUser, settings$);
  }

  updateCustomerFinanceSettings(
    customerFinanceSettingsUpdateRequest: Partial<ApiFinanceSettings>,
  ): Observable<unknown> {
    const customerid = this.activeUser.id;
    const update$ = this.api.customerFinanceSettingsBEUpdate({ customerid, customerFinanceSettingsUpdateRequest });
    return onlyIn(Country.Belgium, this.activeUser, update$);
  }
}
