import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { catchError, map, of } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { CustomerContractTypeService } from '#core/user/customer-contract-type-service';
import { JobCreateFlow } from '#domain/jobs/job-create-steps';
import { JobDraft } from '#domain/jobs/job-draft';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { SelectedSubfunctionService } from '../information/selected-subfunction-service';
import { CustomerJobCreateFlowService } from '../vacancy-steps/customer-job-create-flow-service';
import { MergedVacancy } from '../vacancy-steps/merged-vacancy';
import { StepperService } from '../vacancy-steps/stepper-service';
import type { StepperStepName } from '../vacancy-steps/stepper-step';
import { JobCreateOverviewCandidateRequirementsComponent } from './cards/job-create-overview-candidate-requirements-component';
import { JobCreateOverviewContractSettingsComponent } from './cards/job-create-overview-contract-settings-component';
import { JobCreateOverviewContractTypeComponent } from './cards/job-create-overview-contract-type-component';
import { JobCreateOverviewFeePerHourComponent } from './cards/job-create-overview-fee-per-hour-component';
import { JobCreateOverviewGeneralInfoComponent } from './cards/job-create-overview-general-info-component';
import { JobCreateOverviewRosterComponent } from './cards/job-create-overview-roster-component';
import { JobCreateOverviewShiftsComponent } from './cards/job-create-overview-shifts-component';
import { TermsAcceptance } from './terms-acceptance';
import { splitIntoToSubViews } from './vacancy-overview';

/** All of a vacancy once more, with the ways back to its steps. */
@Component({
  selector: 'brx-job-create-overview',
  imports: [
    JobCreateOverviewCandidateRequirementsComponent,
    JobCreateOverviewContractSettingsComponent,
    JobCreateOverviewContractTypeComponent,
    JobCreateOverviewFeePerHourComponent,
    JobCreateOverviewGeneralInfoComponent,
    JobCreateOverviewRosterComponent,
    JobCreateOverviewShiftsComponent,
    TermsAcceptance,
  ],
  template: `
    @if (showContractType()) {
      <brx-job-create-overview-contract-type [contractType]="view().contractType" />
    }
    <brx-job-create-overview-general-info [info]="view().general" (edit)="editGeneralInfo()" />
    @if (!isOffer) {
      <brx-job-create-overview-candidate-requirements (edit)="goToStep($event)" />
    }
    @if (view().shifts?.length) {
      <brx-job-create-overview-shifts
        [shifts]="view().shifts!"
        [mustAcceptAllDays]="view().mustAcceptAllDays"
        [isOffer]="isOffer"
        (edit)="goToStep($event)"
      />
    }
    @if (view().roster; as roster) {
      <brx-job-create-overview-roster
        [roster]="roster"
        [start]="job().start"
        [end]="job().end"
        (edit)="goToStep($event)"
      />
    }
    @if (view().wagePerHour) {
      <brx-job-create-overview-fee-per-hour [feePerHour]="view().wagePerHour" (edit)="goToStep($event)" />
    }
    @if (isInstantContractEnabled() && view().contractSettings; as settings) {
      <brx-job-create-overview-contract-settings [contractSettings]="settings" (edit)="editGeneralInfo()" />
    }
    <brx-terms-acceptance
      [accepted]="!!job().termsAndConditionsAccepted"
      (acceptedChange)="onTermsAcceptedValueChange($event)"
    />
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class JobCreateOverviewComponent {
  private readonly baseJob = inject(BaseJobStateService);
  private readonly flowService = inject(CustomerJobCreateFlowService);
  private readonly stepper = inject(StepperService);
  private readonly texts = inject(AppTranslateService);

  protected readonly isOffer = inject(JobDraft).jobFlowType() === JobCreateFlow.createDirectOffer;
  protected readonly job = toSignal(inject(MergedVacancy).job$, { requireSync: true });
  private readonly work = toSignal(inject(SelectedSubfunctionService).selectedSubFunction$$, { requireSync: true });
  protected readonly view = computed(() => {
    const work = this.work();
    const names = { functionName: work?.function.name ?? '', subfunctionName: work?.name ?? '' };
    return splitIntoToSubViews(this.job(), names, this.isOffer, (key) => this.texts.translate(key));
  });

  /** Only who hires in both ways has to tell their jobs apart. */
  protected readonly showContractType = toSignal(
    inject(CustomerContractTypeService)
      .getContractType(inject(BX_ACTIVE_USER).id)
      .pipe(
        map((type) => type === CustomerContractType.InterimAndFreelance),
        catchError(() => of(false)),
      ),
  );
  protected readonly isInstantContractEnabled = computed(() => {
    const { vacancySettings, isInstantContract } = this.job();
    return !!vacancySettings?.instantContract.isEnabled || !!isInstantContract;
  });

  protected onTermsAcceptedValueChange(termsAndConditionsAccepted: boolean): void {
    this.baseJob.updateJobProperties({ termsAndConditionsAccepted });
  }

  protected goToStep(step: StepperStepName): void {
    this.stepper.goToStepByComponentName(step);
  }

  protected editGeneralInfo(): void {
    void this.flowService.changeGeneralInfo();
  }
}
