import { inject, Injectable } from '@angular/core';
import { mergeEdits } from '#core/common/values/merge-edits';
import { copyWith } from '#core/common/values/values';
import { Country } from '#core/common/places/country';
import { fromDate, parseApiDate } from '#core/common/dates/dates';
import { NegoStatus } from '#core/common/work/nego-status';
import { Candidate } from '#core/models/candidate';
import type { JobShift } from '#core/models/job-shift';
import { AppController } from '#core/pages/app-controller';
import { isAsRead, Outdated, Refusal, succeed } from '#core/transport/refusal';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { JobCreateFlow } from '#domain/jobs/job-create-steps';
import { JobDraft, type EditFixedFreelanceVacancyInfo } from '#domain/jobs/job-draft';
import { requirementsOf } from '#domain/vacancies/vacancy-requirements';
import { addressFields, type Job, JobPlace } from '#domain/jobs/job';
import type { ManagedJob } from '#domain/jobs/managed-job';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import type { ContractDayHours } from '#shared/doors/customer/job-create';
import { EditRGPHComponent } from '../information/edit-rgph-component';
import { namesOfSome } from '../information/selectable-statutes';
import { EditContractDayModalComponent } from '../shifts/edit-contract-day-modal-component';
import { hasSameHours } from '../shifts/shift-list';
import { JobHours } from './job-hours';
import { JobLoading } from './job-loading';
import { JobSteps } from './job-steps';

export type WageStatute = 'normal' | 'flex' | 'student';

const choices = [
  ['function', 'subfunction'],
  ['sameloc', 'carpooltime', ...addressFields, 'country', 'longitude', 'latitude', 'locationId', 'locationHash'],
] satisfies (keyof Job)[][];

/** Changes what exists already. */
@Injectable({ providedIn: 'root' })
export class JobEditing {
  private readonly app = inject(AppController);
  private readonly draft = inject(JobDraft);
  private readonly hours = inject(JobHours);
  private readonly jService = inject(CustJobService);
  private readonly loading = inject(JobLoading);
  private readonly modals = inject(BrxModalService);
  private readonly steps = inject(JobSteps);

  // One shift

  /** Gives `changed` once the change is saved or sent to the candidate. */
  async doEditShift(
    jobId: number,
    shiftId: number,
    negotiationStatus?: NegoStatus,
    negotiationId?: number,
    isFromPlanning = false,
    isEditOffered = false,
  ): Promise<{ readonly changed: boolean } | undefined> {
    await this.getDoEditShiftData(jobId, shiftId, negotiationId);
    this.draft.set({ isFavoriteJob: true });
    // A shift has one day for all who come.
    const { accepted, nr = 1 } = this.draft.job().shifts[0];
    const isShared = !!accepted || (!!negotiationId && nr > 1);
    const canEditDate = !isShared && this.canEditDates(negotiationStatus);
    return this.modals.openModal(this.steps.screens!.editShift, { isFromPlanning, isEditOffered, canEditDate });
  }

  /** The job with that shift alone, and the candidate with whom its hours were agreed. */
  async getDoEditShiftData(jobId: number, shiftId: number, negotiation?: number): Promise<void> {
    const [job, answer] = await Promise.all([
      this.loading.getJob(jobId),
      negotiation ? this.jService.getCandidateForNego(negotiation) : undefined,
    ]);
    const shift = job.shifts.find(({ id }) => id === shiftId);
    if (!shift) throw new Refusal([{ message: this.app._('CreateJob.shiftGone') }]);
    const people = answer ? succeed(answer).candidate.slice(0, 1) : [];
    this.draft.set({ job, selectedFavorites: people.map((one) => new Candidate(one)) });
    // What this person was offered or has agreed to may differ from the plan.
    const own = people.flatMap(({ shifts }) => shifts).find((one) => one.negotiation === negotiation) ?? shift;
    const at = fromDate(parseApiDate(own.at));
    const { parts, hasbreak } = own;
    const edited: JobShift = { ...shift, at, parts, hasbreak, negotiation, ...this.hours.getShiftLimits() };
    this.draft.change((draft) => (draft.shifts = [edited]));
    this.draft.set({ days: [at] });
  }

  /** Nobody who has accepted a day has to come on another one. */
  canEditDates(status?: NegoStatus): boolean {
    return this.draft.job().country !== Country.France && status !== NegoStatus.Accepted;
  }

  /** The plan goes out whole: what a colleague has changed of it since would be undone. */
  async demandSamePlan(before: JobShift, wanted: JobShift): Promise<void> {
    if (before.negotiation) return this.demandSameHours(before.negotiation, [before, wanted]);
    const { shifts = [] }: Partial<ManagedJob> = await this.jService.getJobAndShifts(this.draft.job().id);
    const now = shifts.find(({ id }) => id === before.id);
    // Without an answer, a change of one's own may have arrived.
    const isSame = (plan: JobShift) =>
      isAsRead({ nr: now?.nr, hours: !!now && hasSameHours(now, plan) }, { nr: plan.nr, hours: true });
    if (![before, wanted].some(isSame)) throw new Outdated();
  }

  private async demandSameHours(negotiation: number, known: readonly JobShift[]): Promise<void> {
    const { candidate: people } = succeed(await this.jService.getCandidateForNego(negotiation));
    const now = people.flatMap(({ shifts }) => shifts).find((one) => one.negotiation === negotiation);
    if (now && !known.some((plan) => hasSameHours(now, plan))) throw new Outdated();
  }

  /** With a candidate the hours are theirs to agree to. */
  doSaveShiftEdit(shift: JobShift, companyUnit = 0, isShiftChanged = false, isOffered = false) {
    return isOffered || shift.negotiation
      ? this.jService.editNegotiation(shift, shift.negotiation!, companyUnit, isShiftChanged)
      : this.jService.editShift(shift);
  }

  getCandidateByNegoId(negotiationId: number) {
    return this.jService.getCandidateByNegoId(negotiationId);
  }

  /** One day of a freelance contract. Gives the day once its new hours are sent. */
  async handleFreelanceContractDayEdit(
    contractDay: ContractDayHours,
  ): Promise<{ readonly contractDay: ContractDayHours } | undefined> {
    this.draft.set({ isFavoriteJob: true });
    return this.modals.openModal(EditContractDayModalComponent, { contractDay });
  }

  // What the job is

  /** Gives the job as it is now. */
  async getDoEditJobData(jobId: number): Promise<Readonly<Job>> {
    const job = await this.readJobToEdit(jobId);
    this.draft.set({ job });
    return job;
  }

  private async readJobToEdit(jobId: number, knowsCustomer = false): Promise<Job> {
    const job = await this.loading.getJob(jobId, knowsCustomer);
    // From now on each work status has a wage of its own.
    for (const name of ['rgphnormal', 'rgphstudent', 'rgphflex'] as const) job[name] ||= job.rgph;
    return Object.assign(job, { rgph: 0 } satisfies Partial<Job>);
  }

  /** All of the job goes out. What colleagues have changed since it was read, such as the wage, stays. */
  async doSaveJobEdit(before: Readonly<Job>) {
    const job: Job & { readonly functions?: unknown } = this.draft.job() as Job;
    const merged = mergeEdits(before, await this.readJobToEdit(job.id, true), job, choices, ['locationId']);
    return this.jService.editJob(copyWith(merged, { functions: undefined, shifts: undefined }));
  }

  /** The wages may have changed since the customer logged in. */
  getEditJobData(): Promise<void> {
    return this.app.getCustomer();
  }

  /** One wage for all of these. */
  async openSelectorRGPH(...statutes: readonly WageStatute[]): Promise<void> {
    const job = this.draft.job();
    const given = { wage: job[`rgph${statutes[0]}`], whose: namesOfSome(statutes, job) };
    const result = await this.modals.openModal<{ value: number }>(EditRGPHComponent, given);
    if (result) this.draft.change((job) => statutes.forEach((statute) => (job[`rgph${statute}`] = result.value)));
  }

  async goEditFixedFreelanceVacancy(
    fixedFreelanceVacancy: EditFixedFreelanceVacancyInfo['fixedFreelanceVacancy'],
    editableFields: EditFixedFreelanceVacancyInfo['editableFields'],
    showExistingOffersAreNotAffectedAlert: boolean,
  ): Promise<void> {
    const { address, educationId: education, isInstantContract, ...vacancy } = fixedFreelanceVacancy;
    const { street, bus, zipcode: zip, city, number: nr, country, latitude, longitude, carpoolTime } = address;
    const { equipments, vehicles, software, programmingLanguages } = requirementsOf(fixedFreelanceVacancy);
    // What the customer usually wants is for new jobs.
    const jobinfo = { hasSetAutoBackupSettings: true, hasSetInstantContractSettings: true };
    this.draft.set({
      jobFlowType: JobCreateFlow.editFixedFreelanceVacancy,
      editFixedFreelanceVacancyInfo: { fixedFreelanceVacancy, editableFields, showExistingOffersAreNotAffectedAlert },
      stepConfigs: { ...this.draft.stepConfigs(), jobinfo },
    });
    this.draft.change((job) =>
      Object.assign(job, {
        id: vacancy.id,
        function: vacancy.functionId,
        subfunction: vacancy.subfunctionId,
        description: vacancy.description,
        title: vacancy.title ?? '',
        street,
        bus: bus ?? '',
        zip,
        city,
        nr,
        country,
        latitude,
        longitude,
        locationId: undefined,
        locationHash: undefined,
        additionalInformation: undefined,
        sameloc: carpoolTime ? JobPlace.Carpool : JobPlace.Elsewhere,
        carpooltime: carpoolTime ?? 0,
        education,
        isInstantContract,
        isJobsheetValid: true,
        hasCheckedFreelanceRisk: true,
        vehicles,
        software,
        equipment: equipments,
        programminglanguages: programmingLanguages,
      } satisfies Partial<Job>),
    );
    await this.steps.open();
  }
}
