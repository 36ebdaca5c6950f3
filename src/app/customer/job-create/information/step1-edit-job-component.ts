import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { Checkbox } from '../../../design-system/checkbox/checkbox';
import { FormRadioGroupComponent } from '../../../design-system/radio-group/form-radio-group-component';
import { JobCreateFlow } from '../../../domain/jobs/job-create-steps';
import { SharedSubFunctionsFreelanceService } from '../../../domain/master-data/shared-sub-functions-freelance-service';
import { FreelanceJobStateService } from '../../../domain/vacancies/job-states/freelance-job-state-service';
import { InterimJobStateService } from '../../../domain/vacancies/job-states/interim-job-state-service';
import { requirementsOf } from '../../../domain/vacancies/vacancy-requirements';
import { CustomerJobCreateFlowService } from '../vacancy-steps/customer-job-create-flow-service';
import { JobStep } from '../wizard/job-step';
import { JobStepPage } from '../wizard/job-step-page';
import { Missing } from '../wizard/missing';
import { SelectedSubfunctionService } from './selected-subfunction-service';

@Component({
  selector: 'brx-create1',
  imports: [Checkbox, FormRadioGroupComponent, JobStep, Missing, TranslatePipe],
  template: `
    <brx-job-step [page]="this" [heading]="'CreateJob.Step1' | translate">
      <section class="card">
        <tbx-form-radio-group [config]="work" (checkedChange)="chooseWork($event)" />
        <brx-missing [when]="!canGoNext()">{{ 'CreateJob.missing.work' | translate }}</brx-missing>
      </section>
      <section class="card">
        <p>{{ draft.job().description }}</p>
        <p class="soft">{{ draft.job().street }} {{ draft.job().nr }}, {{ draft.job().zip }} {{ draft.job().city }}</p>
      </section>
      @if (mayBeFreelance) {
        <bxs-checkbox
          [text]="'tk.createJob.riskFreelance' | translate"
          [value]="draft.job().hasCheckedFreelanceRisk"
          (valueChanged)="checkFreelanceRisk(!!$event)"
        />
      }
    </brx-job-step>
  `,
})
export class Step1_EditJob_Component extends JobStepPage {
  override readonly screenName = 'Job-info';
  private readonly flowService = inject(CustomerJobCreateFlowService);
  private readonly freelanceJob = inject(FreelanceJobStateService);
  private readonly freelanceSubfunctions = inject(SharedSubFunctionsFreelanceService);
  private readonly interimJob = inject(InterimJobStateService);
  private readonly selectedSubfunction = inject(SelectedSubfunctionService);

  protected readonly mayBeFreelance = !!this.ctrl.customer.customerProfile?.freelance?.hasIntention;
  protected readonly work = {
    label: this._('tk.function'),
    options: this.ctrl.customer.subfunctions.map(({ id, name }) => ({ value: id, label: name })),
    value: this.draft.job().subfunction,
  };
  private readonly informationChanged = signal(false);

  protected chooseWork(id: number | null): void {
    const work = this.ctrl.customer.subfunctions.find((one) => one.id === id);
    if (!work || id === this.draft.job().subfunction) return;
    this.draft.change((job) => Object.assign(job, { function: work.functionId, subfunction: work.id }));
    this.informationChanged.set(true);
  }

  protected checkFreelanceRisk(isChecked: boolean): void {
    this.draft.change((job) => (job.hasCheckedFreelanceRisk = isChecked));
    this.informationChanged.set(true);
  }

  override canGoNext(): boolean {
    return !!this.draft.job().subfunction;
  }

  override async goNext(): Promise<void> {
    const { job, jobFlowType } = this.draft.values();
    if (!job.hasCheckedFreelanceRisk) return super.goNext();
    const [work] = await firstValueFrom(this.freelanceSubfunctions.getFreelanceSubfunctionsById([job.subfunction]));
    this.selectedSubfunction.selectedSubFunction$$.next(work);
    this.freelanceJob.activate();
    this.interimJob.deactivate();
    const isEdit = jobFlowType === JobCreateFlow.editFixedFreelanceVacancy;
    const isDirectContract = this.ctrl.didSelectFavorite();
    const shown = this.flowService.createNewVacancyFromExistingInfo(job, { stepIndex: 1, isEdit, isDirectContract });
    const vacancy = this.draft.editFixedFreelanceVacancyInfo()?.fixedFreelanceVacancy;
    if (vacancy) this.flowService.setRequirementsInfoForEditVacancy(requirementsOf(vacancy));
    await shown;
  }

  override async goBack(): Promise<void> {
    const mayLoseInput = this.draft.currentStepVal() === 1 && this.informationChanged();
    if (mayLoseInput) await this.ctrl.askFullCancel(() => super.goBack());
    else await super.goBack();
  }
}
