import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { Country } from '#core/common/places/country';
import { BrxApp } from '#core/app-context/brx-app';
import type { Job } from '#domain/jobs/job';
import { JobDraft } from '#domain/jobs/job-draft';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { FreelanceJobStateService } from '#domain/vacancies/job-states/freelance-job-state-service';
import type { requirementsOf } from '#domain/vacancies/vacancy-requirements';
import { requireInJob } from '../requirements/job-requirements';
import { JobPage, JobSteps } from '../wizard/job-steps';
import { StepperService } from './stepper-service';
import { toBaseJob } from './to-base-job';

interface Options {
  /** Where the customer goes on. Without it the stepper begins anew. */
  readonly stepIndex?: number;
  readonly isEdit: boolean;
  readonly isDirectContract: boolean;
}

/** Leads a customer who looks for freelancers from the wizard's first page to the steps of such a vacancy. */
@Injectable({ providedIn: 'root' })
export class CustomerJobCreateFlowService {
  private readonly baseJob = inject(BaseJobStateService);
  private readonly brxApp = inject(BrxApp);
  private readonly draft = inject(JobDraft);
  private readonly freelanceJob = inject(FreelanceJobStateService);
  private readonly jobSteps = inject(JobSteps);
  private readonly stepper = inject(StepperService);
  /** The vacancy is for people whom the customer has chosen before. */
  isDirectContract = false;

  async createNewVacancyFromExistingInfo(job: Readonly<Job>, options: Options): Promise<void> {
    const { stepIndex, isEdit, isDirectContract } = options;
    this.isDirectContract = isDirectContract;
    const { subfunctionId } = this.baseJob.getJobSnapshot();
    this.baseJob.updateJobProperties(toBaseJob(job));
    // What was said of other work doesn't hold for this.
    if (job.subfunction !== subfunctionId) {
      this.baseJob.updateJobProperties({ acknowledgedSimilarWork: undefined });
      this.freelanceJob.updateJobProperties({ wagePerHour: undefined });
    }
    if (stepIndex) {
      const { getCreateJobSteps, getEditJobSteps } = this.jobSteps.screens!;
      const country = this.brxApp.customer?.country ?? Country.Belgium;
      const steps = isEdit ? getEditJobSteps() : getCreateJobSteps(country, { isFreelance: true, isDirectContract });
      this.stepper.setAllSteps(steps);
      this.stepper.goToStepByIndex(stepIndex);
    }
    await this.openJobCreateModal(!!stepIndex, isEdit);
  }

  setRequirementsInfoForEditVacancy(info: ReturnType<typeof requirementsOf>): void {
    const { equipments, programmingLanguages, vehicles, jobLanguages, software, educations } = info;
    const renamed = { equipment: equipments, languages: jobLanguages, educationFields: educations };
    this.baseJob.updateJobProperties({ programmingLanguages, vehicles, software, ...renamed });
  }

  /** The same from the overview, to which Back leads again. */
  async changeGeneralInfo(): Promise<void> {
    const options = { isEdit: false, isDirectContract: this.isDirectContract };
    const stepIndex = await firstValueFrom(this.stepper.currentStepIndex$);
    const shown = this.editGeneralInfo();
    this.jobSteps.startChange(() => this.createNewVacancyFromExistingInfo(this.draft.job(), { ...options, stepIndex }));
    await shown;
  }

  /** Back to the wizard's own first page, which hands its job over anew: what was asked for here has to go along. */
  async editGeneralInfo(): Promise<void> {
    const { educationId: education = null, description, ...requirements } = this.baseJob.getJobSnapshot();
    this.draft.change((job) => {
      requireInJob(job, { ...requirements, education });
      if (description) job.description = description;
    });
    this.jobSteps.setStepsAndCurrentVal(JobPage.jobInfo);
    await this.jobSteps.showPage(JobPage.jobInfo, {}, 'back');
  }

  /** The stepper takes the place of the wizard's page. */
  openJobCreateModal(overrideSteps = false, isEdit = false): Promise<void> {
    return this.jobSteps.showPage(JobPage.stepper, { overrideSteps, isEdit });
  }
}
