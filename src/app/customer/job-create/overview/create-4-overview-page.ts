import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { quietly } from '#core/errors/quietly';
import { Alert } from '#design-system/alert/alert';
import { Row } from '#design-system/row/row';
import { isJobFlexiBufferingInfoNeeded } from '#domain/jobs/flexi-buffering';
import type { Job } from '#domain/jobs/job';
import { JobCreateStep } from '#domain/jobs/job-create-steps';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { JobLocationOneLinerPipe } from '#shared/places/geolocation/locations/job-location-one-liner-pipe';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { BlanketRosterOverviewCard } from '#customer/shared/blanket-roster-overview-card';
import { ContractTile } from '../information/contract-tile';
import { statutes } from '../information/selectable-statutes';
import { requirementsOfJob } from '../requirements/job-requirements';
import { RequirementSummaryComponent } from '../requirements/requirement-summary-component';
import { NoInstantContract } from '../shifts/no-instant-contract';
import { JobStep } from '../wizard/job-step';
import { JobStepPage } from '../wizard/job-step-page';
import { FoodAcceptance } from './food-acceptance';
import { OverviewSection } from './overview-section';
import { SendButtons } from './send-buttons';
import { TermsAcceptance } from './terms-acceptance';

/** All of the job once more. Then it goes to everybody who fits, or to people of the pool. */
@Component({
  selector: 'brx-create4',
  imports: [
    Alert,
    AmountPipe,
    BlanketRosterOverviewCard,
    DateFormatPipe,
    DurationPipe,
    FoodAcceptance,
    ContractTile,
    JobLocationOneLinerPipe,
    JobStep,
    NoInstantContract,
    OverviewSection,
    RequirementSummaryComponent,
    Row,
    ShiftHoursComponent,
    TermsAcceptance,
    TranslatePipe,
  ],
  templateUrl: './create-4-overview-page.html',
})
export class Create4OverviewPage extends JobStepPage {
  override readonly screenName = 'Job-create-overview';
  private readonly sendButtons = inject(SendButtons);

  protected readonly job = this.draft.job;
  /** Those that the customer has set; the others earn the minimum. */
  protected readonly wages = computed(() => {
    const job = this.job();
    const wages = statutes
      .filter(({ statute }) => job[`allow${statute}`])
      .map(({ statute, name }) => ({ name, wage: job[`rgph${statute}`] || job.rgph }));
    const [wage, ...others] = new Set(wages.map((one) => one.wage));
    return (others.length ? wages : [{ name: '', wage }]).filter((one) => one.wage > 0);
  });
  protected readonly isBlanketJob = this.draft.jobType() === 'blanket';
  protected readonly termsAccepted = signal(false);
  protected readonly providefoodAccepted = signal(true);
  protected readonly showFlexiBufferingInformation = computed(
    () => !this.draft.isJobDay() && !this.job().volunteerjob && isJobFlexiBufferingInfoNeeded(this.job()),
  );
  protected readonly showInstantContract = signal(false);
  protected readonly showAutobackup = signal(false);

  constructor() {
    super();
    inject(BaseJobStateService).updateJobProperties(requirementsOfJob(this.job()));
    this.ctrl.buildPeriods();
    this.draft.settleInstantContract();
  }

  protected override async brxGetData(): Promise<void> {
    if (this.isBlanketJob || this.draft.isJobDay()) return;
    const [settings, showAutobackup] = await Promise.all([
      quietly(this.ctrl.getInstantContractSettings()),
      quietly(this.ctrl.shouldShowAutoBackup()),
    ]);
    const { isEligible, shouldShowPromoPage } = settings?.instantContract ?? {};
    this.showInstantContract.set(!!isEligible && !shouldShowPromoPage);
    this.showAutobackup.set(!!showAutobackup);
  }

  protected hasJobInfo(key: keyof Job): boolean {
    return !!this.job()[key] && this.job()[key] !== -1;
  }

  override hasPassedDays(): boolean {
    return this.draft.hasPassedDays();
  }

  override goToDates(): Promise<void> {
    return this.ctrl.navigateToStep(JobCreateStep.selectDate);
  }

  override canGoNext(): boolean {
    return this.termsAccepted() && this.providefoodAccepted();
  }

  private send?: () => Promise<void>;

  override async mayGoNext(): Promise<boolean> {
    this.send = await this.sendButtons.showSendButtons();
    return !!this.send;
  }

  override async goNext(): Promise<void> {
    await this.send?.();
  }

  protected editInfo(): void {
    void this.ctrl.navigateToStep(JobCreateStep.jobInfo, false, true);
  }

  protected editCandidateRequirements(): void {
    void this.ctrl.navigateToStep(JobCreateStep.candidateRequirement, false, true);
  }

  protected editMotive(): void {
    void this.ctrl.navigateToStep(JobCreateStep.selectMotive, false, true);
  }
}
