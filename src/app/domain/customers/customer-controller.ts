import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map, shareReplay, type Observable } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';

export type JobCapability = 'JobDay' | 'LongTermContract' | 'AvailabilityJob' | 'PlanInterview';

/** Which kinds of jobs the customer may create. */
@Injectable({ providedIn: 'root' })
export class CustomerController {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(CustomersCoreApi);
  private known?: { readonly customer: number; readonly capabilities$: Observable<string[]> };

  getJobCapability(capability: JobCapability): Observable<boolean> {
    return this.capabilitiesOf(this.activeUser.id).pipe(map((capabilities) => capabilities.includes(capability)));
  }

  hasJobDaysSupport(): Promise<boolean> {
    return firstValueFrom(this.getJobCapability('JobDay'));
  }

  hasLongTermContractsSupport(): Promise<boolean> {
    return firstValueFrom(this.getJobCapability('LongTermContract'));
  }

  hasAvailabilityJobSupport(): Promise<boolean> {
    return firstValueFrom(this.getJobCapability('AvailabilityJob'));
  }

  hasPlanInterviewSupport(): Promise<boolean> {
    return firstValueFrom(this.getJobCapability('PlanInterview'));
  }

  private capabilitiesOf(id: number): Observable<string[]> {
    if (this.known?.customer !== id) {
      const capabilities$ = this.api.customerJobCapabilitiesGetByCustomer({ id }).pipe(shareReplay(1));
      this.known = { customer: id, capabilities$ };
    }
    return this.known.capabilities$;
  }
}
