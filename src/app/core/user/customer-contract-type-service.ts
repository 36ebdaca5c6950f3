import { inject, Injectable } from '@angular/core';
import { defaultIfEmpty, EMPTY, forkJoin, map, type Observable } from 'rxjs';
import { CustomerContractType } from '../common/work/customer-contract-type';
import { getContractIntention } from './contract-intention';
import { SharedCustomerProfileService } from './shared-customer-profile-service';

/** Whom a customer hires. */
@Injectable({ providedIn: 'root' })
export class CustomerContractTypeService {
  private readonly profileService = inject(SharedCustomerProfileService);

  getContractType(customerId: number): Observable<CustomerContractType | undefined> {
    return this.profileService.getCustomerProfileStatus(customerId).pipe(map(getContractIntention));
  }

  /** One value when both intentions are switched; ends without one when no type is given. */
  setContractType(customerId: number, type: CustomerContractType | undefined): Observable<unknown> {
    switch (type) {
      case CustomerContractType.InterimAndFreelance:
        return both(this.setInterimIntention(customerId), this.setFreelanceIntention(customerId));
      case CustomerContractType.Interim:
        return both(this.setInterimIntention(customerId), this.disableFreelanceIntention(customerId));
      case CustomerContractType.Freelance:
        return both(this.setFreelanceIntention(customerId), this.disableInterimIntention(customerId));
      default:
        return EMPTY;
    }
  }

  setInterimIntention(customerId: number): Observable<unknown> {
    return this.profileService.enableInterimIntention(customerId);
  }

  disableInterimIntention(customerId: number): Observable<unknown> {
    return this.profileService.disableInterimIntention(customerId);
  }

  setFreelanceIntention(customerId: number): Observable<unknown> {
    return this.profileService.enableFreelanceIntention(customerId);
  }

  disableFreelanceIntention(customerId: number): Observable<unknown> {
    return this.profileService.disableFreelanceIntention(customerId);
  }
}

/** Countries without freelancers answer nothing to their switch, which must not end the other one early. */
function both(...requests: readonly Observable<unknown>[]): Observable<unknown> {
  return forkJoin(requests.map((request) => request.pipe(defaultIfEmpty(undefined))));
}
