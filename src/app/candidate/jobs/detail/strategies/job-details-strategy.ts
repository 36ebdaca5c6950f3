import { computed, Directive, inject, signal, type Signal } from '@angular/core';
import type { Observable } from 'rxjs';
import { forOnePerson, toggleShift } from '#core/common/dates/shift-timing';
import { NegoStatus } from '#core/common/work/nego-status';
import { quietly } from '#core/errors/quietly';
import { Once } from '#core/transport/once';
import { succeed } from '#core/transport/refusal';
import { CandJobService } from '#domain/jobs/cand-job-service';
import type { CandidateJobDetails, CandidateJobShift } from '#domain/jobs/candidate-job-details';
import { daysOf } from '#domain/jobs/job-days';
import type {
  BlockedOffer,
  MissingRequirement,
} from '#shared/account/missing-information/candidate-missing-information-service';
import { JobDetailController } from '../job-detail-controller';
import type { Next } from '../next';
import { customerTabOf, hasAlternatives, jobTabOf } from './job-tabs';
import type {
  CustomerTabViewModel,
  EmploymentTabViewModel,
  JobDetailActionsViewModel,
  JobHeaderViewModel,
  JobTabViewModel,
  ShiftsTabViewModel,
} from './job-view-models';

export type JobDetailsType =
  | 'fixedVacancy'
  | 'fixedContract'
  | 'autobackupContract'
  | 'FixedFreelanceVacancy'
  | 'FixedFreelanceContract'
  | 'blanketVacancy'
  | 'blanketContract';

/**
 * How one kind of offer is loaded, what the screen shows of it, and what the candidate can answer. It lives as long as
 * the screen.
 */
@Directive()
export abstract class JobDetailsStrategy implements BlockedOffer {
  abstract readonly type: JobDetailsType;
  protected readonly candJobService = inject(CandJobService);
  protected readonly jobDetailCtrl = inject(JobDetailController);
  protected readonly once = inject(Once);

  readonly jobDetails = signal<CandidateJobDetails | undefined>(undefined);
  /** All shifts that one person can work are chosen until the candidate takes some out. */
  private readonly deSelectedShiftIds = signal<readonly number[]>([]);

  readonly jobHeader = this.view((job) => this.headerOf(job));
  readonly jobTab = this.view((job) => this.jobTabOf(job));
  readonly customerTab = this.view((job) => this.customerTabOf(job));
  readonly shiftsTab = this.view((job) => this.shiftsTabOf(job));
  readonly employmentTab = this.view((job) => this.employmentTabOf(job));
  readonly jobDetailActions = this.view((job) => this.actionsOf(job));

  /** Which half of a profile it takes. */
  get contractType(): 'Interim' | 'Freelance' {
    return this.type.startsWith('FixedFreelance') ? 'Freelance' : 'Interim';
  }

  /** Nothing when there is no such offer any more. */
  abstract getDetails(id: number): Promise<CandidateJobDetails | null>;
  abstract getMissingRequirements(
    candidateId: number,
    offerId: number,
    isVacancyAsOffer: boolean,
    isContract: boolean,
  ): Observable<readonly MissingRequirement[]>;

  protected abstract headerOf(job: CandidateJobDetails): JobHeaderViewModel;
  protected abstract shiftsTabOf(job: CandidateJobDetails): ShiftsTabViewModel;
  protected abstract actionsOf(job: CandidateJobDetails): JobDetailActionsViewModel;

  protected jobTabOf(job: CandidateJobDetails): JobTabViewModel {
    return jobTabOf(job, this.jobDetailCtrl.features);
  }
  protected customerTabOf(job: CandidateJobDetails): CustomerTabViewModel {
    return customerTabOf(job, 'Interim');
  }
  protected employmentTabOf(_: CandidateJobDetails): EmploymentTabViewModel {
    return { isShown: false, employments: [], grossPerHour: 0 };
  }

  /** Only where the candidate can say so. */
  handleNotInterested?(ids: readonly number[]): Promise<unknown>;

  /** With the numbers of the chosen shifts. Freelancers may have a contract at once, for the job as they have read it. */
  async showInterest(ids: readonly number[], _signed?: CandidateJobDetails): Promise<void> {
    succeed(await this.candJobService.showInterest(ids));
  }

  /** Where the candidate says whether a change is all right, if shifts of temps have another place for it. */
  answerChange?(): Promise<unknown>;
  /** Only where no shifts are chosen on the way to the contract. */
  acceptOffer?(id: number): Promise<Next | undefined>;
  readonly asksBeforeAccepting: boolean = false;

  /** An answer to the whole offer, which has that status then. */
  protected async answer(
    id: number,
    status: NegoStatus,
    send: () => Promise<unknown> | Observable<unknown>,
  ): Promise<void> {
    await this.once.change([status, id], send, async () => {
      const now = await this.getDetails(id);
      // What was declined may be there no longer.
      if (!now) return status === NegoStatus.Declined;
      return now.status === status || (status === NegoStatus.Accepted && now.status === NegoStatus.Frozen);
    });
  }

  /** What a freelancer reads after a yes: while a certificate waits for the company, there is no contract yet. */
  async tellOutcome(id: number): Promise<Next> {
    const now = await quietly(this.getDetails(id));
    const isFrozen = [now, ...(now?.shifts ?? [])].some((one) => one?.status === NegoStatus.Frozen);
    return this.jobDetailCtrl.done({ screen: isFrozen ? 'canFrozen' : 'canAccepted' });
  }

  /** Takes back the interest shown in these shifts. */
  async withdrawInterest(ids: readonly number[]): Promise<void> {
    succeed(await this.candJobService.notInterestedAterAll(ids));
  }

  /** Where it differs from the temporary jobs. */
  declineOffer?(id: number): Promise<unknown>;

  /** Also when it is read anew, after trouble or news: a day that was taken out stays out. */
  show(job: CandidateJobDetails): void {
    this.jobDetails.set(job);
    const days = daysOf(job);
    // The only one left can't be chosen.
    const chosen = days.length > 1 ? this.getSelectedShifts() : days;
    this.select(hasAlternatives(job) ? forOnePerson(chosen) : chosen);
  }

  toggleShift(id: number): void {
    const job = this.jobDetails()!;
    const days = daysOf(job);
    const tapped = days.find((one) => one.id === id)!;
    // Whoever has applied for shifts at the same time leaves the choice to the company.
    const others = days.filter((one) => this.isSelected(one) !== (one === tapped));
    this.select(hasAlternatives(job) ? toggleShift(this.getSelectedShifts(), tapped) : others);
  }

  selectAll(isSelected: boolean): void {
    this.select(isSelected ? forOnePerson(daysOf(this.jobDetails()!)) : []);
  }

  private select(chosen: readonly CandidateJobShift[]): void {
    const left = daysOf(this.jobDetails()!).filter((shift) => !chosen.includes(shift));
    this.deSelectedShiftIds.set(left.map(({ id }) => id));
  }

  isSelected({ id }: { readonly id: number }): boolean {
    return !this.deSelectedShiftIds().includes(id);
  }

  /** Of those that an answer can be about. */
  getSelectedShifts(): readonly CandidateJobShift[] {
    const job = this.jobDetails();
    return job ? daysOf(job).filter((shift) => this.isSelected(shift)) : [];
  }

  private view<Model>(build: (job: CandidateJobDetails) => Model): Signal<Model | undefined> {
    return computed(() => {
      const job = this.jobDetails();
      return job && build(job);
    });
  }
}
