import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ApiPoolValidation } from '#api/core/models/shared';
import { FixedFreelanceVacanciesFRApi } from '#api/fr/fixed-freelance-vacancies-fr-api';
import type { ApiFixedVacancyRequest } from '#api/fr/models/freelance-vacancies';

/** Who of the pool could take a vacancy that is being made. */
@Injectable({ providedIn: 'root' })
export class ValidatePoolService {
  private readonly api = inject(FixedFreelanceVacanciesFRApi);

  validateFixedPool(customerid: number, vacancy: ApiFixedVacancyRequest): Observable<ApiPoolValidation> {
    return this.api.customerFixedFreelanceVacancyCreatorFRValidateFixedFreelanceVacancyCreationForPool({
      customerid,
      fixedFreelanceVacancyCreationData: vacancy,
    });
  }
}
