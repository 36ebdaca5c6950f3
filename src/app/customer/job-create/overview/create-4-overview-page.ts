import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { quietly } from '../../../core/errors/quietly';
import { Alert } from '../../../design-system/alert/alert';
import { Checkbox } from '../../../design-system/checkbox/checkbox';
import { Row } from '../../../design-system/row/row';
import { isJobFlexiBufferingInfoNeeded } from '../../../domain/jobs/flexi-buffering';
import type { Job } from '../../../domain/jobs/job';
import { JobCreateStep } from '../../../domain/jobs/job-create-steps';
import { hasOverlappingShifts } from '../../../domain/jobs/shift-checks';
import { BaseJobStateService } from '../../../domain/vacancies/job-states/base-job-state-service';
import { AmountPipe } from '../../../shared/formats/amount-pipe';
import { DateFormatPipe } from '../../../shared/formats/date-format-pipe';
import { DurationPipe } from '../../../shared/formats/duration-pipe';
import { JobLocationOneLinerPipe } from '../../../shared/places/geolocation/locations/job-location-one-liner-pipe';
import { ShiftHoursComponent } from '../../../shared/work/shift-times/shift-hours-component';
import { InfoTileAutoBackupWrapperComponent } from '../information/info-tile-auto-backup-wrapper-component';
import { InfoTileInstantContractWrapperComponent } from '../information/info-tile-instant-contract-wrapper-component';
import { requirementsOfJob } from '../requirements/job-requirements';
import { RequirementSummaryComponent } from '../requirements/requirement-summary-component';
import { BlanketSending } from '../roster/blanket-sending';
import { JobStep } from '../wizard/job-step';
import { JobStepPage } from '../wizard/job-step-page';
import { Missing } from '../../shared/missing';
import { Receivers } from '../wizard/receivers';
import { BlanketRosterOverviewCard } from './blanket-roster-overview-card';
import { CustomerPromoPageService } from './customer-promo-page-service';
import { OverviewSection } from './overview-section';
import { needsFood } from './provide-food';
import { TermsAcceptance } from './terms-acceptance';

/** The committee of those who have none of their own. It has a rule about meals. */
const auxiliaryCommittee = '100';

/** All of the job once more. Then it goes to everybody who fits, or to people of the pool. */
@Component({
  selector: 'brx-create4',
  imports: [
    Alert,
    AmountPipe,
    BlanketRosterOverviewCard,
    Checkbox,
    DateFormatPipe,
    DurationPipe,
    InfoTileAutoBackupWrapperComponent,
    InfoTileInstantContractWrapperComponent,
    JobLocationOneLinerPipe,
    JobStep,
    Missing,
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
  private readonly blanketSending = inject(BlanketSending);
  private readonly customerPromoPageService = inject(CustomerPromoPageService);
  private readonly receivers = inject(Receivers);

  protected readonly job = this.draft.job;
  protected readonly isBlanketJob = this.draft.jobType() === 'blanket';
  protected readonly termsAccepted = signal(false);
  protected readonly providefoodAccepted = signal(true);
  protected readonly showProvideFood = computed(() => {
    const { functions } = this.ctrl.customer;
    const committee = functions.find(({ id }) => id === this.job().function)?.pc;
    return !!this.features['providefood'] && committee === auxiliaryCommittee && this.job().shifts.some(needsFood);
  });
  protected readonly showFlexiBufferingInformation = computed(
    () => !this.draft.isJobDay() && !this.job().volunteerjob && isJobFlexiBufferingInfoNeeded(this.job()),
  );
  protected readonly showInstantContract = signal(false);
  protected readonly showAutobackup = signal(false);
  protected readonly directContractDisabledBecauseOfOverlappingShifts =
    this.draft.instantContractIsOnAsSelectedByUser() && hasOverlappingShifts(this.job().shifts);

  constructor() {
    super();
    inject(BaseJobStateService).updateJobProperties(requirementsOfJob(this.job()));
    this.ctrl.buildPeriods();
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

  override canGoNext(): boolean {
    return this.termsAccepted() && (this.providefoodAccepted() || !this.showProvideFood());
  }

  override async goNext(): Promise<void> {
    const hasPool = !!this.ctrl.customer.hasfavs && !this.draft.isJobDay();
    const chosen = await this.receivers.choose(hasPool);
    if (!chosen) return;
    const selectingPool = chosen === 'favorites';
    const job = await this.customerPromoPageService.handlePromoPages(this.job(), this.draft.jobType(), {
      selectingPool,
    });
    if (!job) return;
    this.draft.set({ job });
    if (selectingPool) return this.ctrl.goSelectFavorites();
    await this.inviteAll();
    await this.ctrl.goThankYou();
  }

  private async inviteAll(): Promise<void> {
    if (!this.isBlanketJob) return this.ctrl.inviteAll();
    await this.blanketSending.invite([]);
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
