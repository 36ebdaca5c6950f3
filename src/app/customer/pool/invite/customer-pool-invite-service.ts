import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CustomersBEApi } from '#api/be/customers-be-api';
import type { ApiPoolInviteLinks } from '#api/core/models/customers';
import { CustomersFRApi } from '#api/fr/customers-fr-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';

const source = 'app';

/** What customers give to people who are to join their pool. */
@Injectable({ providedIn: 'root' })
export class CustomerPoolInviteService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(CustomersBEApi);
  private readonly frenchApi = inject(CustomersFRApi);

  getInviteToPoolLinks(customer: number): Observable<ApiPoolInviteLinks> {
    return this.isFrench()
      ? this.frenchApi.customerPoolInvitesFRGetInviteLinks({ customer, source })
      : this.api.customerPoolInvitesGetInviteLinks({ customer, source });
  }

  /** A sheet to hang up. */
  getInvitePage(customer: number): Observable<Blob> {
    return this.isFrench()
      ? this.frenchApi.customerPoolInvitesFRGetInvitePrintPage({ customer, source })
      : this.api.customerPoolInvitesGetInvitePrintPage({ customer, source });
  }

  private isFrench(): boolean {
    return this.activeUser.country === Country.France;
  }
}
