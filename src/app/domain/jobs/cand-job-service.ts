import { inject, Injectable } from '@angular/core';
import { from, map, type Observable } from 'rxjs';
import { AppEvent } from '#core/common/app/app-event';
import { HireStatus } from '#core/common/work/hire-status';
import type { JobTarget, JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { CandJobRequests, CandJobURL } from '#core/common/wire/requests/candidate-requests';
import { isSameTiming, sameHours, type ShiftPart, type ShiftTiming } from '#core/common/dates/shift-timing';
import { quietly } from '#core/errors/quietly';
import { BrxService } from '#core/transport/brx-service';
import { Once } from '#core/transport/once';
import { done, succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import type {
  CandidateFeedback,
  CandidateJobDetails,
  CandidateJobShift,
  JobToRate,
  VacancyAcceptance,
} from './candidate-job-details';
import { CandidateCancelRequestService } from '../contracts/candidate-cancel-request-service';
import { mapCandidateTodoCollection, type CandidateTodoCollection, type CandidateTodos } from './candidate-todos';
import type { CheckInPossibilities, ClockOutShift } from './clock-records';
import { jobFlags } from './job-flags';
import { OpenAutoBackupsService } from './open-auto-backups-service';

type Ids = readonly number[];

/** A certificate may have to come before the contract. */
const accepted = [NegoStatus.Accepted, NegoStatus.Frozen];
const cancelled = [NegoStatus.CancelledByCandidate, NegoStatus.Ill, NegoStatus.LegallyAbsent];

export interface SignedDocument {
  readonly id: number;
  readonly type: string;
}

export interface InformationDocument extends SignedDocument {
  readonly url: string;
}

/** A job as lists of invites show it. It has the number of the invite. */
export interface InvitedVacancy {
  readonly id: number;
  readonly type: JobType;
  readonly jobTarget?: JobTarget;
  readonly functionName: string;
  readonly customerName: string;
  readonly customerPict?: string | null;
  readonly shifts: readonly { readonly at: string; readonly parts: readonly ShiftPart[] }[];
  /** The days are agreed on later. */
  readonly flexibleTime?: boolean;
  readonly from?: string;
  readonly to?: string;
  readonly hoursPerWeek?: number;
  readonly showHourlyWage: boolean;
  readonly nettPerHour?: number | null;
  readonly grossPerHour?: number | null;
  /** For all days. */
  readonly nett: number;
  readonly isFlexJob?: boolean;
  readonly isExpired?: boolean;
  readonly city: string;
  readonly distance: number;
}

/** What a candidate asks and tells about jobs. */
@Injectable({ providedIn: 'root' })
export class CandJobService extends BrxService {
  static readonly url = CandJobURL;
  protected override readonly flags = jobFlags;

  private readonly once = inject(Once);
  private readonly cancelRequests = inject(CandidateCancelRequestService);
  private readonly openAutoBackups = inject(OpenAutoBackupsService);
  private early?: {
    readonly candidateId: number;
    readonly answers: ReturnType<CandJobService['askTodos']>;
    readonly until: number;
  };

  private ask<Answer extends object = object>(request: string, payload: object = {}): Promise<RpcAnswer<Answer>> {
    return this.post<Answer>(CandJobService.url, request, payload);
  }

  /** An answer of the candidate. `aims` tells what becomes of each of these negotiations. */
  private answer<Answer extends object = object>(
    request: string,
    negotiations: Ids,
    aims: readonly NegoStatus[] | ((shift: CandidateJobShift) => boolean),
    payload: object,
  ): Promise<RpcAnswer<Answer>> {
    const isAnswered =
      typeof aims === 'function' ? aims : ({ status }: CandidateJobShift) => !!status && aims.includes(status);
    return this.once.change(
      [request, negotiations],
      () => this.ask<Answer>(request, payload),
      async () => (await this.are(negotiations, isAnswered)) && (done as RpcAnswer<Answer>),
    );
  }

  private async are(negotiations: Ids, test: (shift: CandidateJobShift) => boolean): Promise<boolean> {
    const { shifts } = succeed(await this.getJobDetailsFromNego(negotiations[0])).jobDetails;
    const own = shifts.filter(({ id }) => negotiations.includes(id));
    return own.length > 0 && own.every(test);
  }

  /** While the home and its person are still on their way. */
  askTodosAhead(candidateId: number): void {
    const answers = this.askTodos(candidateId);
    this.early = { candidateId, answers, until: Date.now() + 30_000 };
    // Who tries again asks anew.
    answers.catch(() => (this.early = undefined));
  }

  private askTodos(candidateId?: number) {
    return Promise.all([
      this.ask<CandidateTodos>(CandJobRequests.Todolist),
      this.openAutoBackups.getTodos(candidateId),
    ]);
  }

  async getToDoList(candidateId?: number): Promise<CandidateTodoCollection> {
    const { early } = this;
    this.early = undefined;
    const isFresh = early && early.candidateId === candidateId && early.until > Date.now();
    const [[answer, autoBackups], daysToCancel] = await Promise.all([
      isFresh ? early.answers : this.askTodos(candidateId),
      // Not ahead: it takes the person's country.
      quietly(this.cancelRequests.getDays()),
    ]);
    const todos = succeed(answer);
    const { badge, chatBadge } = todos;
    this.events.publish(AppEvent.canTodoNewCount, { badge, chatBadge });
    this.events.publish(AppEvent.chatBadge, { badge: chatBadge });
    return mapCandidateTodoCollection(todos, autoBackups, daysToCancel);
  }

  getToDoReasons(type: string) {
    return this.ask<{ reasons: { id: number; name: string }[] }>(CandJobRequests.Todoreasons, { type });
  }

  getJobsOverview(year: number, month: number) {
    return this.ask<{ shifts: { date: string }[] }>(CandJobRequests.Shiftsoverview, { year, month });
  }

  getHiresByDate(from: Date, to: Date) {
    return this.ask(CandJobRequests.HiresByDate, { from, to });
  }

  findJobs() {
    return this.ask(CandJobRequests.Findjobs);
  }

  getJobDetails(jobid: number) {
    return this.ask<{ jobDetails: CandidateJobDetails }>(CandJobRequests.Getjobdetails, { jobid });
  }

  getJobDetailsFromNego(negotiationid: number) {
    return this.ask<{ jobDetails: CandidateJobDetails }>(CandJobRequests.Getjobdetails, { negotiationid });
  }

  getJobDetailsForFeedback(negoId: number) {
    return this.ask<{ jobDetails: JobToRate }>(CandJobRequests.GetJobDetailsForFeedback, { negoId });
  }

  getVacancyDetails(inviteId: number) {
    return this.ask<{ result: CandidateJobDetails }>(CandJobRequests.VacancyDetails, { inviteId });
  }

  getVacanciesByIds(ids: Ids) {
    return this.ask<{ results: InvitedVacancy[] }>(CandJobRequests.VacanciesById, { ids });
  }

  /** Adds a job that somebody shared to the candidate's vacancies. */
  requestJobVacancy(jobid: number) {
    return this.ask<{ negotiations: { id: number }[] }>(CandJobRequests.Requestjobvacancy, { jobid });
  }

  getPendingShift(negotiation: number) {
    return this.ask<{ oldShift: ChangedShift; newShift: ChangedShift; reason: { reason: string }[] }>(
      CandJobRequests.Pendingshift,
      { negotiation },
    );
  }

  getShiftDetailsForNego(negotiation: number) {
    return this.ask<{ shift: ClockOutShift }>(CandJobRequests.Getshiftdtlfornego, { negotiation });
  }

  /** "A" accepts, "D" declines. `agreed` is what holds from then on. */
  respondToChangedShift(negotiation: number, response: 'A' | 'D', schooldayworkreason?: number, agreed?: ShiftTiming) {
    return this.answer(
      CandJobRequests.Respondeditnego,
      [negotiation],
      (shift) => shift.status === NegoStatus.Accepted && (!agreed || isSameTiming(shift, agreed)),
      { negotiation, response, schooldayworkreason },
    );
  }

  respondToCancelShift(negotiation: number, response: 'A' | 'D') {
    const aim = response === 'A' ? NegoStatus.CancelledByCustomer : NegoStatus.Accepted;
    return this.answer(CandJobRequests.Respondcancelnego, [negotiation], [aim], { negotiation, response });
  }

  acceptOffer(
    negotiations: Ids,
    terms: object,
    password: string,
    schooldayworkreason = 0,
    hasshoes?: boolean,
    shoesize?: number,
    shoeowner?: string,
    candidateAcceptsDangerousOrUnhealthyJob?: boolean,
    signInformationDocument?: SignedDocument,
  ) {
    return this.answer(CandJobRequests.Acceptoffer, negotiations, accepted, {
      negotiations,
      terms,
      password,
      schooldayworkreason,
      hasshoes,
      shoesize,
      shoeowner,
      candidateAcceptsDangerousOrUnhealthyJob,
      signInformationDocument,
    });
  }

  acceptVacancyAsAnOffer(
    vacancydetail: VacancyAcceptance,
    candidateAcceptsDangerousOrUnhealthyJob?: boolean,
    signInformationDocument?: SignedDocument,
  ) {
    const ids = vacancydetail.negotiations.map(({ id }) => id);
    const payload = { vacancydetail, candidateAcceptsDangerousOrUnhealthyJob, signInformationDocument };
    const request = CandJobRequests.Acceptvacancyananoffer;
    return this.answer<{ hasDays?: boolean; reason?: string }>(request, ids, accepted, payload);
  }

  acceptInstantContractVacancy(
    vacancydetail: VacancyAcceptance,
    candidateAcceptsDangerousOrUnhealthyJob?: boolean,
    hasShoes?: boolean,
    shoeSize?: number,
    shoeOwner?: string,
    signInformationDocument?: SignedDocument,
  ) {
    const ids = vacancydetail.negotiations.map(({ id }) => id);
    return this.answer(CandJobRequests.AcceptInstantContractVacancy, ids, accepted, {
      vacancydetail,
      candidateAcceptsDangerousOrUnhealthyJob,
      signInformationDocument,
      shoeInfo: { hasShoes, shoeSize, shoeOwner },
    });
  }

  declineOffer(negotiations: Ids) {
    return this.answer(CandJobRequests.Declineoffer, negotiations, [NegoStatus.Declined], { negotiations });
  }

  showInterest(negotiations: Ids) {
    return this.answer(CandJobRequests.Showinterest, negotiations, [NegoStatus.Interested], { negotiations });
  }

  /** In lists people turn down one job after another, so nothing is held until the answer is there. */
  notInterested(negotiations: Ids) {
    return this.once.changeMeanwhile(
      [CandJobRequests.Notinterested, negotiations],
      () => this.ask(CandJobRequests.Notinterested, { negotiations }),
      async () => (await this.are(negotiations, ({ status }) => status === NegoStatus.NotInterested)) && done,
    );
  }

  /** Takes back the interest shown. */
  notInterestedAterAll(negotiationIds: Ids) {
    const request = CandJobRequests.NotInterestedAfterAll;
    return this.answer(request, negotiationIds, [NegoStatus.NotInterested], { negotiationIds });
  }

  cancelContract(cancelationdetails: string, negotiationid: Ids) {
    return this.answer(CandJobRequests.Cancelcontract, negotiationid, cancelled, { cancelationdetails, negotiationid });
  }

  submitFeedback(feedback: CandidateFeedback, negotiationid: number) {
    return this.once.create({
      content: ['feedback', negotiationid],
      details: feedback,
      isUnique: true,
      send: () => this.ask(CandJobRequests.Submitfeedback, { feedback, negotiationid }),
      find: async () => {
        const { needsreview } = succeed(await this.getJobDetailsForFeedback(negotiationid)).jobDetails;
        return needsreview ? [] : [{ ...done, id: negotiationid }];
      },
    });
  }

  getInformationDocument(customerId: number, subfunctionId: number) {
    return this.ask<{ result: InformationDocument }>(CandJobRequests.InfoDoc_get, { customerId, subfunctionId });
  }

  signInformationDocument(customerId: number, subfunctionId: number, id: number, type: string): Observable<void> {
    const signInformationDocument: SignedDocument = { id, type };
    const answer = this.ask('signinformationdocument', { customerId, subfunctionId, signInformationDocument });
    return from(answer).pipe(map((given) => void succeed(given)));
  }

  doClockInOut(hire: ClockOutShift) {
    const isSent = ({ status }: ClockOutShift) => status === HireStatus.ClockedOut;
    return this.end(hire.negotiation, CandJobRequests.Clockinout, { hire }, isSent);
  }

  /** The end of a day's work. What it brings may get lost with the answer. */
  private end(
    id: number,
    request: string,
    payload: object,
    isSent: (now: ClockOutShift) => boolean | Promise<boolean>,
  ): Promise<RpcAnswer<{ newFee: number; shiftConfirmed?: boolean }>> {
    return this.once.create({
      content: [request, id],
      details: payload,
      isUnique: true,
      send: () => this.ask<{ newFee: number }>(request, payload),
      find: async () => {
        const { shift } = succeed(await this.getShiftDetailsForNego(id));
        return (await isSent(shift)) ? [{ ...done, id, newFee: 0 }] : [];
      },
    });
  }

  getShiftToClockOut() {
    return this.ask<{ shift?: ClockOutShift }>(CandJobRequests.Shifttoclockout);
  }

  confirmHireViaQr(negotiationId: number, qrcode: string, hireendinfo: ConfirmedHours) {
    const { ConfirmedByCustomer, ConfirmedByCandidate, Paid } = HireStatus;
    const confirmed: readonly HireStatus[] = [ConfirmedByCustomer, ConfirmedByCandidate, Paid];
    const payload = { negotiationId, qrcode, hireendinfo };
    return this.end(negotiationId, CandJobRequests.ConfirmHire, payload, async ({ status }) => {
      if (!confirmed.includes(status)) return false;
      // The company may have confirmed other hours itself.
      const { parts } = succeed(await this.getJobDetailsForFeedback(negotiationId)).jobDetails;
      return sameHours(parts, hireendinfo.parts);
    });
  }

  getClockinWithTagPossibilities(tagId?: string) {
    return this.ask<CheckInPossibilities>(CandJobRequests.Getclockinpossibilities, { tagId });
  }

  doCheckinStartJob(tagId?: string) {
    return this.ask(CandJobRequests.Firstclockin, { tagId });
  }

  doCheckinLocationChange(tagId?: string) {
    return this.ask(CandJobRequests.Clockinlocationchange, { tagId });
  }

  doCheckinBreak(tagId: string | undefined, start: boolean) {
    return this.ask(CandJobRequests.Clockinbreak, { tagId, start });
  }

  doCheckinEndJob(tagId?: string) {
    return this.ask(CandJobRequests.Lastclockout, { tagId });
  }
}

interface ConfirmedHours {
  readonly parts: readonly ShiftPart[];
  readonly hasbreak: boolean;
  readonly paidbreak?: string;
}

/** A shift that the customer wants to change or cancel, before and after. */
export interface ChangedShift {
  readonly at: string;
  readonly parts: readonly { readonly start: number; readonly stop: number }[];
  readonly hasbreak: boolean;
  readonly jobtype: JobType;
  readonly target: string;
  readonly showhourlywage: boolean;
  readonly nett: number;
  readonly nph: number;
  readonly gph: number;
  readonly practical: string;
  readonly isschoolday: boolean;
  readonly subfunctionname: string;
  readonly commercialname: string;
  readonly customerstorypict1url: string;
}
