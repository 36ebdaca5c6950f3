import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { listOf } from '#core/common/values/values';
import { AppEvent } from '#core/common/app/app-event';
import { CandHighlightType, type HiresCandHighlightStatus } from '#core/common/work/candidate-kinds';
import { CandidateType } from '#core/common/work/candidate-type';
import { HttpStatus } from '#core/common/wire/http-status';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { InviteWhy } from '#core/common/work/invite-why';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { toServerValue } from '#core/common/wire/wire-flags';
import { CustJobDayRequests, CustJobRequests, CustShiftRequests } from '#core/common/wire/requests/customer-requests';
import { timesOf, type ShiftTiming } from '#core/common/dates/shift-timing';
import type { Customer } from '#core/models/customer';
import { answerOf } from '#core/transport/answer-of';
import { BrxService } from '#core/transport/brx-service';
import { Once } from '#core/transport/once';
import { done, Outdated, Refusal, succeed } from '#core/transport/refusal';
import type { RpcAnswer, RpcRefusal } from '#core/transport/rpc-answer';
import { SharedCustomerFinanceSettingsService } from '../finance/shared-customer-finance-settings-service';
import { SharedVacancyUnifiedCustomerService } from '../vacancies/shared-vacancy-unified-customer-service';
import {
  mapCustomerTodoCollection,
  type CancelledJob,
  type CustomerTodoCollection,
  type CustomerTodos,
} from './customer-todos';
import type { CancellationDetails, EmploymentShift } from './employment-shifts';
import type { RatedAgain, RatedHire, ShiftManageShift, ShiftScore } from './hours-to-confirm';
import type { IdentityToValidate } from './identity-to-validate';
import { Job } from './job';
import { contentOf } from './job-content';
import { jobFlags } from './job-flags';
import type { FeeCode, JobCandidate, ManagedJob, MatchingFavorite, OfferShift } from './managed-job';
import type { MeetingCalendarEntry, SentShiftEntry, ShiftCalendarEntry } from './shift-calendar';
import { mapVacancyTemplate, type VacancyTemplate } from './vacancy-templates';

type Ids = readonly number[];

/** What a job would cost with these people, or why it can't be. */
export interface JobValidation {
  readonly shifts?: readonly { readonly shift: { readonly at: string }; readonly message: string }[];
  readonly candidates?: readonly {
    readonly id: number;
    readonly gross: number;
    readonly firstname: string;
    readonly lastname: string;
    readonly callingname: string;
    readonly shift: Pick<OfferShift, 'at' | 'parts' | 'codes'> & Partial<Pick<OfferShift, 'contractphase'>>;
  }[];
}

const highlights: Readonly<Record<string, number | undefined>> = {
  [CandHighlightType.Elite]: 2,
  [CandHighlightType.TopMatch]: 1,
};

/** The candidate may still have to agree. */
const cancelled = [NegoStatus.CancelRequest, NegoStatus.CancelledByCustomer];

/** What a customer asks and tells about jobs, their candidates and their hours. */
@Injectable({ providedIn: 'root' })
export class CustJobService extends BrxService {
  static readonly url = 'CustJob';
  static readonly shiftUrl = 'CustShift';
  static readonly jobDay = 'CustJobDay';
  protected override readonly flags = jobFlags;

  private readonly financeSettings = inject(SharedCustomerFinanceSettingsService);
  private readonly once = inject(Once);
  private readonly vacancies = inject(SharedVacancyUnifiedCustomerService);
  /** How many people were wanted before the answer to a cancellation, by notification. */
  private readonly placesBefore = new Map<number, number>();

  private ask<Answer extends object = object>(request: string, payload: object): Promise<RpcAnswer<Answer>> {
    return this.post<Answer>(CustJobService.url, request, payload);
  }

  private askForShift<Answer extends object = object>(request: string, payload: object): Promise<RpcAnswer<Answer>> {
    return this.post<Answer>(CustJobService.shiftUrl, request, payload);
  }

  // Jobs. With a single field to read, the answer is that field, or a refusal.

  getJobAndShifts(id: number) {
    return this.post<{ job: ManagedJob }, 'job'>(CustJobService.url, CustJobRequests.Getjobandshifts, { id }, pickJob);
  }

  getFullJob(id: number, type: string = JobType.Availability) {
    return this.post<{ job: ManagedJob }, 'job'>(CustJobService.url, CustJobRequests.Getfull, { id, type }, pickJob);
  }

  async getLastJobs(nr: number, customer: Customer): Promise<Job[] | undefined> {
    const { jobs } = await this.ask<{ jobs: object[] }>(CustJobRequests.Lastjobs, { nr });
    return jobs?.map((record) => new Job(record, customer));
  }

  /** Of the newest those that look for people for the same work at the same times. */
  findSameJobs(job: Readonly<Job>, customer: Customer): Promise<readonly Job[]> {
    // An offer makes a job, too: only those who got it are there.
    const wasSought = ({ why }: JobCandidate) => why !== InviteWhy.DirectOffer;
    return this.findSame(job, customer, (people) => !people.length || people.some(wasSought));
  }

  /** Of the newest those for which one of these people got an offer of the same work at the same times. */
  findSameOffers(job: Readonly<Job>, customer: Customer, ids: Ids): Promise<readonly Job[]> {
    const hasOffer = ({ id, status }: JobCandidate) => ids.includes(id) && status !== NegoStatus.Interested;
    return this.findSame(job, customer, (people) => people.some(hasOffer));
  }

  private async findSame(
    job: Readonly<Job>,
    customer: Customer,
    isMeant: (people: readonly JobCandidate[]) => boolean,
  ): Promise<readonly Job[]> {
    const jobs = await this.getLastJobs(10, customer);
    if (!jobs) throw new Refusal([]);
    const same = jobs.filter((one) => contentOf(one) === contentOf(job));
    const people = await Promise.all(same.map(({ id }) => this.getJobCandsV2(id)));
    return same.filter((_, index) => {
      const candidates = people[index];
      if (!Array.isArray(candidates)) throw new Refusal([]);
      return isMeant(candidates);
    });
  }

  editJob(job: Readonly<Job>) {
    return this.ask(CustJobRequests.Editjob, { job: job.serialize() });
  }

  jobValidation(job: Readonly<Job>, favs: Ids) {
    return this.ask<JobValidation>(CustJobRequests.Jobvalidation, { job: job.serialize(), favs });
  }

  matchJobParams(job: Readonly<Job>) {
    return this.ask<{ favorites: MatchingFavorite[] }>(CustJobRequests.Matchjobparams, { job: job.serialize() });
  }

  deleteJob(job: number) {
    return this.delete(CustJobRequests.Delete, job, { job });
  }

  softDeleteJob(jobId: number) {
    return this.delete(CustJobRequests.Softdeletejob, jobId, { jobId });
  }

  /** One that is only closed is still there to be read. */
  private delete(request: string, id: number, payload: object) {
    return this.once.change(
      [request, id],
      () => this.ask(request, payload),
      async () => {
        const { status } = await this.ask(CustJobRequests.Getfull, { id, type: JobType.Availability });
        return status !== HttpStatus.OK && (await this.vacancies.areClosed([id])) && done;
      },
    );
  }

  closeJobs(jobs: Ids) {
    return this.once.change(
      [CustJobRequests.Closejobs, jobs],
      () => this.ask(CustJobRequests.Closejobs, { jobs }),
      async () => (await this.vacancies.areClosed(jobs)) && done,
    );
  }

  inviteAll(id: number) {
    return this.ask(CustJobRequests.Inviteall, { id });
  }

  async getShiftsForDate(date: Date, offset: number, offsetmeeting: number) {
    const payload = { date, offset, offsetmeeting };
    const { shifts = [], meetings = [] } = succeed(
      await this.ask<{ shifts?: SentShiftEntry[]; meetings?: MeetingCalendarEntry[] }>(
        CustJobRequests.Shiftsfordate,
        payload,
      ),
    );
    return {
      shifts: shifts.map((one): ShiftCalendarEntry => ({ ...one, candidates: one.candidates ?? [] })),
      meetings,
    };
  }

  /** Page by page. */
  async getWholeDay(date: Date): Promise<{ shifts: ShiftCalendarEntry[]; meetings: MeetingCalendarEntry[] }> {
    const day = { shifts: [] as ShiftCalendarEntry[], meetings: [] as MeetingCalendarEntry[] };
    for (;;) {
      const { shifts, meetings } = await this.getShiftsForDate(date, day.shifts.length, day.meetings.length);
      if (!shifts.length && !meetings.length) return day;
      day.shifts.push(...shifts);
      day.meetings.push(...meetings);
    }
  }

  /** January is month 0. */
  getShiftsOverview(year: number, month: number) {
    return this.ask<{ shifts: { date: string; status: string }[] }>(CustJobRequests.Shiftsoverview, { year, month });
  }

  getVacanciesTemplates(_customerId?: number): Observable<VacancyTemplate[]> {
    return this.vacancies.getVacancyTemplates().pipe(map((templates) => templates.map(mapVacancyTemplate)));
  }

  // New jobs and offers

  /** Without a choice every candidate who matches is invited. */
  createJobAndInviteAllV2(job: Readonly<Job>) {
    return this.create(job, []);
  }

  createJobAndInviteFavoritesV2(job: Readonly<Job>, candidates: Ids) {
    return this.create(job, candidates);
  }

  createOffer(job: Readonly<Job>, candidates: Ids) {
    return this.create(job, candidates);
  }

  private create(job: Readonly<Job>, candidates: Ids) {
    return this.ask<{ job: { id: number }; invited: number; result?: { negotiations: { id: number }[] } }>(
      CustJobRequests.CreatejobV2,
      { job: job.toICreateJobV2(), candidates },
    );
  }

  /** An offer asks for no languages and vehicles: the customer knows the people. */
  createJobAndOffer(job: Readonly<Job>, candidates: Ids) {
    const { candidates: _, ...fields } = job.serialize();
    return this.ask<{ result: { negotiations: { id: number }[] } }>(CustJobRequests.CreateJobAndOffer, {
      candidates,
      job: { ...fields, languages: [], vehicles: [] },
    });
  }

  resendOffer(negoIds: Ids) {
    return this.ask('resendoffer', { negoIds });
  }

  // Candidates and their negotiations

  getNegoCandDetail(negotiation: number, getsimilarstatusshifts = false) {
    return this.ask<{ candidate: Omit<JobCandidate, 'negotiationInfo'> }>(CustJobRequests.Negocanddetail, {
      negotiation,
      getsimilarstatusshifts,
    });
  }

  getNegoShiftForFeedback(negotiation: number) {
    return this.ask<{ shift: ShiftManageShift; checkins: object[] }>(CustJobRequests.Shiftforfeedback, {
      negotiation,
      status: '',
    });
  }

  getShiftsforNegos(negotiation: Ids) {
    return this.ask<{ shift: OfferShift[] }>(CustJobRequests.Shift, { negotiation, status: '' });
  }

  getHire(negotiation: number) {
    return this.ask<{ hire: RatedHire }>(CustJobRequests.Hire, { negotiation });
  }

  /** Those whom the platform marks as a good match come first. */
  async getJobCandsV2(
    id: number,
    type: string = JobType.Availability,
  ): Promise<JobCandidate[] | RpcRefusal | undefined> {
    const results = await this.post<{ results: JobCandidate[] }, 'results'>(
      CustJobService.url,
      CustJobRequests.JobcandsV2,
      { id, type },
      { pick: 'results' },
    );
    const weight = ({ highlight }: JobCandidate) => highlights[highlight] ?? 0;
    return Array.isArray(results) ? results.sort((first, second) => weight(second) - weight(first)) : results;
  }

  /** Whether the customer has still to answer somebody who wants this job. */
  async hasApplied(candidate: number, job: number): Promise<boolean> {
    const people = await this.getJobCandsV2(job);
    if (!Array.isArray(people)) throw new Refusal([]);
    return people.some(({ id, status }) => id === candidate && status === NegoStatus.Interested);
  }

  /** How the prices add up, in the order of the negotiations. */
  getCodes(negotiations: Ids, type?: string) {
    return this.post<{ codes: { codes: FeeCode[] }[] }, 'codes'>(
      CustJobService.url,
      CustJobRequests.Codes,
      { negotiations, type },
      { pick: 'codes' },
    );
  }

  editNegotiation(shift: Partial<ShiftTiming>, negotiation: number, companyunit = 0, changedshift = false) {
    const hoursOf = ({ at, parts = [] }: Partial<ShiftTiming>) =>
      at && JSON.stringify([dateTimeToDateString(at), timesOf(parts)]);
    return this.once.change(
      [CustJobRequests.Editnego, negotiation, hoursOf(shift)],
      () => this.ask(CustJobRequests.Editnego, { shift, negotiation, companyunit, changedshift }),
      async () => {
        if (!changedshift) return false;
        const { shift: wanted } = succeed(await this.getNewShiftInfo(negotiation));
        return hoursOf(wanted) === hoursOf(shift) && done;
      },
    );
  }

  cancelNego(reason: string, negotiation: number) {
    return this.end(CustJobRequests.Cancelnego, negotiation, cancelled, { reason, negotiation });
  }

  /** Not if more of the days have to be paid by now than the customer has read. */
  cancelNegos(reason: string, negotiationIds: Ids, costs?: CancellationDetails) {
    const demandSameCosts = async () => {
      if (!costs) return;
      const { cancelWithPay } = succeed(await this.getCancellationDetails(negotiationIds)).result;
      const isTold = ({ at }: { readonly at: string }) => costs.cancelWithPay.some((day) => day.at === at);
      if (!cancelWithPay.every(isTold)) throw new Outdated();
    };
    const payload = { negotiationIds, reason };
    return this.end(CustJobRequests.Cancelnegos, negotiationIds, cancelled, payload, false, demandSameCosts);
  }

  revokeOffer(negoId: number | Ids) {
    return this.end(CustJobRequests.Revokeoffer, negoId, [NegoStatus.Rejected, NegoStatus.Revoked], { negoId });
  }

  /** Who was turned down before, but not for good, isn't banned by a second press: the server refuses it. */
  rejectCandidate(negoId: number | Ids, banlink = false, banremark = '') {
    const payload = { negoId, banlink, banremark };
    return this.end(CustJobRequests.Rejectcandidate, negoId, [NegoStatus.Rejected], payload, banlink);
  }

  /** All of these negotiations have one of the statuses then. */
  private end(
    request: string,
    negotiations: number | Ids,
    aims: readonly unknown[],
    payload: object,
    bans = false,
    lookBefore?: () => Promise<void>,
  ) {
    return this.once.change(
      [request, negotiations, bans],
      async () => {
        await lookBefore?.();
        return this.ask(request, payload);
      },
      async () => {
        const answers = await Promise.all(listOf(negotiations).map((id) => this.getNegoCandDetail(id)));
        const candidates = answers.map((answer) => succeed(answer).candidate);
        const isDone = candidates.every(
          ({ status, type }) => aims.includes(status) && (!bans || type === CandidateType.Ban),
        );
        return isDone && done;
      },
    );
  }

  getNewShiftInfo(negoid: number) {
    return this.ask<{ shift: ShiftTiming }>(CustJobRequests.Getnewshiftinfo, { negoid });
  }

  getCandidateForNego(negoId: number) {
    return this.ask<{ candidate: JobCandidate[] }>(CustJobRequests.Getcandidatefornego, { negoId });
  }

  getCandidateByNegoId(negotationId: number) {
    return this.ask<{ data: { firstname: string; lastname: string; studenthours: number }[] }>(
      CustJobRequests.Candidatesbynegoid,
      { negotationId },
    );
  }

  getCandDetailForMeeting(meetingdtlid: number) {
    return this.ask<{ job: ManagedJob; candidate: JobCandidate }>(CustJobRequests.Getcanddetailforinterview, {
      meetingdtlid,
    });
  }

  getCandJobs(candidate: number, jobs: Ids) {
    return this.ask<{ jobs: object[] }>(CustJobRequests.Candjobs, { candidate, jobs });
  }

  getBasicCandidateById(id: number) {
    return this.ask<{ result: { statute: string; profilePicture: string | null } }>(CustJobRequests.CandBasic, { id });
  }

  setCandidateHighlightStatus(negoIds: Ids, candHighlightStatus: HiresCandHighlightStatus) {
    return this.ask(CustJobRequests.SetCandidateHighlightStatus, { negoIds, candHighlightStatus });
  }

  /** What else the customer wants from then on travels in the hire. */
  submitRatings(hire: RatedAgain, score: ShiftScore) {
    return this.ask(CustJobRequests.Submitrating, { hire, score });
  }

  getIdentityValidationDetail(negotiation: number) {
    return this.ask<{ idvalidationdetails: IdentityToValidate }>(CustJobRequests.IdentityValidationDetail, {
      negotiation,
    });
  }

  /** Older apps had the customer type the password; now a fresh login comes first and it stays empty. */
  validateIdentity(negotiation: number, password: string, validated = false) {
    return this.once.change(
      [CustJobRequests.ValidateIdentity, negotiation, validated],
      () => this.ask(CustJobRequests.ValidateIdentity, { negotiation, password, validated: toServerValue(validated) }),
      async () => {
        const { identityvalidatedby } = succeed(
          await this.getIdentityValidationDetail(negotiation),
        ).idvalidationdetails;
        return validated && identityvalidatedby > 0 && done;
      },
    );
  }

  getEmploymentShiftsToCancel(negotiationId: number) {
    return this.ask<{ results: EmploymentShift[] }>(CustJobRequests.FrGetEmploymentShiftsToCancel, { negotiationId });
  }

  getCancellationDetails(negotiationIds: Ids) {
    return this.ask<{ result: CancellationDetails }>(CustJobRequests.FrCancellationDetails, { negotiationIds });
  }

  // Shifts and job days

  cancelShift(shift: number) {
    return this.ask(CustJobRequests.Cancelshift, { shift });
  }

  editShift(shift: object) {
    return this.askForShift(CustShiftRequests.Editshift, { shift });
  }

  editShifts(shifts: readonly object[]) {
    return this.askForShift(CustShiftRequests.Editshifts, { shifts });
  }

  getCandidate(id: number, shift: number) {
    return this.askForShift<{ candidate: { id: number; firstname: string; lastname: string; aboutpicturl: string } }>(
      CustShiftRequests.GetCandidate,
      { id, shift },
    );
  }

  checkOfferForOverLappingShifts(shifts: readonly object[]) {
    return this.askForShift<{ overlap: boolean }>(CustShiftRequests.Checkofferforoverlappingshifts, { shifts });
  }

  validateShiftBeforEedit(shift: object) {
    return this.askForShift<{ data?: { reasons: { candidate: string; messageText: string }[] } }>(
      CustShiftRequests.Validateshiftbeforeedit,
      { shift },
    );
  }

  markCandidateAsPresent(candid: number, negoid: number, addtofavorite: boolean, labeltoadd?: string) {
    const payload = { candid, negoid, addtofavorite, labeltoadd };
    return this.post(CustJobService.jobDay, CustJobDayRequests.MarkPresent, payload);
  }

  markCandidateAsAbsent(candid: number, negoid: number) {
    return this.post(CustJobService.jobDay, CustJobDayRequests.MarkAbsent, { candid, negoid });
  }

  // What is left to do

  async getToDoList(): Promise<CustomerTodoCollection> {
    const [answer, useCostCenters] = await Promise.all([this.readTodos(), this.usesCostCenters()]);
    const todos = succeed(answer);
    this.events.publish(AppEvent.chatBadge, { badge: todos.chatBadge });
    return mapCustomerTodoCollection(todos, useCostCenters);
  }

  private readTodos() {
    return this.post<CustomerTodos>(CustJobService.url, CustJobRequests.Gettodolistjobs);
  }

  private async usesCostCenters(): Promise<boolean> {
    const settings$ = this.financeSettings.getCustomerFinanceSettings();
    const settings = await answerOf(settings$).catch(() => undefined);
    return settings?.useCostCenters ?? false;
  }

  getToDoDataJobCanceledForId(notificationId: number) {
    return this.ask<{ data: CancelledJob[] }>(CustJobRequests.Gettododatajobcanceled, { notificationId });
  }

  sendTodoResponseJobCanceled(todo: CancelledJob, searchAgain: 'Y' | 'F' | 'N') {
    const { notifications, shifts: shiftIds } = todo;
    // A colleague may have decided otherwise: whoever wants nobody else gives up the place.
    let isOther = false;
    return this.once.create({
      content: ['cancelled job', ...notifications],
      // Who thinks better of it has to hear that the first answer holds.
      details: searchAgain,
      isUnique: true,
      send: async () => {
        if (isOther) throw new Outdated();
        return this.ask(CustJobRequests.Todoresponsejobcanceled, { shiftIds, notifications, searchAgain });
      },
      find: async () => {
        const [id] = notifications;
        const [isSettled, places] = await Promise.all([
          this.isSettled(notifications),
          this.vacancies.countPlaces(todo.job, todo.dates),
        ]);
        if (!isSettled) {
          this.placesBefore.set(id, places);
          return [];
        }
        const before = this.placesBefore.get(id);
        isOther = !!before && places < before !== (searchAgain === 'N');
        return [{ ...done, id, isOther }];
      },
    });
  }

  /** Whether the customer has answered what these notifications told of. */
  async isSettled(notifications: Ids): Promise<boolean> {
    const { jobcanceled = [], meetingdeclined = [] } = succeed(await this.readTodos());
    const open = [
      ...jobcanceled.flatMap((one) => one.notifications),
      ...meetingdeclined.map((one) => one.notification),
    ];
    return !notifications.some((one) => open.includes(one));
  }
}

const pickJob = { pick: 'job' } as const;
