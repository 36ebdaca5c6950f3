import { inject, Injectable, Injector } from '@angular/core';
import { EMPTY, type Observable } from 'rxjs';
import { CustomersBEApi } from '#api/be/customers-be-api';
import { CustomersFRApi } from '#api/fr/customers-fr-api';
import { BX_ACTIVE_USER } from '../app-context/active-user';
import { Country } from '../common/places/country';
import type { CustomerProfileStatus } from './customer-profile-status';

/** Whom a customer wants to hire, and what is missing for it. Freelancers can be hired in France only. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerProfileService {
  private readonly belgianApi = inject(CustomersBEApi);
  private readonly frenchApi = inject(CustomersFRApi);
  private readonly injector = inject(Injector);

  getCustomerProfileStatus(id: number): Observable<CustomerProfileStatus> {
    return this.belgianApi.customersProfileGetProfileStatus({ id });
  }

  enableInterimIntention(id: number): Observable<unknown> {
    return this.belgianApi.customersProfileEnableInterimIntention({ id });
  }

  disableInterimIntention(id: number): Observable<unknown> {
    return this.belgianApi.customersProfileDisableInterimIntention({ id });
  }

  enableFreelanceIntention(id: number): Observable<unknown> {
    return this.isInFrance() ? this.frenchApi.customersProfileFREnableFreelanceIntention({ id }) : EMPTY;
  }

  disableFreelanceIntention(id: number): Observable<unknown> {
    return this.isInFrance() ? this.frenchApi.customersProfileFRDisableFreelanceIntention({ id }) : EMPTY;
  }

  private isInFrance(): boolean {
    return this.injector.get(BX_ACTIVE_USER).country === Country.France;
  }
}
