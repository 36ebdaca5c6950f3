import { inject, Injectable } from '@angular/core';
import { addOutline, closeOutline, copyOutline } from 'ionicons/icons';
import { JobTarget, JobTool, JobType } from '#core/common/work/job-kinds';
import type { CustomerPage } from '#core/common/app/navigation-kinds';
import { quietly } from '#core/errors/quietly';
import { ActionSheetService } from '#core/feedback/action-sheet-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppController } from '#core/pages/app-controller';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { JobDraft, type JobCreateStepConfigs } from '#domain/jobs/job-draft';
import { mapVacancyFromTemplate, type VacancyTemplate } from '#domain/jobs/vacancy-templates';
import type { Job } from '#domain/jobs/job';
import { JobDefaults } from './job-defaults';
import { JobSteps } from './job-steps';

/** What is known when the customer begins to make a job. */
export interface JobDefaultValues {
  readonly days?: readonly Date[];
  readonly origin?: CustomerPage;
}

export const volunteerFunctionId = 36;

/** Begins a new job, from nothing or like an earlier one. */
@Injectable({ providedIn: 'root' })
export class JobStart {
  private readonly actionSheetService = inject(ActionSheetService);
  private readonly alerts = inject(BrxAlertService);
  private readonly app = inject(AppController);
  private readonly defaults = inject(JobDefaults);
  private readonly draft = inject(JobDraft);
  private readonly jService = inject(CustJobService);
  private readonly steps = inject(JobSteps);

  async goCreateVacancy(defaults?: JobDefaultValues): Promise<void> {
    if (defaults) this.setDefaultValues(defaults);
    await this.steps.open();
  }

  async goCreateJobday(): Promise<void> {
    this.draft.change((job) => (job.type = JobType.Jobday));
    await this.goCreateVacancy();
  }

  async goSelectTemplate(templates: readonly VacancyTemplate[], defaults?: JobDefaultValues): Promise<void> {
    this.setTemplateChoice({ templates, needsToSelectVacancyTemplate: true });
    await this.goCreateVacancy(defaults);
  }

  setDefaultValues({ days = [], origin }: JobDefaultValues): void {
    this.draft.set({ days, origin });
  }

  /** A job like an earlier one is only offered where there is one. */
  async showActionSheetNewExistingJob(): Promise<{ readonly role?: string }> {
    const templates = (await quietly(this.jService.getVacanciesTemplates(this.app.customer.id))) ?? [];
    this.setTemplateChoice({ templates });
    return this.actionSheetService.openActionSheet({
      header: this.app._('CreateJob.action.chooseNewOld'),
      buttons: [
        { role: 'newJob', text: this.app._('CreateJob.action.new'), icon: addOutline },
        ...(templates.length
          ? [{ role: 'existingJob', text: this.app._('CreateJob.action.old'), icon: copyOutline }]
          : []),
        { role: 'cancel', text: this.app._('tk.cancel'), icon: closeOutline },
      ],
    });
  }

  /** The earlier jobs to choose from, and whether the wizard begins with that choice. */
  setTemplateChoice(choice: Partial<JobCreateStepConfigs['selectVacancyTemplate']>): void {
    const { selectVacancyTemplate, ...others } = this.draft.stepConfigs();
    this.draft.set({ stepConfigs: { ...others, selectVacancyTemplate: { ...selectVacancyTemplate, ...choice } } });
  }

  async setInfoFromTemplate(template: VacancyTemplate): Promise<void> {
    this.defaults.clearAnswers();
    this.draft.set({ job: mapVacancyFromTemplate(template) });
    await this.setJobDefaultValues();
    const isKnown = this.app.customer.subfunctions.some(({ id }) => id === template.subfunctionId);
    this.draft.change((job) => {
      if (!template.isFreelance && !isKnown)
        Object.assign(job, { function: undefined, subfunction: undefined } satisfies Partial<Job>);
      job.languages = this.defaults.selectLanguages(job.languages);
    });
  }

  /** For a job that begins as an earlier one was: its days, wages and motive are its own. */
  async setJobDefaultValues(): Promise<void> {
    const { customer, features } = this.app;
    const isFavoriteJob = this.draft.didSelectFavorite();
    this.draft.change((job) => {
      Object.assign(job.fromYN(), {
        customer,
        tool: JobTool.None,
        type: JobType.Normal,
        workaftermin: -1,
        id: -1,
        isNewJob: false,
        shifts: [],
        rgph: 0,
        rgphnormal: 0,
        rgphflex: 0,
        rgphstudent: 0,
      } satisfies Partial<Job>);
      job.hasdress = !!job.dress;
      if (isFavoriteJob)
        for (const statute of ['allownormal', 'allowflex', 'allowstudent'] as const) job[statute] = !!features[statute];
      else job.otherwage = false;
      if (job.function === volunteerFunctionId)
        Object.assign(job, {
          volunteerjob: true,
          target: JobTarget.Volunteer,
          studentjob: false,
        } satisfies Partial<Job>);
    });
    this.defaults.setJobContractPerson();
    this.defaults.resetAllMotiveProperties();
    this.defaults.setCompanyUnitNumber();
    this.defaults.setAcceptingPreferences();
    this.setTemplateChoice({ needsToSelectVacancyTemplate: false });
    this.draft.set({ isFavoriteJob });
    if (!this.draft.job().carpooltime && customer.isalwayscarpool) {
      this.defaults.setCarpool();
      await this.alerts.alertOk(this.app._('createjob.carpool.information'));
    }
  }
}
