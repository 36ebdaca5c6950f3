import { inject, Injectable } from '@angular/core';
import { defer, firstValueFrom, type Observable } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import type { ApiCustomerLocation, ApiCustomerLocationRequest } from '#api/core/models/locations';
import { Once } from '#core/transport/once';
import { GeolocationApi } from './geolocation-api';

@Injectable({ providedIn: 'root' })
export class CustomerGeolocationApi extends GeolocationApi<ApiCustomerLocation, ApiCustomerLocationRequest> {
  private readonly customersApi = inject(CustomersCoreApi);
  private readonly once = inject(Once);

  private get customerid(): number {
    return this.user.id;
  }

  getOfficialLocation() {
    return this.namedOne(this.customersApi.customerLocationsGetOfficialLocation({ customerid: this.customerid }));
  }

  saveOfficialLocation(customerLocationRequest: ApiCustomerLocationRequest): Observable<unknown> {
    const { customerid } = this;
    return this.customersApi.customerLocationsUpdateOfficialLocation({ customerid, customerLocationRequest });
  }

  getWorkLocations() {
    return this.named(this.customersApi.customerLocationsGetWorkLocations({ customerid: this.customerid }));
  }

  createWorkLocation(customerLocationRequest: ApiCustomerLocationRequest) {
    const { customerid } = this;
    return defer(() =>
      this.once.create({
        content: 'place of work',
        details: customerLocationRequest,
        send: () => this.customersApi.customerLocationsInsertWorkLocation({ customerid, customerLocationRequest }),
        find: () => firstValueFrom(this.getWorkLocations()),
      }),
    );
  }

  saveWorkLocation(worklocationid: number, customerLocationRequest: ApiCustomerLocationRequest): Observable<unknown> {
    const { customerid } = this;
    return this.customersApi.customerLocationsUpdateWorkLocation({
      customerid,
      worklocationid,
      customerLocationRequest,
    });
  }

  deleteWorkLocation(worklocationid: number): Observable<unknown> {
    return this.customersApi.customerLocationsDeleteWorkLocation({ customerid: this.customerid, worklocationid });
  }
}
