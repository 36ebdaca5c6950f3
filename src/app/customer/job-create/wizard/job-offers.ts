import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { listOf } from '#core/common/values/values';
import { JobType } from '#core/common/work/job-kinds';
import { CustomerPage } from '#core/common/app/navigation-kinds';
import { Candidate } from '#core/models/candidate';
import type { JobShift } from '#core/models/job-shift';
import { AppController } from '#core/pages/app-controller';
import { SharedCustomerFreelanceContractsService } from '#domain/contracts/shared-customer-freelance-contracts-service';
import { Job } from '#domain/jobs/job';
import { JobDraft } from '#domain/jobs/job-draft';
import { toProlongation } from '#domain/jobs/prolongation';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { JobDefaults } from './job-defaults';
import { JobHours } from './job-hours';
import { JobLoading } from './job-loading';
import { JobSteps } from './job-steps';

/** Begins a job for people who are chosen already: they go on working, or are available. */
@Injectable({ providedIn: 'root' })
export class JobOffers {
  private readonly app = inject(AppController);
  private readonly defaults = inject(JobDefaults);
  private readonly draft = inject(JobDraft);
  private readonly freelanceSubfunctions = inject(SharedSubFunctionsFreelanceService);
  private readonly freelanceContracts = inject(SharedCustomerFreelanceContractsService);
  private readonly hours = inject(JobHours);
  private readonly loading = inject(JobLoading);
  private readonly steps = inject(JobSteps);

  goSendOffer(): Promise<void> {
    return this.steps.open();
  }

  /** Freelancers have no job that goes on: `isFixedFreelanceProlong` extends their contracts. */
  async goProlongJob(
    jobId: number,
    candidates: Candidate | readonly Candidate[],
    isFixedFreelanceProlong = false,
    prolongJobSubfunctionId?: number,
  ): Promise<void> {
    this.defaults.cleanupEverything();
    const selectedFavorites = listOf(candidates).map((candidate) =>
      Object.assign(new Candidate(candidate), {
        aboutpicttinyurl: Candidate.getPicture(candidate.candpicttinyurl || candidate.aboutpicttinyurl),
        aboutpicturl: Candidate.getPicture(candidate.candpicturl || candidate.aboutpicturl),
      }),
    );
    this.draft.set({ prolongJobId: jobId, selectedFavorites, origin: CustomerPage.favorites });
    if (isFixedFreelanceProlong) this.draft.set({ isFixedFreelanceProlong, prolongJobSubfunctionId });
    await this.steps.open({ prolong: true });
  }

  /** Once for each prolongation: later it would forget the hours that were filled in. */
  async getProlongJob(): Promise<void> {
    const { job, origin, prolongJobId, isFixedFreelanceProlong, prolongJobSubfunctionId } = this.draft.values();
    const nr = this.draft.selectedFavorites().length;
    if (origin === CustomerPage.overview || job.isProlongJob) return;
    const prolonged =
      isFixedFreelanceProlong && prolongJobSubfunctionId
        ? await this.getFreelanceJob(prolongJobSubfunctionId)
        : await this.loading.getJob(prolongJobId);
    const shifts = prolonged.shifts.map((shift) => ({ ...shift, nr }));
    const fields = { id: -1, type: JobType.Normal, isProlongJob: true, possibletill: undefined, shifts };
    this.draft.set({ job: Object.assign(prolonged, fields) });
    this.defaults.setCompanyUnitNumber();
  }

  /** One for each freelancer. */
  createProlongJob() {
    const { job, selectedFavorites } = this.draft.values();
    return selectedFavorites.map((candidate) => toProlongation(candidate, job, this.app.customer.id));
  }

  /** An answer about each of them. */
  fixedFreelanceProlongValidation() {
    return Promise.all(
      this.createProlongJob().map((one) => firstValueFrom(this.freelanceContracts.validateProlongJob(one))),
    );
  }

  private async getFreelanceJob(subfunction: number): Promise<Job> {
    const [[work]] = await Promise.all([
      firstValueFrom(this.freelanceSubfunctions.getFreelanceSubfunctionsById([subfunction])),
      this.app.getCustomer(),
    ]);
    const names = { functionname: work?.function.name ?? '', subfunctionname: work?.name ?? '' };
    return new Job({ subfunction, function: work?.functionId, ...names }, this.app.customer).fromYN();
  }

  /** Gives hours to the days on which the candidate is available. */
  async goEditAvailabilityShifts(job: Job, chosen: readonly JobShift[], candidate: Candidate): Promise<void> {
    await this.app.getCustomer();
    this.defaults.cleanupEverything();
    this.draft.set({ selectedFavorites: [candidate], job: new Job(job, this.app.customer) });
    const allShifts = this.hours.getShiftsForCandidate(candidate);
    const shifts = this.hours.toOwnShifts(chosen);
    this.draft.change((draft) => Object.assign(draft, { allShifts, shifts, type: JobType.AvailabilityWithHours }));
    this.draft.set({ selectedShifts: shifts, days: shifts.map(({ at }) => at as Date) });
    await this.steps.open({ isAvailabilityJob: true });
  }
}
