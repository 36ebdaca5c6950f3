import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesFRApi } from '#api/fr/candidates-fr-api';
import type { ApiPublicTransport, ApiPublicTransportRequest } from '#api/fr/models/candidates';

/** The subscription with which French candidates travel to work. */
@Injectable({ providedIn: 'root' })
export class PublicTransportationService {
  private readonly api = inject(CandidatesFRApi);

  getPublicTransport(id: number): Observable<ApiPublicTransport> {
    return this.api.candidatesPublicTransportationGetPublicTransportation({ id });
  }

  updatePublicTransport(
    id: number,
    { front, ...request }: ApiPublicTransportRequest & { readonly front: File | null },
  ): Observable<unknown> {
    return this.api.candidatesPublicTransportationUpdatePublicTransportation({ id, front, request });
  }
}
