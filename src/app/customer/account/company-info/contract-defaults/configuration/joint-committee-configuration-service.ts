import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CustomersBEApi } from '#api/be/customers-be-api';
import type { ApiWorkHours, ApiWorkHoursOptions } from '#api/be/models/customers';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';

export const configurableJointCommitteeCodes = ['145.04', '149.01'] as const;
export type ConfigurableCode = (typeof configurableJointCommitteeCodes)[number];

/** How long a full-time week is, where a Belgian joint committee leaves it to the customer. */
@Injectable({ providedIn: 'root' })
export class JointCommitteeConfigurationService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(CustomersBEApi);

  getConfigurationOptions(code: ConfigurableCode): Observable<ApiWorkHoursOptions> {
    const customer = { customerid: this.activeUser.id };
    return code === '145.04'
      ? this.api.customerJointCommittee14504GetConfigurationOptions(customer)
      : this.api.customerJointCommittee14901GetConfigurationOptions(customer);
  }

  getConfigurationsById(code: ConfigurableCode, customerjointcommitteeid: number): Observable<ApiWorkHours> {
    const entry = { customerid: this.activeUser.id, customerjointcommitteeid };
    return code === '145.04'
      ? this.api.customerJointCommittee14504GetConfigurationsById(entry)
      : this.api.customerJointCommittee14901GetConfigurationsById(entry);
  }

  updateConfigurationsById(
    code: ConfigurableCode,
    customerjointcommitteeid: number,
    workHoursPerWeek: number,
  ): Observable<unknown> {
    const entry = { customerid: this.activeUser.id, customerjointcommitteeid };
    const hours = { workHoursPerWeek };
    return code === '145.04'
      ? this.api.customerJointCommittee14504UpdateConfigurationsById({
          ...entry,
          updateCustomerJointCommittee14504ConfigurationRequest: hours,
        })
      : this.api.customerJointCommittee14901UpdateConfigurationsById({
          ...entry,
          updateCustomerJointCommittee14901ConfigurationRequest: hours,
        });
  }
}
