import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import type { ApiCustomerLocation, ApiCustomerLocationRequest } from '#api/core/models/locations';
import { GeolocationApi } from './geolocation-api';

@Injectable({ providedIn: 'root' })
export class CustomerGeolocationApi extends GeolocationApi<ApiCustomerLocation, ApiCustomerLocationRequest> {
  private readonly customersApi = inject(CustomersCoreApi);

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

  protected sendNew(customerLocationRequest: ApiCustomerLocationRequest): Observable<unknown> {
    const { customerid } = this;
    return this.customersApi.customerLocationsInsertWorkLocation({ customerid, customerLocationRequest });
  }

  saveWorkLocation(worklocationid: number, customerLocationRequest: ApiCustomerLocationRequest): Observable<unknown> {
    const { customerid } = this;
    return this.customersApi.customerLocationsUpdateWorkLocation({
      customerid,
      worklocationid,
      customerLocationRequest,
    });
  }

  protected sendDeletion(worklocationid: number): Observable<unknown> {
    return this.customersApi.customerLocationsDeleteWorkLocation({ customerid: this.customerid, worklocationid });
  }
}
