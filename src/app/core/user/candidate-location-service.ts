import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ApiLocationRequest } from '#api/core/models/locations';
import { BrxApp } from '../app-context/brx-app';

/** A place as the screens of a candidate hold it. */
export interface CandidateLocation {
  readonly id?: number;
  /** "O" is where the person officially lives, "W" where they want to leave from for work. */
  readonly kind?: string;
  readonly candidate?: number;
  readonly name?: string | null;
  readonly additionalInformation?: string | null;
  readonly street: string;
  readonly nr: string;
  readonly bus?: string | null;
  readonly zip: string;
  readonly city: string;
  readonly country?: string | null;
  readonly longitude: number;
  readonly latitude: number;
  readonly radius: number;
}

@Injectable({ providedIn: 'root' })
export class CandidateLocationService {
  private readonly brxApp = inject(BrxApp);
  private readonly candidatesApi = inject(CandidatesCoreApi);

  saveLocation(location: CandidateLocation): Observable<unknown> {
    const candidate = this.brxApp.candidate;
    if (!candidate) throw new Error('No candidate is logged in');
    const record = this.mapICandidateLocationToSaveLocation(location, candidate.id);
    if (location.kind === 'O') return this.saveOfficalLocation(record, candidate.id);
    if (location.kind === 'W') return this.saveResidenceLocation(record, candidate.id);
    throw new Error(`Locations of the kind ${location.kind} can't be saved`);
  }

  saveOfficalLocation(location: ApiLocationRequest, candidateid: number): Observable<unknown> {
    return this.candidatesApi.candidatesLocationsSaveCandidateOfficialLocation({
      candidateid,
      candidatesLocationsSaveCandidateOfficialLocationRequest: location,
    });
  }

  saveResidenceLocation(location: ApiLocationRequest, candidateid: number): Observable<unknown> {
    return location.id
      ? this.candidatesApi.candidatesLocationsUpdateCandidateResidenceLocation({
          candidateid,
          candidatesLocationsSaveCandidateOfficialLocationRequest: location,
        })
      : this.candidatesApi.candidatesLocationsCreateCandidateResidenceLocation({
          candidateid,
          candidatesLocationsCreateCandidateResidenceLocationRequest: location,
        });
  }

  mapICandidateLocationToSaveLocation(location: CandidateLocation, candidateId: number): ApiLocationRequest {
    const { id, street, nr, bus, zip, city, country, longitude, latitude, radius, candidate = -1 } = location;
    const { name, additionalInformation } = location;
    if (country == null) throw new Error('Country must exist on location');
    return {
      id,
      name,
      additionalInformation,
      street,
      number: nr,
      bus,
      zipcode: zip,
      city,
      country,
      longitude,
      latitude,
      radius,
      candidateId: candidate >= 0 ? candidate : candidateId,
    };
  }
}
