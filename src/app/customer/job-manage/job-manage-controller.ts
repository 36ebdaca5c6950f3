import { computed, inject, Injectable, signal } from '@angular/core';
import { CandHighlightType, type HiresCandHighlightStatus } from '#core/common/work/candidate-kinds';
import { JobType } from '#core/common/work/job-kinds';
import type { CustomerPage, Side } from '#core/common/app/navigation-kinds';
import { UserDomain } from '#core/common/identity/user-domain';
import { Candidate } from '#core/models/candidate';
import type { JobShift } from '#core/models/job-shift';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { answerOf } from '#core/transport/answer-of';
import { Once } from '#core/transport/once';
import { done, succeed } from '#core/transport/refusal';
import { SharedCustomerFreelanceContractsService } from '#domain/contracts/shared-customer-freelance-contracts-service';
import { Job } from '#domain/jobs/job';
import { toJob } from '#domain/jobs/to-job';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import { offerFreelance, offerShifts } from '#shared/doors/customer/payment';
import { JobControllerBase } from '#shared/work/job-controller-base';
import { CustomerMeetingsController } from '../shared/customer-meetings-controller';
import { FreelanceJobs } from './freelance-jobs';
import { isOpen, negotiationsOf } from '#customer/shared/applicant/applicant';
import { toCandidates } from './managed-job';

/** An offer to somebody who has shown interest. */
export interface ShiftOffer {
  readonly candidate: Candidate;
  /** The ticked ones. */
  readonly shifts: readonly JobShift[];
  readonly isFreelance: boolean;
  readonly origin?: CustomerPage;
}

/** Where the screen before a candidate was opened from. */
export interface ScreenOrigin {
  readonly side?: Side;
  readonly fromPlanning?: boolean;
  readonly fromHome?: boolean;
  readonly fromNoti?: boolean;
  readonly fromChat?: boolean;
}

/** The job that a customer manages, with its shifts and its candidates, and what is done with them. */
@Injectable({ providedIn: 'root' })
export class JobManageController extends JobControllerBase {
  private readonly alertService = inject(BrxAlertService);
  private readonly doors = inject(Doors);
  private readonly freelanceContracts = inject(SharedCustomerFreelanceContractsService);
  private readonly freelanceJobs = inject(FreelanceJobs);
  private readonly freelanceVacancies = inject(SharedVacancyFixedFreelanceService);
  private readonly meetingsController = inject(CustomerMeetingsController);
  private readonly once = inject(Once);

  private readonly managed = signal({ job: new Job({}), isFreelance: false });
  readonly job = computed(() => this.managed().job);
  /** For whom the job is, in words. */
  readonly sendTo = computed(() => {
    const { job, isFreelance } = this.managed();
    if (isFreelance) return [this._('tk.freelance')];
    return [
      ...(job.allownormal ? [this._('CreateJob.Normal')] : []),
      ...(job.allowstudent ? [this._('tk.student')] : []),
      ...(job.allowflex ? [this._('CreateJob.Flex')] : []),
    ];
  });
  private loads = 0;

  // Loading

  /** Nothing while another job is still loaded. */
  jobWith(id?: number): Job | undefined {
    return this.job().id === id ? this.job() : undefined;
  }

  getJobShifts(jobId: number): Promise<void> {
    return this.load(false, async () =>
      toJob(await this.jService.getFullJob(jobId, JobType.Availability), this.customer),
    );
  }

  getJobInclDeletedShifts(jobId: number): Promise<void> {
    return this.load(false, async () => toJob(await this.jService.getJobAndShifts(jobId), this.customer));
  }

  getJobCandidates(jobId: number): Promise<void> {
    return this.load(false, async () => {
      const [record, results] = await Promise.all([
        this.jService.getFullJob(jobId, JobType.Availability),
        this.jService.getJobCandsV2(jobId, JobType.Availability),
      ]);
      const job = toJob(record, this.customer);
      job.candidates = Array.isArray(results) ? toCandidates(results, this.customer) : [];
      return job;
    });
  }

  /** The shifts and the candidates of a freelance vacancy, in the shape of other jobs. */
  getFreelanceCandidates(vacancyId: number): Promise<void> {
    return this.load(true, () => this.freelanceJobs.read(vacancyId, this.customer));
  }

  /** People may have gone on to another job meanwhile: the last one that was asked for counts. */
  private async load(isFreelance: boolean, read: () => Promise<Job>): Promise<void> {
    const load = ++this.loads;
    const job = await read();
    if (load === this.loads) this.managed.set({ job, isFreelance });
  }

  // Candidates

  /** Leads on to what the offer costs. */
  showReservePayment({ candidate, shifts, isFreelance, origin }: ShiftOffer): Promise<void> {
    if (isFreelance) {
      const { applicationId, componentId } = candidate;
      const selectedDaysId = idsOf(shifts);
      const currentFlow = 'makeoffer';
      return this.doors.open(offerFreelance, {
        currentFlow,
        applicationId,
        componentId,
        selectedDaysId,
        candidate,
        shifts,
        jobId: this.job().id,
        origin,
      });
    }
    return this.doors.open(offerShifts, {
      id: negotiationsOf(candidate.shifts),
      chosen: negotiationsOf(shifts),
      selectable: true,
      jobType: JobType.Normal,
      origin,
      jobId: this.job().id,
      candHighlightStatus: toGivenHighlight(candidate.highlight),
      newShifts: shifts,
    });
  }

  /** Offers once more what nobody has answered in time. */
  async resendOffer(ids: readonly number[], { candidate, shifts, isFreelance, origin }: ShiftOffer): Promise<void> {
    const question = {
      header: 'JobManage.makenewoffer',
      message: 'jobmanage.resendoffer.confirmationtext',
      no: 'tk.cancel',
      yes: 'JobManage.makenewoffer',
    };
    if (!(await this.alertService.isSure(question))) return;
    if (isFreelance) {
      const { componentId } = candidate;
      const currentFlow = 'resendoffer';
      return this.doors.open(offerFreelance, {
        currentFlow,
        componentId,
        selectedDaysId: ids,
        candidate,
        shifts,
        jobId: this.job().id,
        origin,
      });
    }
    const jobType = this.job().type;
    const chosen = negotiationsOf(shifts.filter(isOpen));
    return this.doors.open(offerShifts, { id: ids, chosen, selectable: false, jobType, origin, resendTo: candidate });
  }

  revokeOffer(negotiations: readonly number[]) {
    return this.jService.revokeOffer(negotiations);
  }

  revokeFreelanceOffer(componentId: number): Promise<unknown> {
    const revoked = this.freelanceContracts.revokeCustomerContractComponent(this.customer.id, componentId);
    return answerOf(revoked);
  }

  /** `banlink` keeps them from applying again. */
  rejectCandidate(negotiations: readonly number[], banlink = false, banremark = '') {
    return this.jService.rejectCandidate(negotiations, banlink, banremark);
  }

  rejectFreelanceApplication({ id: candidateId, applicationId }: Candidate): Promise<unknown> {
    const whose = { candidateId, vacancyId: this.job().id };
    return this.freelanceVacancies.customerRejectFixedFreelanceApplication(this.customer.id, applicationId!, whose);
  }

  setFavorite(candidateId: number, isFavorite: boolean) {
    return this.customerService.setFavorite(candidateId, isFavorite);
  }

  getCandidateJobs(candidateId: number, jobIds: readonly number[]) {
    return this.jService.getCandJobs(candidateId, jobIds);
  }

  scheduleinterview(job: Job, candidate: number, candidatename: string): Promise<void> {
    return this.meetingsController.scheduleInterview({ candidate, job: job.id, candidatename, shifts: job.shifts });
  }

  // The job and its shifts

  showButtonInviteNonFavorites(): boolean {
    return this.job().shifts.some(({ caninvitenonfavs }) => caninvitenonfavs);
  }

  inviteNonFavorites(isFreelance: boolean): Promise<unknown> {
    const { id } = this.job();
    return this.once.change<unknown, unknown>(
      ['invite all', id],
      () => (isFreelance ? this.freelanceVacancies.inviteAllFreelance(id) : this.jService.inviteAll(id)),
      async () => {
        await (isFreelance ? this.getFreelanceCandidates(id) : this.getJobCandidates(id));
        return !this.showButtonInviteNonFavorites() && done;
      },
    );
  }

  showInvited(): Promise<boolean> {
    return this.success(UserDomain.customer, 'cusinviteall');
  }

  cancelShift(shiftId: number) {
    const { id } = this.job();
    return this.once.change(
      ['shift', shiftId],
      () => this.jService.cancelShift(shiftId),
      async () => {
        const { shifts } = await this.jService.getFullJob(id, JobType.Availability);
        return shifts.every((shift) => shift.id !== shiftId) && done;
      },
    );
  }

  // Candidates, seen up close

  /** The profile, with all that the customer has ticked. */
  async showCandidate(candidate: Candidate, isFreelance: boolean, origin: ScreenOrigin): Promise<void> {
    const shown = isFreelance ? candidate : await this.readCandidate(candidate);
    const job = this.job();
    const isfromplanning = origin.fromPlanning;
    await this.navManager.customer.goToCandidateDetail({
      candidate: shown,
      job,
      freelance: isFreelance,
      isfromplanning,
    });
  }

  private async readCandidate(given: Candidate): Promise<Candidate> {
    const [negotiation] = negotiationsOf(given.shifts);
    const candidate = new Candidate(succeed(await this.jService.getNegoCandDetail(negotiation, true)).candidate);
    candidate.negotiationInfo = given.negotiationInfo;
    const isChosen = (id?: number) => given.shifts.some((shift) => shift.id === id && shift.chosen);
    candidate.shifts = candidate.shifts.map((shift) => ({ ...shift, chosen: isChosen(shift.id) }));
    return candidate;
  }

  /** From the calendar: one shift of a job, or an interview. */
  async showCandidateFromPlanning(
    place: { readonly negotiation: number; readonly job: number } | { readonly meetingDetail: number },
  ): Promise<void> {
    const isPlannedMeeting = 'meetingDetail' in place;
    const { job, candidate } = isPlannedMeeting
      ? succeed(await this.jService.getCandDetailForMeeting(place.meetingDetail))
      : await this.readFromCalendar(place.negotiation, place.job);
    await this.navManager.customer.goToCandidateDetail({
      job: toJob(job, this.customer),
      candidate: new Candidate(candidate),
      isfromplanning: true,
      isPlannedMeeting,
    });
  }

  private async readFromCalendar(negotiation: number, jobId: number) {
    const [job, answer] = await Promise.all([
      this.jService.getFullJob(jobId, JobType.Availability),
      this.jService.getNegoCandDetail(negotiation),
    ]);
    return { job, candidate: succeed(answer).candidate };
  }
}

const idsOf = (shifts: readonly JobShift[]) => shifts.flatMap(({ id }) => id ?? []);

/** A customer can't give the platform's own mark. */
const toGivenHighlight = (highlight?: CandHighlightType): HiresCandHighlightStatus =>
  highlight && highlight !== CandHighlightType.Eiti ? highlight : CandHighlightType.Normal;

/** A link names the kind of job, and an address that was opened anew has words only. */
export function isFreelanceJob(input?: { readonly freelance?: boolean | string; readonly type?: string }): boolean {
  if (input?.type === 'interim' || input?.type === 'freelance') return input.type === 'freelance';
  return String(input?.freelance) === 'true';
}
