import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ApiCandidateLanguage } from '#api/core/models/skills';

/** The languages that a candidate speaks, and how well. */
@Injectable({ providedIn: 'root' })
export class SharedCandidateLanguagesService {
  private readonly api = inject(CandidatesCoreApi);

  getLanguages(id: number): Observable<ApiCandidateLanguage[]> {
    return this.api.candidatesLanguagesGetLanguages({ id });
  }
}
