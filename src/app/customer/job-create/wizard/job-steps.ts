import { inject, Injectable, type Type } from '@angular/core';
import { AppEvent } from '#core/common/app/app-event';
import { JobType } from '#core/common/work/job-kinds';
import type { CustomerContractType } from '#core/common/work/customer-contract-type';
import { parseApiDate } from '#core/common/dates/dates';
import type { CustomerRoutes } from '#core/common/app/customer-routes';
import { CustomerPage } from '#core/common/app/navigation-kinds';
import { EventService } from '#core/events/event-service';
import type { JobShift } from '#core/models/job-shift';
import { Doors } from '#core/navigation/doors';
import { AppController } from '#core/pages/app-controller';
import { JobCreateFlow, JobCreateStep, jobCreateStepAt, jobCreateStepsFor } from '#domain/jobs/job-create-steps';
import type { Job } from '#domain/jobs/job';
import { JobDraft, type JobDraftValues } from '#domain/jobs/job-draft';
import type { FixedFreelanceJob } from '#domain/vacancies/freelance/fixed-freelance-job';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { offerBlanketContract, offerToFavorites } from '#shared/doors/customer/payment';
import type { Flow } from '#shared/flows/flow';
import { FlowService } from '#shared/flows/flow-service';
import { SelectedSubfunctionService } from '../information/selected-subfunction-service';
import type { StepperStep } from '../vacancy-steps/stepper-step';
import { ContractTypeFilterService } from './contract-type-filter-service';
import { JobDefaults } from './job-defaults';

/** The steps differ by country and kind of job; the other pages stand before them, after them or in their place. */
export const JobPage = {
  ...JobCreateStep,
  selectFavorite: 'select-favorite',
  selectTemplate: 'select-job',
  stepper: 'stepper',
  chooseFavorite: 'choose-favorite',
  thankYou: 'thank-you',
} as const;
export type JobPage = (typeof JobPage)[keyof typeof JobPage];

export interface JobScreens {
  readonly pages: Readonly<Record<JobPage, Type<unknown>>>;
  /** The dialog for one shift of a job that is out. */
  readonly editShift: Type<unknown>;
  readonly getCreateJobSteps: (
    country: string,
    options?: { readonly isFreelance?: boolean; readonly isDirectContract?: boolean },
  ) => readonly StepperStep[];
  readonly getEditJobSteps: () => readonly StepperStep[];
}

interface CreatedVacancy {
  readonly vacancyOrJobId: number;
  readonly shifts: readonly Pick<JobShift, 'at'>[];
  readonly showShareJob: boolean;
}

/** A page that the customer has gone back to from a later one. */
interface Change {
  readonly page?: JobPage;
  readonly before: JobDraftValues;
  readonly contractType?: CustomerContractType;
  readonly work: SelectedSubfunctionService['selectedSubFunction$$']['value'];
  readonly comeBack: () => Promise<void>;
}

/** What the steps after the first have been checked for. Temps and freelancers can do the same work. */
const workAndPlaceOf = ({ subfunction, hasCheckedFreelanceRisk, street, nr, zip, city }: Readonly<Job>) =>
  [subfunction, hasCheckedFreelanceRisk, street, nr, zip, city].join();

/** Leads from page to page. */
@Injectable({ providedIn: 'root' })
export class JobSteps {
  private readonly app = inject(AppController);
  private readonly contractTypeFilter = inject(ContractTypeFilterService);
  private readonly defaults = inject(JobDefaults);
  private readonly doors = inject(Doors);
  private readonly draft = inject(JobDraft);
  private readonly events = inject(EventService);
  private readonly flows = inject(FlowService);
  private readonly modals = inject(BrxModalService);
  private readonly selectedWork = inject(SelectedSubfunctionService).selectedSubFunction$$;

  /** Given by the code that opens the wizard: the pages know these steps, so they can't know the pages. */
  screens?: JobScreens;
  /** The wizard's dialog, while it is open. */
  nav?: Flow;
  /** Ends with the dialog. */
  private closed: Promise<unknown> = Promise.resolve();
  /** The page with which the wizard began, then those with which it began anew from inside. Back ends at the last. */
  private beginnings: readonly JobPage[] = [];
  /** The customer came with them, from a day of the calendar. */
  private givenDays: readonly Date[] = [];
  private page?: JobPage;
  /** Something is filled in, which leaving would lose: ask first. */
  private hasInput = false;
  private change?: Change;

  /** On the page that the draft calls for. Waits until the wizard is closed, unless it was open before. */
  async open({ prolong = false, isAvailabilityJob = false } = {}): Promise<void> {
    const isInside = !!this.nav;
    if (this.draft.jobFlowType() === JobCreateFlow.createDirectOffer && !this.draft.didSelectFavorite())
      await this.begin(JobPage.selectFavorite);
    else if (this.draft.stepConfigs().selectVacancyTemplate.needsToSelectVacancyTemplate)
      await this.begin(JobPage.selectTemplate);
    else if (prolong || isAvailabilityJob) await this.begin(JobPage.selectDate, { prolong });
    else await this.startJobCreateFlow();
    if (!isInside) await this.closed;
  }

  async startJobCreateFlow(): Promise<void> {
    const description = this.defaults.getDefaultDescription() ?? '';
    this.draft.change((job) => (job.description = description));
    this.draft.set({ isFavoriteJob: this.draft.didSelectFavorite() });
    await this.begin(this.stepAt(1)!);
  }

  /** Also from inside the wizard. Back leads from here to where the customer was. */
  private async begin(page: JobPage, input: object = {}): Promise<void> {
    if (this.nav) this.beginnings = [...this.beginnings, page];
    if (isStep(page)) this.setStepsAndCurrentVal(page);
    await this.showBeginning(page, input);
  }

  private showBeginning(page: JobPage, input: object = {}, direction?: 'back'): Promise<void> {
    const shown = this.showPage(page, input, direction);
    this.hasInput = false;
    return shown;
  }

  /** In place of the page before. The first one opens the dialog. */
  async showPage(page: JobPage, input: object = {}, direction: 'forward' | 'back' = 'forward'): Promise<void> {
    const component = this.componentOf(page);
    this.page = page;
    this.hasInput = true;
    this.change = undefined;
    if (this.nav) return this.nav.setRoot(component, input, direction);
    this.beginnings = [page];
    this.givenDays = this.draft.days();
    this.closed = this.flows.start(component, input, { id: 'brx-jobcreate-modal' }).finally(() => {
      this.nav = undefined;
      this.defaults.cleanup();
    });
    this.nav = this.flows.current;
  }

  private componentOf(page: JobPage): Type<unknown> {
    if (!this.screens) throw new Error('The wizard has no pages: set `screens` before it opens.');
    return this.screens.pages[page];
  }

  setStepsAndCurrentVal(step: JobCreateStep): void {
    const { steps } = jobCreateStepsFor(
      this.app.customer.country,
      this.draft.jobType() ?? 'fixed',
      this.shouldSkipCandidateRequirementsStep(),
    );
    const position = steps.find(({ name }) => name === step)?.val;
    this.draft.set({ jobSteps: steps.length, currentStepVal: position ?? this.draft.currentStepVal() });
  }

  shouldSkipCandidateRequirementsStep(): boolean {
    const { job, isFavoriteJob } = this.draft.values();
    return (
      (!job.isNewJob && isFavoriteJob) || !!job.volunteerjob || this.draft.didSelectFavorite() || this.draft.isJobDay()
    );
  }

  private stepAt(position: number, isRequirementSkipped = this.shouldSkipCandidateRequirementsStep()) {
    return jobCreateStepAt(this.app.customer.country, this.draft.jobType() ?? 'fixed', position, isRequirementSkipped);
  }

  async navigateToStep(step: JobCreateStep, prolong = false, isEditShift = false): Promise<void> {
    // The second of two quick presses would lead past a page.
    if (this.nav?.isMoving) return;
    const { page } = this;
    const before = this.draft.values();
    const shown = this.lead(step, prolong, isEditShift);
    const isEarlier = this.draft.currentStepVal() < before.currentStepVal;
    if (isEditShift && isEarlier && page && isStep(page)) this.startChange(() => this.lead(page, prolong), before);
    await shown;
  }

  /** From the page that is open now, Back leads to where the customer has come from, with what they have changed. */
  startChange(comeBack: () => Promise<void>, before = this.draft.values()): void {
    const contractType = this.contractTypeFilter.getSnapshotFilter();
    this.change = { page: this.page, before, contractType, work: this.selectedWork.value, comeBack };
  }

  /** Other work, or work elsewhere, would miss the checks of the steps between: for that there is "Continue". */
  private async endChange({ before, contractType, work, comeBack }: Change, isComplete: boolean): Promise<void> {
    if (!isComplete || workAndPlaceOf(before.job) !== workAndPlaceOf(this.draft.job())) {
      if (!(await this.flows.mayLoseInput())) return;
      this.draft.reset(before);
      this.contractTypeFilter.setFilter(contractType);
      this.selectedWork.next(work);
    }
    await comeBack();
  }

  private async lead(step: JobCreateStep, prolong = false, isEditShift = false): Promise<void> {
    const before = this.draft.currentStepVal();
    this.setStepsAndCurrentVal(step);
    if (step === JobCreateStep.overview && this.isOffer()) {
      // The offer counts itself as the next step.
      this.draft.set({ currentStepVal: this.draft.currentStepVal() - 1 });
      return this.draft.jobType() === 'blanket' ? this.goToBlanketContractOverview() : this.goToFavoriteOverview();
    }
    const fromHome = this.draft.origin() === CustomerPage.home;
    const direction = this.draft.currentStepVal() < before ? 'back' : 'forward';
    await this.showPage(step, { prolong, isEditShift, fromHome }, direction);
  }

  private isOffer(): boolean {
    const { job, origin, jobFlowType } = this.draft.values();
    return (
      job.type === JobType.AvailabilityWithHours ||
      origin === CustomerPage.favorites ||
      (this.draft.didSelectFavorite() && jobFlowType === JobCreateFlow.createDirectOffer)
    );
  }

  async navigateToNextStep(prolong = false, isEditShift = false): Promise<void> {
    const next = this.stepAt(this.draft.currentStepVal() + 1);
    if (next) await this.navigateToStep(next, prolong, isEditShift);
  }

  async navigateBack(prolong = false, isEditShift = false, isComplete = true): Promise<void> {
    if (this.nav?.isMoving) return;
    if (this.change && this.change.page === this.page) return this.endChange(this.change, isComplete);
    const isRequirementSkipped = this.shouldSkipCandidateRequirementsStep() || prolong;
    const previous = this.stepAt(this.draft.currentStepVal() - 1, isRequirementSkipped);
    if (!previous || this.page === this.beginnings.at(-1)) await this.goBack();
    else await this.lead(previous, prolong, isEditShift);
  }

  /** Tells that leaving would lose something. */
  noteInput(): void {
    this.hasInput = true;
  }

  /** From where the wizard began, Back closes it. */
  async goBack(): Promise<void> {
    if (this.nav?.isMoving) return;
    if (!this.nav || this.nav.canPop()) return this.app.goBack();
    if (this.hasInput) await this.askFullCancel(() => this.leaveBeginning());
    else await this.leaveBeginning();
  }

  private async leaveBeginning(): Promise<void> {
    this.beginnings = this.beginnings.slice(0, -1);
    const page = this.beginnings.at(-1);
    if (page) {
      // An earlier job that was chosen has set the kind of contract: it goes with the job.
      this.contractTypeFilter.resetToPeople();
      if (page === JobPage.selectTemplate)
        this.draft.set({ days: this.givenDays, jobType: undefined, blanketJobInfo: undefined });
      return this.showBeginning(page, {}, 'back');
    }
    this.contractTypeFilter.resetFilter();
    await this.nav?.cancel();
  }

  async askFullCancel(onConfirm: () => unknown): Promise<void> {
    if (await this.flows.mayLoseInput()) await onConfirm();
  }

  exitFlow(): Promise<void> {
    return this.askFullCancel(() => {
      this.contractTypeFilter.resetFilter();
      this.modals.dismissAllModals();
    });
  }

  /** Some settings can only be changed outside. */
  leaveFor(route: CustomerRoutes): Promise<void> {
    return this.askFullCancel(() => {
      this.modals.dismissAllModals();
      return this.app.navManager.customer.goTo(route);
    });
  }

  /** At the end of a new job: only some people are invited, and chosen here. */
  async goSelectFavorites(): Promise<void> {
    this.draft.set({ currentStepVal: this.draft.currentStepVal() + 1 });
    await this.nav?.push(this.componentOf(JobPage.chooseFavorite), {});
  }

  /** Freelance work has days of its own, and a number that the draft doesn't know. */
  async goThankYou(didSelectFavorite = false, created?: CreatedVacancy): Promise<void> {
    const { job, jobType } = this.draft.values();
    this.contractTypeFilter.resetFilter();
    this.events.publish(AppEvent.customerJobCreate);
    const own = { vacancyOrJobId: job.id, shifts: job.shifts, showShareJob: jobType === 'fixed' };
    const input = { didSelectFavorite, isFreelance: job.hasCheckedFreelanceRisk, ...(created ?? own) };
    await this.nav?.push(this.componentOf(JobPage.thankYou), input);
  }

  async goToFavoriteOverview(): Promise<void> {
    const { selectedFavorites, origin = CustomerPage.favorites } = this.draft.values();
    if (this.draft.didSelectFavorite()) this.draft.change((job) => (job.candidates = selectedFavorites));
    const jobId = this.draft.job().id;
    await this.doors.open(offerToFavorites, { id: [], favorites: this.draft.selectedFavoriteIds(), origin, jobId });
  }

  /** The vacancy comes into being with the first offer. */
  async goToFreelanceOffer(freelanceJob: FixedFreelanceJob): Promise<void> {
    const { wagePerHour, shifts = [] } = freelanceJob;
    const { selectedFavorites: candidates, origin = CustomerPage.favorites, jobSteps } = this.draft.values();
    this.draft.change((job) => {
      Object.assign(job, { candidates, wagePerHour } satisfies Partial<Job>);
      job.shifts = shifts.map(({ at, parts, amountOfCandidates: nr }) => ({ at: parseApiDate(at), parts, nr }));
    });
    this.draft.set({ currentStepVal: jobSteps - 1 });
    const favorites = this.draft.selectedFavoriteIds();
    const jobId = this.draft.job().id;
    await this.doors.open(offerToFavorites, { id: [], favorites, origin, jobId, freelanceJob });
  }

  async goToBlanketContractOverview(): Promise<void> {
    await this.doors.open(offerBlanketContract);
  }
}

function isStep(page: JobPage): page is JobCreateStep {
  return Object.values<string>(JobCreateStep).includes(page);
}
