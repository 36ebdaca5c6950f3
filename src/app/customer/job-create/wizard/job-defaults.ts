import { inject, Injectable } from '@angular/core';
import { Country } from '#core/common/places/country';
import { AppController } from '#core/pages/app-controller';
import { isJobLocationEmpty, Job, JobPlace, type JobSkill } from '#domain/jobs/job';
import { JobCreateFlow } from '#domain/jobs/job-create-steps';
import { JobDraft } from '#domain/jobs/job-draft';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { BlanketJobStateService } from '#domain/vacancies/job-states/blanket-job-state-service';
import { FixedJobStateService } from '#domain/vacancies/job-states/fixed-job-state-service';
import { FreelanceJobStateService } from '#domain/vacancies/job-states/freelance-job-state-service';
import { InterimJobStateService } from '#domain/vacancies/job-states/interim-job-state-service';
import { ContractTypeFilterService } from './contract-type-filter-service';

/** Forgets the job before, and fills in what the customer always asks for. */
@Injectable({ providedIn: 'root' })
export class JobDefaults {
  private readonly app = inject(AppController);
  private readonly contractTypeFilter = inject(ContractTypeFilterService);
  private readonly draft = inject(JobDraft);
  /** The answers of the freelance steps. */
  private readonly vacancyStates = [
    inject(BaseJobStateService),
    inject(BlanketJobStateService),
    inject(FixedJobStateService),
    inject(InterimJobStateService),
    inject(FreelanceJobStateService),
  ];

  /** Every way in begins with this. */
  cleanupEverything(): void {
    this.draft.reset();
    this.clearJob();
    this.clearAnswers();
    this.contractTypeFilter.resetFilter();
  }

  /** What was said of another job, in the freelance steps or in place of the customer's defaults. */
  clearAnswers(): void {
    for (const state of this.vacancyStates) state.clean();
    const jobinfo = { hasSetAutoBackupSettings: false, hasSetInstantContractSettings: false };
    this.draft.set({ stepConfigs: { ...this.draft.stepConfigs(), jobinfo } });
  }

  /** Once the wizard is closed. */
  cleanup(): void {
    this.clearFavorites();
    const isEdit = this.draft.jobFlowType() === JobCreateFlow.editFixedFreelanceVacancy;
    this.draft.set({ days: [], isFixedFreelanceProlong: false, ...(isEdit && { jobFlowType: undefined }) });
  }

  clearFavorites(): void {
    this.draft.set({ selectedFavorites: [] });
  }

  resetJobId(): void {
    this.draft.change((job) => (job.id = -1));
  }

  clearJob(): void {
    const { customer, features } = this.app;
    const allowed = { allowflex: !!features['allowflex'], allowstudent: !!features['allowstudent'] };
    const languages = this.selectLanguages(customer.languages);
    const fields = { customer, isNewJob: true, languages, ...allowed } satisfies Partial<Job>;
    this.draft.set({ job: Object.assign(Job.emptyJob(), fields), days: [] });
    this.setJobContractPerson();
    this.setCompanyUnitNumber();
    this.setAcceptingPreferences();
    this.setLocation();
  }

  setLocation(): void {
    const { residencelocation, officiallocation } = this.app.customer;
    const place = isJobLocationEmpty(residencelocation) ? officiallocation : residencelocation;
    this.setCarpool();
    if (!place) return;
    const { id: locationId, street, nr, bus, additionalInformation, zip, city } = place;
    const country = place.country || this.app.customer.country;
    const address = { street, nr, bus, additionalInformation, zip, city, country, locationId } satisfies Partial<Job>;
    this.draft.change((job) => Object.assign(job, address));
  }

  /** Where people always come that way. */
  setCarpool(): void {
    if (!this.app.customer.isalwayscarpool) return;
    const carpool = { sameloc: JobPlace.Carpool, carpooltime: 15 } satisfies Partial<Job>;
    this.draft.change((job) => Object.assign(job, carpool));
  }

  setJobContractPerson(): void {
    const { customer, features } = this.app;
    if (!features['jobscontactperson']) return;
    this.draft.change((job) => {
      job.contactpersonfirstname ||= customer.firstname;
      job.contactpersonlastname ||= customer.lastname;
    });
  }

  setCompanyUnitNumber(): void {
    const units = this.app.customer.companyunits.map(({ companyunit }) => companyunit);
    if (units.length && !units.includes(this.draft.job().companyunit ?? 0))
      this.draft.change((job) => (job.companyunit = units[0]));
  }

  setAcceptingPreferences(): void {
    this.draft.change((job) => (job.instantcontract = this.app.customer.instantcontract));
  }

  resetAllMotiveProperties(): void {
    this.draft.change((job) => {
      const nothing = { contractType: null, function: null, initials: null, expectedReturnDate: null };
      Object.assign(job, { motive: -1, motivename: '', reasondetail: '', replacement: nothing } satisfies Partial<Job>);
    });
  }

  /** The wanted languages that the customer works with; without any, the one in which the app speaks. */
  selectLanguages(wanted: readonly JobSkill[]): JobSkill[] {
    const all = this.app.customer.languages.map(({ id, code, name }) => {
      const entry = wanted.find((language) => language.id === id);
      const selected = entry ? (entry.selected ?? true) : false;
      return { id, code, name, selected, level: selected ? (entry?.level ?? null) : null };
    });
    const chosen = all.filter(({ selected }) => selected);
    if (chosen.length) return chosen;
    const own = this.app.brxApp.getLanguageWithoutCountry();
    return all.filter(({ code }) => code === own).map((language) => ({ ...language, selected: true }));
  }

  getDefaultDescription(): string | undefined {
    const { isNewJob, description } = this.draft.job();
    const forFavorites = this.app._('CreateJob.favDefaultDescription');
    if (this.draft.jobFlowType() === JobCreateFlow.editFixedFreelanceVacancy) return description || '-';
    if (!isNewJob && description !== forFavorites) return description;
    return this.draft.didSelectFavorite() && this.app.customer.country !== Country.France ? forFavorites : undefined;
  }
}
