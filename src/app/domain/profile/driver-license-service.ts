import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ApiDriverLicences } from '#api/core/models/papers';
import { type LicenceEntry, toHeldLicences } from './licence-entries';

/** The driving licences of a candidate, with pictures of the card. */
@Injectable({ providedIn: 'root' })
export class DriverLicenseService {
  private readonly api = inject(CandidatesCoreApi);

  getDriverLicenses(id: number): Observable<ApiDriverLicences> {
    return this.api.candidateDriverLicencesGet({ id });
  }

  /** The backend notes the moment of the signature. */
  updateDriverLicensesTermsSignedDate(id: number): Observable<unknown> {
    return this.api.candidateDriverLicencesSignDateOfTerms({ id });
  }

  /** A side without a picture is deleted. */
  updateDriverLicenses(
    { id, country }: { readonly id: number; readonly country: string },
    front: File | null,
    back: File | null,
    licences: readonly LicenceEntry[],
  ): Observable<unknown> {
    return this.api.candidateDriverLicencesUpdate({
      id,
      front,
      back,
      request: {
        deleteFront: !front,
        deleteBack: !back,
        driverLicences: toHeldLicences(licences),
        issuingCountry: country,
      },
    });
  }
}
