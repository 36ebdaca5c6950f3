import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { VacanciesBEApi } from '#api/be/vacancies-be-api';
import type { ApiApplication } from '#api/core/models/vacancies';

/** What a candidate has applied for, of all kinds of work. */
@Injectable({ providedIn: 'root' })
export class SharedCandidateUnifiedVacanciesService {
  private readonly api = inject(VacanciesBEApi);

  getUnifiedCandidateApplications(candidateid: number): Observable<ApiApplication[]> {
    return this.api.candidateApplicationsBEGetOpenApplications({ candidateid });
  }
}
