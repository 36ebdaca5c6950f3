import { inject } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import { NegoStatus } from '#core/common/work/nego-status';
import { quietly } from '#core/errors/quietly';
import { type DayToCancel, CandidateCancelRequestService } from '#domain/contracts/candidate-cancel-request-service';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { CandidateFreelanceVacanciesService } from '#domain/vacancies/freelance/candidate-freelance-vacancies-service';
import { FixedFreelanceVacancyRequirementsService } from '#domain/vacancies/freelance/fixed-freelance-vacancy-requirements-service';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import type { MissingRequirement } from '#shared/account/missing-information/candidate-missing-information-service';
import { demandAsRead, demandSameDays } from '#candidate/jobs/as-read';
import type { Next } from '../next';
import { mapFreelanceContractToJobDetails, readAround } from './freelance-job-details';
import { JobDetailsStrategy } from './job-details-strategy';
import { answerByOf, headerOf, stateLines } from './job-header';
import { customerTabOf, offerActionsOf, shiftsTabOf } from './job-tabs';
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
  private readonly cancelRequests = inject(CandidateCancelRequestService);
  private readonly customerService = inject(SharedCustomerService);
  private readonly freelanceService = inject(SharedVacancyFixedFreelanceService);
  private readonly requirements = inject(FixedFreelanceVacancyRequirementsService);
  private readonly subfunctions = inject(SharedSubFunctionsFreelanceService);
  private readonly vacancies = inject(CandidateFreelanceVacanciesService);

  /** What the customer asks about it now: one request, for one day or several. */
  private daysToCancel: readonly DayToCancel[] = [];

  getDetails(componentId: number): Promise<CandidateJobDetails | null> {
    return this.jobDetailCtrl.unlessGone(async () => {
      const read = this.vacancies.getFreelanceFixedJobDetails(this.jobDetailCtrl.candidate.id, componentId);
      const all = readAround(read, ({ contract }) => contract, this.customerService, this.subfunctions);
      const job = mapFreelanceContractToJobDetails(...(await firstValueFrom(all)));
      const asked = (job.status === NegoStatus.Accepted && (await quietly(this.cancelRequests.getDays()))) || [];
      const first = asked.find(({ contractDayId }) => job.shifts.some(({ id }) => id === contractDayId));
      this.daysToCancel = asked.filter(({ cancelRequestId }) => cancelRequestId === first?.cancelRequestId);
      return job;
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
    const [read, now] = [this.jobDetails()!, await this.getDetails(componentid)];
    demandSameDays(read, now);
    demandAsRead(read, now);
    await this.answer(componentid, NegoStatus.Accepted, () =>
      this.freelanceService.acceptFixedFreelanceOfferContract(this.parameters(componentid)),
    );
    return this.tellOutcome(componentid);
  }

  override declineOffer(componentid: number): Promise<unknown> {
    return this.answer(componentid, NegoStatus.Declined, () =>
      this.freelanceService.rejectFixedFreelanceOffer(this.parameters(componentid)),
    );
  }

  override answerChange(): Promise<unknown> {
    const { contractId, contractDayId, customerId, subfunctionId, cancelRequestId } = this.daysToCancel[0];
    return this.jobDetailCtrl.navManager.candidate.goToHandleFixedFreelanceContractDayEditRequest({
      contractId,
      contractDayId,
      customerId,
      subfunctionId,
      cancelRequestId,
    });
  }

  private parameters(componentid: number) {
    return { candidateid: this.jobDetailCtrl.candidate.id, componentid };
  }

  protected headerOf(job: CandidateJobDetails): JobHeaderViewModel {
    const lines = stateLines(job.status, false);
    const { changeAsked } = stateLines(NegoStatus.CancelRequest, false);
    const answerBy = answerByOf(job, job.expiry);
    const asked = job.shifts.filter(({ id }) => this.daysToCancel.some(({ contractDayId }) => contractDayId === id));
    return { ...headerOf(job, asked), ...lines, answerBy, ...(asked.length && { changeAsked }) };
  }

  protected override customerTabOf(job: CandidateJobDetails): CustomerTabViewModel {
    return customerTabOf(job, 'Freelance');
  }

  protected shiftsTabOf(job: CandidateJobDetails): ShiftsTabViewModel {
    return shiftsTabOf(job, () => true, false);
  }

  protected actionsOf(job: CandidateJobDetails): JobDetailActionsViewModel {
    return offerActionsOf(job);
  }
}
