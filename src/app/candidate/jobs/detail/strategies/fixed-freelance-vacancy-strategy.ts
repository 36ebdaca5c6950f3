import { inject } from '@angular/core';
import { firstValueFrom, type Observable, of } from 'rxjs';
import { NegoStatus } from '#core/common/work/nego-status';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { CandidateFreelanceVacanciesService } from '#domain/vacancies/freelance/candidate-freelance-vacancies-service';
import { FixedFreelanceVacancyRequirementsService } from '#domain/vacancies/freelance/fixed-freelance-vacancy-requirements-service';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import type { MissingRequirement } from '#shared/account/missing-information/candidate-missing-information-service';
import { mapFreelanceVacancyToJobDetails, readAround } from './freelance-job-details';
import { JobDetailsStrategy } from './job-details-strategy';
import { headerOf, shiftStatusText, stateLines } from './job-header';
import { getJobKindFlags } from './job-kind';
import { actionsOf, customerTabOf, shiftsTabOf, showInterestKey } from './job-tabs';
import type {
  CustomerTabViewModel,
  JobDetailActionsViewModel,
  JobHeaderViewModel,
  ShiftsTabViewModel,
} from './job-view-models';

/** Freelance work that the candidate is invited to, or has applied for. */
export class FixedFreelanceVacancyStrategy extends JobDetailsStrategy {
  readonly type = 'FixedFreelanceVacancy';
  private readonly customerService = inject(SharedCustomerService);
  private readonly freelanceService = inject(SharedVacancyFixedFreelanceService);
  private readonly requirements = inject(FixedFreelanceVacancyRequirementsService);
  private readonly subfunctions = inject(SharedSubFunctionsFreelanceService);
  private readonly vacancies = inject(CandidateFreelanceVacanciesService);

  private inviteId?: number | null;
  private applicationId?: number | null;

  private get candidateId(): number {
    return this.jobDetailCtrl.candidate.id;
  }

  getDetails(vacancyId: number): Promise<CandidateJobDetails | null> {
    return this.jobDetailCtrl.unlessGone(async () => {
      const read = this.vacancies.getFreelanceFixedVacancyDetails(this.candidateId, vacancyId);
      const all = readAround(read, (vacancy) => vacancy, this.customerService, this.subfunctions);
      const [vacancy, around] = await firstValueFrom(all);
      this.inviteId = vacancy.inviteId;
      this.applicationId = vacancy.applicationId;
      return mapFreelanceVacancyToJobDetails(vacancy, around);
    });
  }

  getMissingRequirements(candidateId: number, inviteId: number): Observable<readonly MissingRequirement[]> {
    return this.isInvite() ? this.requirements.getVacancyRequirementsOnInterest(candidateId, inviteId) : of([]);
  }

  override async showInterest(days: readonly number[], inviteId: number, isInstant: boolean): Promise<void> {
    const { freelanceService, candidateId } = this;
    const vacancyId = this.jobDetails()!.jobid;
    await this.once.change<unknown, true>(
      () =>
        isInstant
          ? freelanceService.acceptFixedFreelanceOfferInvite(candidateId, inviteId, days)
          : freelanceService.applyFixedFreelanceInvite(candidateId, inviteId, days),
      async () => !!(await this.getDetails(vacancyId)) && !this.isInvite(),
    );
  }

  override async handleNotInterested(_: readonly number[], inviteId?: number): Promise<void> {
    if (!inviteId) throw new Error('In handleNotInterested, InvitedId is required');
    await firstValueFrom(this.freelanceService.rejectFixedFreelanceInvite(this.candidateId, inviteId));
  }

  /** The whole application, by its own number: that of the invite may be another one's. */
  override async withdrawInterest(): Promise<void> {
    if (this.applicationId)
      await firstValueFrom(this.freelanceService.revokeFixedFreelanceApplication(this.candidateId, this.applicationId));
  }

  private isInvite(): boolean {
    return Boolean(this.inviteId) && !this.applicationId;
  }

  protected headerOf(job: CandidateJobDetails): JobHeaderViewModel {
    const hasApplied = Boolean(this.applicationId);
    return {
      ...headerOf(job),
      ...stateLines(hasApplied ? NegoStatus.Interested : undefined, false),
      showNotInterestedAfterAll: hasApplied,
    };
  }

  protected override customerTabOf(job: CandidateJobDetails): CustomerTabViewModel {
    return customerTabOf(job, 'Freelance');
  }

  protected shiftsTabOf(job: CandidateJobDetails): ShiftsTabViewModel {
    const isInvite = this.isInvite();
    const tab = shiftsTabOf(job, {
      isSelected: (shift) => this.isSelected(shift),
      canBeSelected: () => isInvite && !job.mustAcceptAllDays,
      statusOf: ({ status }) => (isInvite ? undefined : status),
      statusText: (shift) =>
        isInvite ? undefined : shiftStatusText(shift.status, getJobKindFlags(job).isJobDay, this.isSelected(shift)),
      summedUpWhen: undefined,
    });
    const showSelectAllOptions = isInvite && tab.shiftTotals.showSelectAllOptions;
    return { ...tab, shiftTotals: { ...tab.shiftTotals, showSelectAllOptions } };
  }

  protected actionsOf(job: CandidateJobDetails): JobDetailActionsViewModel {
    const isAvailable = this.isInvite();
    return {
      ...actionsOf(job),
      interested: { isAvailable, transKey: showInterestKey(false) },
      notInterested: { isAvailable },
    };
  }
}
