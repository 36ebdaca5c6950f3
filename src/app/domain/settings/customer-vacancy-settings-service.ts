import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { VacanciesBEApi } from '#api/be/vacancies-be-api';
import type { ApiVacancySettings } from '#api/fr/models/contracts';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';

/** Whether candidates have a contract with a customer as soon as they accept. */
@Injectable({ providedIn: 'root' })
export class CustomerVacancySettingsService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(VacanciesBEApi);

  getCustomerVacancySettings(customerid = this.activeUser.id): Observable<ApiVacancySettings> {
    return this.api.customerVacancySettingsBEGetCustomerVacancySettings({ customerid });
  }

  setInstantContract(enabled: boolean, customerid: number): Observable<unknown> {
    return enabled
      ? this.api.customerVacancySettingsBEEnableInstantContract({ customerid })
      : this.api.customerVacancySettingsBEDisableInstantContract({ customerid });
  }
}
