import { Component, computed, inject, signal } from '@angular/core';
import { FormControl, FormsModule, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { startOfToday } from 'date-fns';
import { Country } from '#core/common/places/country';
import { diffInDays, isSameDay, isToday, parseApiDate } from '#core/common/dates/dates';
import { JobType } from '#core/common/work/job-kinds';
import { CustomerPage } from '#core/common/app/navigation-kinds';
import { quietly } from '#core/errors/quietly';
import { Alert } from '#design-system/alert/alert';
import { Label } from '#design-system/label/label';
import { CustomerController } from '#domain/customers/customer-controller';
import { JobCreateFlow, JobCreateStep } from '#domain/jobs/job-create-steps';
import { BlanketJobController } from '#domain/vacancies/blanket-job-controller';
import type { Job } from '#domain/jobs/job';
import { DateRangeComponent } from '#shared/forms/date-range/date-range-component';
import { ChooseDays } from '#shared/forms/days/choose-days';
import { JobStep } from '../wizard/job-step';
import { JobStepPage } from '../wizard/job-step-page';
import { Missing } from '#shared/forms/missing';
import { canWorkOn, type DayRules } from './day-rules';
import { JobDays } from './job-days';

const shortestPeriod = 7;
const allowed: DayRules = { allowSunday: true, allowHoliday: true };

const kinds = [
  {
    type: 'fixed',
    title: 'tk.createVacaLTCStartAndEndDateContract.typeJobTab.STLabel',
    text: 'tk.createVacaLTCStartAndEndDateContract.STInfo',
  },
  {
    type: 'blanket',
    title: 'tk.createVacaLTCStartAndEndDateContract.typeJobTab.LTLabel',
    text: 'tk.createVacaLTCStartAndEndDateContract.LTInfo',
  },
] as const;

/** On which days people are needed, or from when to when. */
@Component({
  selector: 'brx-create2',
  imports: [
    Alert,
    ChooseDays,
    DateRangeComponent,
    FormsModule,
    JobStep,
    Label,
    Missing,
    ReactiveFormsModule,
    TranslatePipe,
  ],
  templateUrl: './create-2-dates-page.html',
  styleUrls: [
    '../../../design-system/form-control/choice.scss',
    '../../../design-system/form-control/radio.scss',
    './create-2-dates-page.scss',
  ],
})
export class Create2DatesPage extends JobStepPage {
  override readonly screenName = 'Job-create-dates';
  private readonly blanketJobs = inject(BlanketJobController);
  private readonly customerController = inject(CustomerController);
  private readonly jobDays = inject(JobDays);

  protected readonly kinds = kinds;
  /** Otherwise a job has single days. */
  protected readonly canSelectJobTypeChoice = signal(false);

  protected readonly today = new Date();
  protected readonly lastDay = lastDayFor(this.ctrl.customer.country, this.today);
  protected readonly mostDays = this.ctrl.customer.country === Country.France ? 365 : 31;
  private readonly rules = signal<DayRules>(allowed);
  protected readonly canPick = computed(() => {
    const { type, allShifts = [] } = this.draft.job();
    const offered = allShifts.filter(({ accepted }) => !accepted).map(({ at }) => parseApiDate(at));
    const isOffered = (day: Date) =>
      type !== JobType.AvailabilityWithHours || offered.some((one) => isSameDay(one, day));
    const rules = this.rules();
    return (day: Date) => isOffered(day) && canWorkOn(day, rules);
  });

  protected readonly isSometimesClosed = computed(() =>
    Object.values(this.rules().openingHours ?? {}).some((hours) => hours === null),
  );
  protected readonly hasClosedDay = signal(false);

  protected readonly period = new FormControl<Partial<Record<'startDate' | 'endDate', string>> | null>(null);
  protected readonly periodConfig = signal({ startDate: '', endDate: '', validationConfig: { minStartDate: '' } });
  protected readonly hasLostDays = signal(false);
  protected readonly lacksPeriod = computed(() => !this.draft.blanketJobInfo()?.endDate);
  protected readonly isPeriodShort = computed(() => {
    const { startDate, endDate } = this.draft.blanketJobInfo() ?? {};
    return !!startDate && !!endDate && diffInDays(parseApiDate(startDate), parseApiDate(endDate)) < shortestPeriod;
  });

  constructor() {
    super();
    this.period.valueChanges.subscribe((period) => this.choosePeriod(period?.startDate, period?.endDate));
  }

  protected override async brxGetData(): Promise<void> {
    const { jobFlowType, origin } = this.draft.values();
    const isNew = jobFlowType === JobCreateFlow.createVaca || jobFlowType === JobCreateFlow.createDirectOffer;
    const isForDays = this.prolong() || this.draft.isJobDay() || origin === CustomerPage.planboard;
    const mayBeLong = isNew && this.features['ltc'] && !isForDays;
    if (this.prolong()) await this.ctrl.getProlongJob();
    const [canBeLong, rules, config] = await Promise.all([
      mayBeLong && this.customerController.hasLongTermContractsSupport(),
      this.jobDays.getRules(),
      mayBeLong ? quietly(this.getBlanketConfig()) : undefined,
    ]);
    this.rules.set(rules);
    // Those that came from elsewhere may be closed.
    const days = this.draft.days().filter(this.canPick());
    this.hasClosedDay.set(days.length < this.draft.days().length);
    if (this.hasClosedDay()) this.draft.set({ days });
    this.beginInTime(config?.minDate);
    const minStartDate = config?.minDate.toISOString() ?? '';
    const { startDate = minStartDate, endDate = '' } = this.draft.blanketJobInfo() ?? {};
    this.periodConfig.set({ startDate, endDate, validationConfig: { minStartDate } });
    this.canSelectJobTypeChoice.set(canBeLong);
    if (!this.draft.jobType() && !canBeLong) this.selectJobType('fixed');
  }

  private getBlanketConfig() {
    const isOffer = this.draft.jobFlowType() === JobCreateFlow.createDirectOffer;
    return isOffer ? this.blanketJobs.getBlanketContractConfig() : this.blanketJobs.getBlanketVacancyConfig();
  }

  protected selectJobType(jobType: 'fixed' | 'blanket'): void {
    this.draft.set({ jobType });
  }

  protected chooseDays(days: readonly Date[]): void {
    this.draft.set({ days });
    this.hasClosedDay.set(false);
    this.ctrl.noteInput();
    // Nobody can say any more when they are available today.
    if (this.ctrl.isAvailabilityJob() && days.some(isToday)) this.draft.change((job) => (job.type = JobType.Normal));
  }

  /** A form that was left open may have a start that has passed, or that is too near by now. */
  private beginInTime(first = startOfToday()): void {
    const { startDate, endDate } = this.draft.blanketJobInfo() ?? {};
    this.hasLostDays.set(!!startDate && diffInDays(first, parseApiDate(startDate)) < 0);
    if (this.hasLostDays()) this.period.setValue({ startDate: first.toISOString(), endDate });
  }

  private choosePeriod(startDate?: string, endDate?: string): void {
    const before = this.draft.blanketJobInfo();
    if (startDate) this.draft.set({ blanketJobInfo: { nrOfPeopleNeeded: 1, ...before, startDate, endDate } });
  }

  override canGoNext(): boolean {
    const jobType = this.draft.jobType();
    if (jobType === 'blanket') return !this.lacksPeriod() && !this.isPeriodShort();
    return !!jobType && this.draft.days().length > 0;
  }

  override async goNext(): Promise<void> {
    const isLong = this.draft.jobType() === 'blanket';
    if (isLong)
      this.draft.change((job) =>
        Object.assign(job, { isInstantContract: false, autoBackupEnabled: false } satisfies Partial<Job>),
      );
    else this.makeShifts();
    if (this.draft.jobFlowType() === JobCreateFlow.createVaca) this.ctrl.clearFavorites();
    const next = isLong ? JobCreateStep.createBlanketRoster : JobCreateStep.createShift;
    await this.ctrl.navigateToStep(next, this.prolong(), this.isEditShift());
  }

  /** A long job has switched off what a short one can have. */
  private makeShifts(): void {
    this.ctrl.makeShifts();
    this.draft.settleInstantContract();
    const isWanted = this.draft.autoBackupContractIsOnAsSelectedByUser();
    this.draft.change((job) => (job.autoBackupEnabled ||= isWanted));
  }
}

/** Half a year ahead, in Germany a whole one. A day that the month lacks falls into the next. */
function lastDayFor(country: Country, today: Date): Date {
  const months = country === Country.Germany ? 12 : 6;
  return new Date(today.getFullYear(), today.getMonth() + months, today.getDate());
}
