import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { BlanketVacanciesBEApi } from '#api/be/blanket-vacancies-be-api';
import type { Job } from '../jobs/job';
import type { BlanketJobInfo } from './blanket-job';
import { BlanketVacancyRequests } from './blanket-vacancy-requests';

/** For Belgium, the Netherlands and Germany, which have the same operations: the request road leads to the right country. */
@Injectable({ providedIn: 'root' })
export class BlanketVacancyBeNlDeService extends BlanketVacancyRequests {
  private readonly api = inject(BlanketVacanciesBEApi);

  validateBlanketVacancy(job: Job, info: BlanketJobInfo) {
    return firstValueFrom(
      this.api.customersBlanketVacancyValidationValidateVacancy({
        id: this.activeUser.id,
        customersBlanketVacancyValidationValidateVacancyForPoolRequest: this.getBaseBlanketVacaValidationInfo(
          job,
          info,
        ),
      }),
    );
  }

  validateBlanketVacancyWithCandidates(job: Job, info: BlanketJobInfo, candidateIds: readonly number[]) {
    return firstValueFrom(
      this.api.customersBlanketVacancyValidationValidateVacancyForCandidates({
        id: this.activeUser.id,
        customersBlanketVacancyValidationValidateVacancyForCandidatesRequest: {
          ...this.getBaseBlanketVacaValidationInfo(job, info),
          candidateIds,
        },
      }),
    );
  }

  getPoolMembersForBlanketVaca(job: Job, info: BlanketJobInfo) {
    return firstValueFrom(
      this.api.customersBlanketVacancyValidationValidateVacancyForPool({
        id: this.activeUser.id,
        customersBlanketVacancyValidationValidateVacancyForPoolRequest: this.getBaseBlanketVacaValidationInfo(
          job,
          info,
        ),
      }),
    );
  }

  invitePoolMembersForBlanketVacancy(job: Job, info: BlanketJobInfo, candidateIds: readonly number[]) {
    return firstValueFrom(
      this.api.customersBlanketVacancyCreateVacancy({
        id: this.activeUser.id,
        customersBlanketVacancyGetPricingRequest: { ...this.getBaseBlanketVacaValidationInfo(job, info), candidateIds },
      }),
    );
  }
}
