import { inject } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import { NegoStatus } from '#core/common/work/nego-status';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { CandidateFreelanceVacanciesService } from '#domain/vacancies/freelance/candidate-freelance-vacancies-service';
import { FixedFreelanceVacancyRequirementsService } from '#domain/vacancies/freelance/fixed-freelance-vacancy-requirements-service';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import type { MissingRequirement } from '#shared/account/missing-information/candidate-missing-information-service';
import type { Next } from '../next';
import { mapFreelanceContractToJobDetails, readAround } from './freelance-job-details';
import { JobDetailsStrategy } from './job-details-strategy';
import { headerOf, stateLines } from './job-header';
import { actionsOf, customerTabOf, shiftsTabOf } from './job-tabs';
import type {
  CustomerTabViewModel,
  JobDetailActionsViewModel,
  JobHeaderViewModel,
  ShiftsTabViewModel,
} from './job-view-models';

/** Freelance days that the candidate is offered, or has agreed to. */
export class FixedFreelanceContractStrategy extends JobDetailsStrategy {
  readonly type = 'FixedFreelanceContract';
  override readonly asksBeforeAccepting = true;
  private readonly customerService = inject(SharedCustomerService);
  private readonly freelanceService = inject(SharedVacancyFixedFreelanceService);
  private readonly requirements = inject(FixedFreelanceVacancyRequirementsService);
  private readonly subfunctions = inject(SharedSubFunctionsFreelanceService);
  private readonly vacancies = inject(CandidateFreelanceVacanciesService);

  getDetails(componentId: number): Promise<CandidateJobDetails | null> {
    return this.jobDetailCtrl.unlessGone(async () => {
      const read = this.vacancies.getFreelanceFixedJobDetails(this.jobDetailCtrl.candidate.id, componentId);
      const all = readAround(read, ({ contract }) => contract, this.customerService, this.subfunctions);
      return mapFreelanceContractToJobDetails(...(await firstValueFrom(all)));
    });
  }

  getMissingRequirements(
    candidateId: number,
    id: number,
    _isVacancyAsOffer: boolean,
    isContract: boolean,
  ): Observable<readonly MissingRequirement[]> {
    return isContract
      ? this.requirements.getVacancyRequirementsOnAcceptForDirectOffer(candidateId, id)
      : this.requirements.getVacancyRequirementsOnAccept(candidateId, id);
  }

  override async acceptOffer(componentid: number): Promise<Next> {
    await this.answer(componentid, NegoStatus.Accepted, () =>
      this.freelanceService.acceptFixedFreelanceOfferContract(this.parameters(componentid)),
    );
    return this.jobDetailCtrl.done({ screen: 'canAccepted', isJobDay: false });
  }

  override declineOffer(componentid: number): Promise<unknown> {
    return this.answer(componentid, NegoStatus.Declined, () =>
      this.freelanceService.rejectFixedFreelanceOffer(this.parameters(componentid)),
    );
  }

  private parameters(componentid: number) {
    return { candidateid: this.jobDetailCtrl.candidate.id, componentid };
  }

  protected headerOf(job: CandidateJobDetails): JobHeaderViewModel {
    return { ...headerOf(job), ...stateLines(job.status, false) };
  }

  protected override customerTabOf(job: CandidateJobDetails): CustomerTabViewModel {
    return customerTabOf(job, 'Freelance');
  }

  protected shiftsTabOf(job: CandidateJobDetails): ShiftsTabViewModel {
    return shiftsTabOf(job, () => true, false);
  }

  protected actionsOf(job: CandidateJobDetails): JobDetailActionsViewModel {
    const isAvailable = job.status === NegoStatus.Offered;
    return { ...actionsOf(job), acceptOffer: { isAvailable, transKey: 'jobdetail.acceptoffer' } };
  }
}
