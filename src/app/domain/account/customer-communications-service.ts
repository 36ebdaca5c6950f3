import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import type { ApiCommunicationSettings } from '#api/core/models/accounts';

/** What a customer wants to hear, and when. */
@Injectable({ providedIn: 'root' })
export class CustomerCommunicationsService {
  private readonly api = inject(CustomersCoreApi);

  getCommunicationSettings(id: number): Observable<ApiCommunicationSettings> {
    return this.api.customerSettingsGetCommunicationSettings({ id });
  }

  updateCommunicationSettings(id: number, settings: ApiCommunicationSettings): Observable<unknown> {
    return this.api.customerSettingsUpdateCommunicationSettings({ id, updateUserCommunicationsRequest: settings });
  }
}
