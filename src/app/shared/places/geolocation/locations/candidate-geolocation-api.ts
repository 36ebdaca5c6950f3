import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ApiLocation, ApiLocationRequest } from '#api/core/models/locations';
import { GeolocationApi } from './geolocation-api';

/** What a candidate sends of a location. Whose it is, the service adds. */
export type CandidateLocationBody = Omit<ApiLocationRequest, 'candidateId'>;

@Injectable({ providedIn: 'root' })
export class CandidateGeolocationApi extends GeolocationApi<ApiLocation, CandidateLocationBody> {
  private readonly candidatesApi = inject(CandidatesCoreApi);

  private get candidateid(): number {
    return this.user.id;
  }

  getOfficialLocation() {
    const { candidateid } = this;
    return this.namedOne(this.candidatesApi.candidatesLocationsGetCandidateOfficialLocation({ candidateid }));
  }

  saveOfficialLocation(body: CandidateLocationBody): Observable<unknown> {
    return this.candidatesApi.candidatesLocationsSaveCandidateOfficialLocation({
      candidateid: this.candidateid,
      candidatesLocationsSaveCandidateOfficialLocationRequest: this.own(body),
    });
  }

  getWorkLocations() {
    const { candidateid } = this;
    return this.named(this.candidatesApi.candidatesLocationsGetCandidateResidenceLocations({ candidateid }));
  }

  protected sendNew(body: CandidateLocationBody): Observable<unknown> {
    return this.candidatesApi.candidatesLocationsCreateCandidateResidenceLocation({
      candidateid: this.candidateid,
      candidatesLocationsCreateCandidateResidenceLocationRequest: this.own(body),
    });
  }

  saveWorkLocation(body: CandidateLocationBody): Observable<unknown> {
    return this.candidatesApi.candidatesLocationsUpdateCandidateResidenceLocation({
      candidateid: this.candidateid,
      candidatesLocationsSaveCandidateOfficialLocationRequest: this.own(body),
    });
  }

  protected sendDeletion(residenceid: number): Observable<unknown> {
    const { candidateid } = this;
    return this.candidatesApi.candidatesLocationsRemoveCandidateResidenceLocation({ candidateid, residenceid });
  }

  private own(body: CandidateLocationBody): ApiLocationRequest {
    return { ...body, candidateId: this.candidateid };
  }
}
