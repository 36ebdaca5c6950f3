import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import type { ApiSocialAccount } from '#api/core/models/skills';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';

/** Where else a candidate can be found, for the customer who asks. */
@Injectable({ providedIn: 'root' })
export class SharedCandidateSocialsService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(CustomersCoreApi);

  getSocials(candidateid: number): Observable<ApiSocialAccount[]> {
    return this.api.customerCandidateSocialsGetCandidateSocials({ customerid: this.activeUser.id, candidateid });
  }
}
