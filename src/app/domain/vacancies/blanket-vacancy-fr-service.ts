import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { BlanketVacanciesFRApi } from '#api/fr/blanket-vacancies-fr-api';
import type { Job } from '../jobs/job';
import type { BlanketJobInfo } from './blanket-job';
import { BlanketVacancyRequests } from './blanket-vacancy-requests';

/** In France a vacancy says why temps are needed. */
@Injectable({ providedIn: 'root' })
export class BlanketVacancyFrService extends BlanketVacancyRequests {
  private readonly blanketVacanciesFrApi = inject(BlanketVacanciesFRApi);

  validateBlanketVacancy(job: Job, info: BlanketJobInfo) {
    return firstValueFrom(
      this.blanketVacanciesFrApi.customersBlanketVacancyValidationFRValidateVacancy({
        id: this.activeUser.id,
        customersBlanketVacancyValidationFRValidateVacancyForPoolRequest: this.toRequest(job, info),
      }),
    );
  }

  validateBlanketVacancyWithCandidates(job: Job, info: BlanketJobInfo, candidateIds: readonly number[]) {
    return firstValueFrom(
      this.blanketVacanciesFrApi.customersBlanketVacancyValidationFRValidateVacancyForCandidates({
        id: this.activeUser.id,
        customersBlanketVacancyValidationFRValidateVacancyForCandidatesRequest: {
          ...this.toRequest(job, info),
          candidateIds,
        },
      }),
    );
  }

  getPoolMembersForBlanketVaca(job: Job, info: BlanketJobInfo) {
    return firstValueFrom(
      this.blanketVacanciesFrApi.customersBlanketVacancyValidationFRValidateVacancyForPool({
        id: this.activeUser.id,
        customersBlanketVacancyValidationFRValidateVacancyForPoolRequest: this.toRequest(job, info),
      }),
    );
  }

  invitePoolMembersForBlanketVacancy(job: Job, info: BlanketJobInfo, candidateIds: readonly number[]) {
    return firstValueFrom(
      this.blanketVacanciesFrApi.customersBlanketVacancyFRCreateVacancy({
        id: this.activeUser.id,
        customersBlanketVacancyFRGetPricingRequest: { ...this.toRequest(job, info), candidateIds },
      }),
    );
  }

  private toRequest(job: Job, info: BlanketJobInfo) {
    return {
      ...this.getBaseBlanketVacaValidationInfo(job, info),
      ...this.blanketUtils.getMotiveInfoInServerFormat(job),
    };
  }
}
