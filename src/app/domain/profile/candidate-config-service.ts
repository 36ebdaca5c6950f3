import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { CandidatesBEApi } from '#api/be/candidates-be-api';
import type { ApiStudentHours } from '#api/be/models/work';
import { Country } from '#core/common/places/country';

const validCandidateConfigCountries: readonly Country[] = [Country.Belgium];

/** What a country lets a candidate fill in, such as how many hours students have. */
@Injectable({ providedIn: 'root' })
export class CandidateConfigService {
  private readonly api = inject(CandidatesBEApi);

  isConfigSupported(country: string): boolean {
    return validCandidateConfigCountries.some((one) => one === country);
  }

  getCandidateConfig(candidateId: number): Observable<ApiStudentHours> {
    return this.api.candidatesConfigBEGetCandidateConfig({ id: candidateId });
  }
}
