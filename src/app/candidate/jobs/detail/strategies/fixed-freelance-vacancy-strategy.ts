import { inject } from '@angular/core';
import { firstValueFrom, type Observable, of } from 'rxjs';
import { CanLeadToContract, NegoStatus } from '#core/common/work/nego-status';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { isAgreed } from '#domain/jobs/job-days';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { CandidateFreelanceVacanciesService } from '#domain/vacancies/freelance/candidate-freelance-vacancies-service';
import { FixedFreelanceVacancyRequirementsService } from '#domain/vacancies/freelance/fixed-freelance-vacancy-requirements-service';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import type { MissingRequirement } from '#shared/account/missing-information/candidate-missing-information-service';
import { mapFreelanceVacancyToJobDetails, readAround } from './freelance-job-details';
import { changedMeanwhile, demandAsRead } from '#candidate/jobs/as-read';
import { JobDetailsStrategy } from './job-details-strategy';
import { headerOf, stateLines } from './job-header';
import { customerTabOf, inviteActionsOf, shiftsTabOf } from './job-tabs';
import type {
  CustomerTabViewModel,
  JobDetailActionsViewModel,
  JobHeaderViewModel,
  ShiftsTabViewModel,
} from './job-view-models';

/** How it stands once nothing is left to apply for: by the days that may still bring work, if there are any. */
function outcomeOf({ shifts }: CandidateJobDetails): NegoStatus | undefined {
  const day = shifts.find(({ status }) => CanLeadToContract.some((one) => one === status)) ?? shifts.at(0);
  return day && isAgreed(day) ? NegoStatus.Accepted : day?.status;
}

/** Of an invite or application, which can end while people are asked whether they are sure. */
function demandNumber(id: number | null | undefined): number {
  if (!id) throw changedMeanwhile();
  return id;
}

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

  constructor(private readonly isApplication: boolean) {
    super();
  }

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
      const job = mapFreelanceVacancyToJobDetails(vacancy, around);
      // After an application for some of the days, the others stay open.
      const isOpen = Boolean(vacancy.inviteId) && job.shifts.some(({ status }) => !status);
      const hasApplied = Boolean(vacancy.applicationId) && (this.isApplication || !isOpen);
      if (hasApplied) return { ...job, status: NegoStatus.Interested };
      return { ...job, status: isOpen ? undefined : outcomeOf(job) };
    });
  }

  getMissingRequirements(candidateId: number): Observable<readonly MissingRequirement[]> {
    return this.isInvite() ? this.requirements.getVacancyRequirementsOnInterest(candidateId, this.inviteId!) : of([]);
  }

  override async showInterest(days: readonly number[], signed?: CandidateJobDetails): Promise<void> {
    const { freelanceService, candidateId } = this;
    const inviteId = demandNumber(this.inviteId);
    if (signed) demandAsRead(signed, await this.getDetails(signed.jobid));
    await this.change(
      ['interest', inviteId, days],
      () =>
        signed
          ? freelanceService.acceptFixedFreelanceOfferInvite(candidateId, inviteId, days)
          : freelanceService.applyFixedFreelanceInvite(candidateId, inviteId, days),
      (job) => {
        const chosen = job?.shifts.filter(({ id }) => days.includes(id));
        const aims = signed ? [NegoStatus.Accepted, NegoStatus.Frozen] : [NegoStatus.Interested];
        return Boolean(chosen?.length && chosen.every(({ status }) => !!status && aims.some((aim) => aim === status)));
      },
    );
  }

  /** `isMade` gets the vacancy as it is then, if it is still there. */
  private async change(
    what: readonly unknown[],
    send: () => Observable<unknown>,
    isMade: (job: CandidateJobDetails | null) => boolean,
  ): Promise<void> {
    const { jobid } = this.jobDetails()!;
    await this.once.change(what, send, async () => isMade(await this.getDetails(jobid)));
  }

  override async handleNotInterested(): Promise<void> {
    const inviteId = demandNumber(this.inviteId);
    await this.change(
      ['no interest', inviteId],
      () => this.freelanceService.rejectFixedFreelanceInvite(this.candidateId, inviteId),
      (job) => !job || !this.inviteId,
    );
  }

  /** The whole application, by its own number: that of the invite may be another one's. */
  override async withdrawInterest(): Promise<void> {
    const applicationId = demandNumber(this.applicationId);
    await this.change(
      ['no application', applicationId],
      () => this.freelanceService.revokeFixedFreelanceApplication(this.candidateId, applicationId),
      (job) => !job || !this.applicationId,
    );
  }

  private isInvite(job = this.jobDetails()): boolean {
    return Boolean(this.inviteId) && !job?.status;
  }

  protected headerOf(job: CandidateJobDetails): JobHeaderViewModel {
    const states = stateLines(job.status, false);
    // An offer and a contract are answered on pages of their own.
    const config = { ...states.offerAccepted.config, canCancel: false };
    return {
      ...headerOf(job, this.getSelectedShifts()),
      ...states,
      offerReceived: { ...states.offerReceived, transKey: 'jobdetail.offerathome' },
      offerAccepted: { ...states.offerAccepted, config },
      showNotInterestedAfterAll: job.status === NegoStatus.Interested,
    };
  }

  protected override customerTabOf(job: CandidateJobDetails): CustomerTabViewModel {
    return customerTabOf(job, 'Freelance');
  }

  protected shiftsTabOf(job: CandidateJobDetails): ShiftsTabViewModel {
    // An application is taken back as a whole.
    return shiftsTabOf(job, (shift) => this.isSelected(shift), this.isInvite(job));
  }

  protected actionsOf(job: CandidateJobDetails): JobDetailActionsViewModel {
    return inviteActionsOf(job, this.isInvite(job));
  }
}
