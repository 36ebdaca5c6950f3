import { Component, inject } from '@angular/core';
import { JobTarget, JobType } from '#core/common/work/job-kinds';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { CustomerService } from '#core/user/customer-service';
import { JobCreateFlow } from '#domain/jobs/job-create-steps';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { FreelanceJobStateService } from '#domain/vacancies/job-states/freelance-job-state-service';
import { InterimJobStateService } from '#domain/vacancies/job-states/interim-job-state-service';
import { requirementsOf } from '#domain/vacancies/vacancy-requirements';
import { Formats } from '#shared/formats/formats';
import { CustomerJobCreateFlowService } from '../vacancy-steps/customer-job-create-flow-service';
import { jobAddressOK } from '../wizard/job-info-rules';
import { JobStep } from '../wizard/job-step';
import { JobStepPage } from '../wizard/job-step-page';
import { EditJobComponent } from './edit-job-component';
import { FavoriteCertificates } from './favorite-certificates';
import { JobWork } from './job-work';
import { canFlex, namesOfSome, statutes, targetFor } from './selectable-statutes';

/** The first step: what the work is. Freelance work goes on in steps of its own. */
@Component({
  selector: 'brx-create1',
  imports: [EditJobComponent, JobStep],
  providers: [JobWork],
  template: `
    <brx-job-step [page]="this" [heading]="title">
      @if (loaded()) {
        <brx-editjob (changedEmitter)="ctrl.noteInput()" />
      }
    </brx-job-step>
  `,
})
export class Step1_EditJob_Component extends JobStepPage {
  override readonly screenName = 'Job-info';
  private readonly alerts = inject(BrxAlertService);
  private readonly baseJob = inject(BaseJobStateService);
  private readonly certificates = inject(FavoriteCertificates);
  private readonly customerService = inject(CustomerService);
  private readonly formats = inject(Formats);
  private readonly flowService = inject(CustomerJobCreateFlowService);
  private readonly freelanceJob = inject(FreelanceJobStateService);
  private readonly interimJob = inject(InterimJobStateService);
  private readonly work = inject(JobWork);

  private readonly isEdit = this.draft.jobFlowType() === JobCreateFlow.editFixedFreelanceVacancy;
  protected readonly title = this._(
    this.isEdit ? 'JobManage.editJob' : this.draft.isJobDay() ? 'CreateJob.Step1.jobday' : 'CreateJob.Step1',
  );

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    await this.ctrl.getEditJobData();
    await this.work.load();
  }

  override canGoNext(): boolean {
    const job = this.draft.job();
    const isSettled = this.work.isOpen() && !this.work.isChoosing();
    return isSettled && this.ctrl.isJobInfoOK() && jobAddressOK(job) && !job.nomedicalreq;
  }

  override async mayGoNext(): Promise<boolean> {
    const isHere = () => this.isHere();
    if (this.ctrl.didSelectFavorite()) {
      const work = this.work.chosenSubfunction();
      if (!(await this.certificates.checkCertificates(work, isHere)) || !isHere()) return false;
    }
    if (!(await this.keepsWage())) return false;
    this.settleStatutes();
    return this.canGoNext();
  }

  override async goNext(): Promise<void> {
    const { job } = this.draft.values();
    if (job.hasCheckedFreelanceRisk) await this.goToFreelanceSteps();
    else await this.ctrl.navigateToNextStep(job.isProlongJob, this.isEditShift());
  }

  override goBack(): Promise<void> {
    this.settleStatutes();
    return super.goBack();
  }

  /** More people answer to a higher wage. Who wants to pay one sets it first, and presses "Continue" again. */
  private async keepsWage(): Promise<boolean> {
    const { customer } = this.ctrl;
    const job = this.draft.job();
    const hasWage = job.type !== JobType.Jobday && !job.hasCheckedFreelanceRisk && !job.volunteerjob;
    const atMinimum = statutes
      .map(({ statute }) => statute)
      .filter((one) => job[`allow${one}`] && !job[`rgph${one}`] && this.features[`allow${one}wage`]);
    if (!hasWage || !atMinimum.length || !customer.higherwagealert) return true;
    const some = namesOfSome(atMinimum, job).map((name) => this._(name));
    const question = {
      header: 'CreateJob.higherwagetitle',
      message: some.length ? 'CreateJob.higherwagemessage.some' : 'CreateJob.higherwagemessage',
      params: { whose: this.formats.names(some) },
      no: 'CreateJob.donotadjustwage',
      yes: 'CreateJob.adjustwage',
    };
    const notAgain = this._('CreateJob.dontshowagainhigherwage');
    const { value, data } = await this.alerts.ask<{ values?: string[] } | string[]>(question, {
      cssClass: 'alert-buttons-large',
      inputs: [{ name: 'showAgain', type: 'checkbox', label: notAgain, value: 'true' }],
    });
    if (Array.isArray(data) && data.length) {
      await this.customerService.saveCustomerFields({ id: customer.id, higherwagealert: false });
      customer.higherwagealert = false;
    }
    if (value === 'OK') await this.ctrl.openSelectorRGPH(...atMinimum);
    return value === 'NOK';
  }

  /** Only what this work allows, and the kind of job that follows from it. */
  private settleStatutes(): void {
    const { customer } = this.ctrl;
    const work = customer.subfunctions.find(({ id }) => id === this.draft.job().subfunction);
    this.draft.change((job) => {
      if (!canFlex(work, customer) && !job.hasCheckedFreelanceRisk) job.allowflex = false;
      job.target = targetFor(job);
      // What goes out says so by this flag.
      job.studentjob = job.target === JobTarget.Student;
    });
  }

  private async goToFreelanceSteps(): Promise<void> {
    this.freelanceJob.activate();
    this.interimJob.deactivate();
    const isDirectContract = this.ctrl.didSelectFavorite();
    const options = { stepIndex: 1, isEdit: this.isEdit, isDirectContract };
    const job = this.draft.job();
    // On a second visit the steps hold what was changed there: the stored vacancy would overwrite it.
    const isBack = this.baseJob.getJobSnapshot().id === job.id;
    const shown = this.flowService.createNewVacancyFromExistingInfo(job, options);
    const vacancy = this.draft.editFixedFreelanceVacancyInfo()?.fixedFreelanceVacancy;
    if (vacancy && !isBack) this.flowService.setRequirementsInfoForEditVacancy(requirementsOf(vacancy));
    await shown;
  }
}
