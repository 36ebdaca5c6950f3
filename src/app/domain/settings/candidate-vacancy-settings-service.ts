import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { VacanciesBEApi } from '#api/be/vacancies-be-api';
import type { ApiCandidateVacancySettings } from '#api/core/models/profiles';

/** Whether a candidate may have a contract without being chosen. */
@Injectable({ providedIn: 'root' })
export class CandidateVacancySettingsService {
  private readonly api = inject(VacanciesBEApi);

  getSettings(candidateid: number): Observable<ApiCandidateVacancySettings> {
    return this.api.candidatesVacancySettingsBEGetVacancySettings({ candidateid });
  }
}
