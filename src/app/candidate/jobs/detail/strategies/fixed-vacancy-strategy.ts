import { inject } from '@angular/core';
import type { Observable } from 'rxjs';
import { succeed } from '#core/transport/refusal';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { FixedVacancyService } from '#domain/vacancies/fixed-vacancy-service';
import type { MissingRequirement } from '#shared/account/missing-information/candidate-missing-information-service';
import { crowdOf } from './crowd';
import { JobDetailsStrategy } from './job-details-strategy';
import { headerOf } from './job-header';
import { inviteActionsOf, shiftsTabOf } from './job-tabs';
import type { JobDetailActionsViewModel, JobHeaderViewModel, ShiftsTabViewModel } from './job-view-models';

/** Temporary work that the candidate is invited to and has not answered. */
export class FixedVacancyStrategy extends JobDetailsStrategy {
  readonly type = 'fixedVacancy';
  private readonly vacancyService = inject(FixedVacancyService);

  getDetails(inviteId: number): Promise<CandidateJobDetails | null> {
    return this.jobDetailCtrl.getVacanciesDetail(inviteId);
  }

  getMissingRequirements(
    candidateId: number,
    inviteId: number,
    isVacancyAsOffer: boolean,
  ): Observable<readonly MissingRequirement[]> {
    return isVacancyAsOffer || this.jobDetails()?.isInstantContract
      ? this.vacancyService.getVacancyRequirementsOnAccept(candidateId, inviteId)
      : this.vacancyService.getVacancyRequirementsOnInterest(candidateId, inviteId);
  }

  override async handleNotInterested(ids: readonly number[]): Promise<void> {
    succeed(await this.candJobService.notInterested(ids));
  }

  protected headerOf(job: CandidateJobDetails): JobHeaderViewModel {
    return { ...headerOf(job, this.getSelectedShifts()), ...crowdOf(job) };
  }

  protected shiftsTabOf(job: CandidateJobDetails): ShiftsTabViewModel {
    return shiftsTabOf(job, (shift) => this.isSelected(shift));
  }

  protected actionsOf(job: CandidateJobDetails): JobDetailActionsViewModel {
    return inviteActionsOf(job);
  }
}
