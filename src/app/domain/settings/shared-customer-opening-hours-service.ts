import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import type { ApiOpeningHours } from '#api/core/models/customers';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { optionalReadResult } from '#core/transport/rest-results';

const closed: ApiOpeningHours = {
  monday: null,
  tuesday: null,
  wednesday: null,
  thursday: null,
  friday: null,
  saturday: null,
  sunday: null,
};

/** When the customer's place is open, day by day. */
@Injectable({ providedIn: 'root' })
export class SharedCustomerOpeningHoursService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(CustomersCoreApi);

  getCustomerOpeningHours(): Observable<ApiOpeningHours> {
    // The backend may leave out the days on which the place is closed.
    return this.api
      .customerOpeningHoursFindByCustomer({ id: this.activeUser.id })
      .pipe(map((week) => ({ ...closed, ...week })));
  }

  /** Nothing for a company that has never told them. Then people may work on any day. */
  getKnownOpeningHours(): Observable<ApiOpeningHours | undefined> {
    return this.getCustomerOpeningHours().pipe(
      optionalReadResult(),
      map((week) => (week && Object.values(week).some(Boolean) ? week : undefined)),
    );
  }

  updateCustomerOpeningHours(weekOpeningHours: ApiOpeningHours): Observable<unknown> {
    return this.api.customerOpeningHoursUpdateByCustomer({ id: this.activeUser.id, weekOpeningHours });
  }
}
