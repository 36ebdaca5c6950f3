import { computed, inject, Injectable, signal } from '@angular/core';
import { firstValueFrom, share } from 'rxjs';
import type { ApiCandidate } from '#api/core/models/candidates';
import type { ApiProfileStatus } from '#api/core/models/profiles';
import type { ApiCriteriaAnswer } from '#api/core/models/vacancies';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { CandidateStatute } from '#core/common/work/candidate-kinds';
import { CandidateType } from '#core/common/work/candidate-type';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { NegoStatus } from '#core/common/work/nego-status';
import { toPoolType } from '#core/common/work/pool-members';
import { quietly } from '#core/errors/quietly';
import { Candidate } from '#core/models/candidate';
import type { CandidateRecord } from '#core/models/candidate-record';
import { inputOf } from '#core/navigation/door';
import type { CandidateDetailNavData } from '#core/navigation/nav-data';
import { AppController } from '#core/pages/app-controller';
import { answerOf } from '#core/transport/answer-of';
import { succeed } from '#core/transport/refusal';
import { CustomerService } from '#core/user/customer-service';
import { CandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import { SharedCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import { daysThatCount, type FreelanceComponent } from '#domain/contracts/freelance-component';
import { SharedCustomerFreelanceContractsService } from '#domain/contracts/shared-customer-freelance-contracts-service';
import { SharedCustomerUnifiedContractsService } from '#domain/contracts/shared-customer-unified-contracts-service';
import { CustomerController } from '#domain/customers/customer-controller';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { Job } from '#domain/jobs/job';
import { getLegacyCandidateStatus } from '#domain/jobs/legacy-values';
import { isPoolMemberBlocked } from '#domain/pool/is-pool-member-blocked';
import { PoolController } from '#domain/pool/pool-controller';
import { VacancyCriteriaService } from '#domain/vacancies/vacancy-criteria-service';
import { isOpen } from '#customer/shared/applicant/applicant';
import { CandidateFinder } from './candidate-finder';
import { readinessOf } from './readiness';

const studentsWithoutHours: readonly (string | undefined)[] = [
  CandidateStatute.StudentNoHours,
  CandidateStatute.StudentNoHoursNoMed,
];

/** Whom a customer looks at, and for which work. */
@Injectable()
export class SeenCandidate {
  private readonly ctrl = inject(AppController);
  private readonly candidates = inject(SharedCandidateService);
  private readonly contracts = inject(SharedCustomerFreelanceContractsService);
  private readonly criteria = inject(VacancyCriteriaService);
  private readonly customerController = inject(CustomerController);
  private readonly customerService = inject(CustomerService);
  private readonly finder = inject(CandidateFinder);
  private readonly jobs = inject(CustJobService);
  private readonly poolController = inject(PoolController);
  private readonly profiles = inject(CandidateProfileService);
  private readonly unifiedContracts = inject(SharedCustomerUnifiedContractsService);

  private readonly given = signal<CandidateDetailNavData | undefined>(inputOf(CustomerRoutes.candidatedetail));
  private readonly givenJob = computed(() => this.given()?.job ?? new Job({}));
  get isGiven(): boolean {
    return !!this.given();
  }
  get job(): Job {
    return this.givenJob();
  }
  get isFreelance(): boolean {
    return !!this.given()?.freelance;
  }
  get isFromPeople(): boolean {
    return !!this.given()?.isFromPeople;
  }
  get isFromPlanning(): boolean {
    return !!this.given()?.isfromplanning;
  }
  get isFromChat(): boolean {
    return !!this.given()?.isfromchatdtl;
  }
  get isPlannedMeeting(): boolean {
    return !!this.given()?.isPlannedMeeting;
  }
  get navdataType() {
    return this.given()?.type;
  }
  /** The day in the calendar from which the customer comes. */
  get day() {
    return this.given()?.day;
  }
  get blanketApplication() {
    return this.given()?.blanketApplication;
  }

  readonly candidate = signal(this.prepare(this.given()?.candidate ?? new Candidate({})));
  readonly name = computed(() => this.candidate().displayname || this.candidate().fullName.trim());
  /** Days of freelance work, as they stand now. */
  readonly component = signal<FreelanceComponent | undefined>(undefined);
  /** Those that the customer has asked to call off, and the freelancer hasn't answered. */
  readonly daysAskedOff = signal<readonly number[]>([]);
  /** What the screen is about: the day that was tapped in the calendar, those of the card, or the whole contract. */
  readonly contractDays = computed(() => {
    const days = this.component()?.contractDays ?? [];
    const { contractDays: ofCard } = this.candidate();
    if (this.day) return days.filter(({ at }) => dateTimeToDateString(at) === this.day);
    return daysThatCount(ofCard ? days.filter(({ id }) => ofCard.some((one) => one.id === id)) : days);
  });
  readonly isAskedOff = computed(
    () => !!this.contractDays().length && this.contractDays().every(({ id }) => this.daysAskedOff().includes(id)),
  );
  private readonly profile = signal<ApiProfileStatus | null>(null);
  readonly readiness = computed(() => {
    const profile = this.profile();
    return profile ? readinessOf(profile) : undefined;
  });
  readonly isBlocked = computed(() => isPoolMemberBlocked(this.candidate()));
  readonly wantsSameWork = signal(false);
  /** Undefined when nobody knows. */
  readonly isFavorite = signal<boolean | undefined>(undefined);
  readonly canPlanInterview = signal(false);
  /** What the candidate said to the customer's questions, and why the app thinks that they fit. */
  readonly answers = signal<readonly ApiCriteriaAnswer[]>([]);
  readonly reason = signal<string | undefined>(undefined);

  /** Those that an offer takes: what was ticked on the screen before, else all that can still be offered. */
  readonly chosenShifts = computed(() => {
    const { shifts } = this.candidate();
    const ticked = shifts.filter(({ chosen }) => chosen);
    return ticked.length ? ticked : shifts.filter((shift) => isOpen(shift) && !shift.saturated);
  });

  change(fields: Partial<CandidateRecord>): void {
    this.candidate.update((candidate) => new Candidate({ ...candidate, ...fields }));
  }

  /** Waits for everything before the screen shows: parts that came later would push away what is being read. */
  async load(isShownAgain: boolean): Promise<void> {
    await this.findCandidate(isShownAgain);
    const { id } = this.candidate();
    const [person] = await Promise.all([
      firstValueFrom(this.candidates.getCandidateBasicInformation(id)),
      this.readWork(isShownAgain),
      this.isFreelance && !isShownAgain ? this.readPerson(id) : undefined,
      this.readExtras(id),
    ]);
    this.takeOver(person);
    // The list before may not have told it, and that of the pool can be shortened.
    const { type } = this.candidate();
    if (toPoolType(type)) this.isFavorite.set(type !== CandidateType.Potential);
  }

  private async findCandidate(isShownAgain: boolean): Promise<void> {
    if (!this.given()) {
      const found = await this.finder.find();
      this.candidate.set(this.prepare(found.candidate));
      this.given.set(found);
    } else if (isShownAgain && this.isFromPeople) {
      // A change may have been saved although its answer got lost, for example a new wage.
      const known = await quietly(this.poolController.readFavorite(this.candidate().id));
      if (known) this.candidate.set(this.prepare(known));
    }
  }

  /** If one of these fails, some buttons are missing, but the profile can be read. */
  private async readExtras(id: number): Promise<void> {
    const profile$ = this.profiles.getProfileStatus(id).pipe(share());
    const [isInPool, canPlanInterview, profile, wantsSameWork] = await Promise.all([
      this.isInPool(id),
      quietly(this.customerController.hasPlanInterviewSupport()),
      quietly(profile$),
      quietly(this.poolController.canCreateJobforCandidate(this.ctrl.customer.id, id, profile$)),
      quietly(this.readRecommendation(id)),
    ]);
    this.isFavorite.set(isInPool);
    this.canPlanInterview.set(!!canPlanInterview);
    this.profile.set(profile ?? null);
    this.wantsSameWork.set(!!wantsSameWork);
  }

  /** What the list before may not have told. */
  private takeOver(person: ApiCandidate): void {
    const { kpi, aboutText, age, city, name, score, allActivitiesDisallowed, searchActivitiesDisallowed } = person;
    const { workedMinutes: workedminutes, ...scores } = kpi ?? {};
    const { city1, totalscore } = this.candidate();
    this.change({
      displayname: name,
      age: Number(age),
      abouttext: aboutText ?? '',
      allActivitiesDisallowed,
      searchActivitiesDisallowed,
      workedminutes,
      ...scores,
      city1: city1 || (city ?? undefined),
      totalscore: totalscore ?? score ?? 0,
    });
  }

  /** How far the candidate is with the work. It may have changed on a screen that was opened from here. */
  async readWork(hasChanged = true): Promise<void> {
    const { componentId, shifts } = this.candidate();
    if (this.isFreelance) {
      if (!componentId) return;
      const { id } = this.ctrl.customer;
      const read = this.contracts.getCustomerContractComponentById(id, componentId);
      const [component, requests = []] = await Promise.all([
        answerOf(read),
        quietly(this.unifiedContracts.getCustomerCancelRequests(id)),
      ]);
      this.component.set(component);
      this.daysAskedOff.set(requests.flatMap(({ contractDayIds }) => contractDayIds));
      if (!component) return;
      const days = this.contractDays();
      const isOff = !!days.length && days.every(({ status }) => status === 'NotWorked');
      this.change({ status: isOff ? NegoStatus.CancelledByCandidate : getLegacyCandidateStatus(component.status) });
      return;
    }
    const negotiation = shifts[0]?.negotiation;
    if (!hasChanged || !negotiation || this.isPlannedMeeting) return;
    const answer = await quietly(this.jobs.getNegoCandDetail(negotiation, !this.isFromPlanning));
    if (answer?.status !== 'OK') return;
    const { status, shifts: current } = new Candidate(answer.candidate);
    const chosenOf = (id?: number) => shifts.find((shift) => shift.id === id)?.chosen;
    this.change({ status, shifts: current.map((one) => ({ ...one, chosen: chosenOf(one.id) })) });
  }

  /** Lists of freelance work know neither a phone number nor what somebody is to the customer. */
  private async readPerson(id: number): Promise<void> {
    const { candidate } = succeed(await this.customerService.getCandidateDetail(id));
    this.candidate.update(({ status, shifts, highlight, negotiationInfo, ...known }) => {
      const { applicationId, componentId, contract, contractDays, subfunctionname } = known;
      const work = { status, shifts, highlight, negotiationInfo, applicationId, componentId, contract, contractDays };
      return this.prepare(new Candidate({ ...Object(candidate), ...work, subfunctionname }));
    });
  }

  /** The candidate's own type comes first, as the backend lists only some of a large pool. */
  private async isInPool(id: number): Promise<boolean | undefined> {
    if (toPoolType(this.candidate().type)) return this.candidate().type !== CandidateType.Potential;
    const people = await quietly(this.poolController.getPeople());
    return people?.some((one) => one.id === id);
  }

  private async readRecommendation(id: number): Promise<void> {
    if (!this.ctrl.features['airecommendations'] || !this.job.candidatecriteria) return;
    const [answers, found] = await Promise.all([
      firstValueFrom(this.criteria.getCandidateCriteriaAnswers(this.job.id, id)),
      quietly(this.criteria.findRecommendationForCandidate(this.job.id, id)),
    ]);
    this.answers.set(answers);
    this.reason.set(found?.recommendation?.reason ?? undefined);
  }

  private prepare(given: Candidate): Candidate {
    const statute = studentsWithoutHours.includes(given.statute) ? CandidateStatute.WorkStudent : given.statute;
    const statutename = statute && this.ctrl.getStatuteName(statute);
    return new Candidate({ ...given, statute, statutename });
  }
}
