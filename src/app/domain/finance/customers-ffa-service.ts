import { inject, Injectable } from '@angular/core';
import { throwError, type Observable } from 'rxjs';
import { FfaIntegrationFRApi } from '#api/fr/ffa-integration-fr-api';
import type { ApiMandateRequest } from '#api/fr/models/bank';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import type { ValueOf } from '#core/common/values/value-of';
import { onlyIn } from '../country/only-in';

export const FFAPaymentTypeStatus = {
  Created: 'Created',
  Active: 'Active',
  Disabled: 'Disabled',
  Expired: 'Expired',
  Error: 'Error',
} as const;
export type FFAPaymentTypeStatus = ValueOf<typeof FFAPaymentTypeStatus>;

/** How a customer pays freelancers, whom only France has. Elsewhere every request ends without a value. */
@Injectable({ providedIn: 'root' })
export class CustomersFFAService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly integrationsService = inject(FfaIntegrationFRApi);

  getFFACustomerById(customerid: number) {
    return this.ask(this.integrationsService.ffaCustomersGetFfaCustomer({ customerid }));
  }

  getFFACustomerCurrentPaymentType(customerid: number) {
    return this.ask(this.integrationsService.ffaCustomersGetFfaCustomerCurrentPaymentType({ customerid }));
  }

  createFFACustomerMandate(customerid: number, ffaCustomersCreateCustomerMandateRequest: ApiMandateRequest) {
    const mandate = { customerid, ffaCustomersCreateCustomerMandateRequest };
    return this.ask(this.integrationsService.ffaCustomersCreateCustomerMandate(mandate));
  }

  cancelFFACustomerPaymentType(customerid: number, paymenttypeid: number) {
    return this.ask(this.integrationsService.ffaCustomersDisableCustomerPaymentType({ customerid, paymenttypeid }));
  }

  getFFACustomerWalletAliasBankDocument(customerid: number, paymenttypeid: number) {
    return this.ask(this.integrationsService.ffaCustomersDownloadCustomerRib({ customerid, paymenttypeid }));
  }

  private ask<Answer>(request: Observable<Answer>): Observable<Answer> {
    if (!Object.values(Country).includes(this.activeUser.country))
      return throwError(() => new Error('Country does not exist for CustomersFFA'));
    return onlyIn(Country.France, this.activeUser, request);
  }
}
