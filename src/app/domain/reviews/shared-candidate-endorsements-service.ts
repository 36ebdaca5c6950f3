import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ApiQuality, ApiQualityType } from '#api/core/models/skills';
import { isPublic } from './quality-traits';

export interface CandidateEndorsement extends Omit<ApiQuality, 'traits'> {
  readonly traitIds: readonly number[];
}

/** The letters by which the backend looks them up. */
const letters: Readonly<Record<ApiQualityType, string>> = {
  CandidateTraits: 'C',
  BackofficeTraits: 'B',
  CandidateEndorsements: 'E',
  CandidateReviews: 'R',
};

/** Which traits a candidate has, as they, friends or customers say. Companies don't read what the candidate hides. */
@Injectable({ providedIn: 'root' })
export class SharedCandidateEndorsementsService {
  private readonly api = inject(CandidatesCoreApi);

  getCandidateEndorsements(id: number, kind: ApiQualityType): Observable<CandidateEndorsement[]> {
    return this.api
      .candidatesQualityFindCandidateQualitiesByType({ id, type: letters[kind] })
      .pipe(map((entries) => entries.filter(isPublic).map(({ traits, ...entry }) => ({ ...entry, traitIds: traits }))));
  }
}
