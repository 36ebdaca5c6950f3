import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { dateSortCallback, isSameDay, parseApiDate, toNoon } from '#core/common/dates/dates';
import { JobDraft } from '#domain/jobs/job-draft';
import { hasSameScheduleEachDay } from '#domain/jobs/shift-checks';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { BlanketJobStateService } from '#domain/vacancies/job-states/blanket-job-state-service';
import { FixedJobStateService } from '#domain/vacancies/job-states/fixed-job-state-service';
import { FreelanceJobStateService } from '#domain/vacancies/job-states/freelance-job-state-service';
import type { FixedJobState } from '#domain/vacancies/job-states/job-states';
import { CustomerJobCreateFlowService } from '../vacancy-steps/customer-job-create-flow-service';
import { Missing } from '#shared/forms/missing';
import { type BlanketDateRange, JobCreateBlanketDateRangeComponent } from './job-create-blanket-date-range-component';
import { JobCreateDaysAcceptanceComponent } from './job-create-days-acceptance-component';
import { JobCreateFixedDateSelectComponent } from './job-create-fixed-date-select-component';

type Shifts = NonNullable<FixedJobState['shifts']>;

const defaultPartConfig = () => [{ start: 480, stop: 1020, break: 0 }];

/** On which days freelancers are needed, or from when to when. */
@Component({
  selector: 'brx-job-create-fixed-blanket-wrapper',
  imports: [
    JobCreateBlanketDateRangeComponent,
    JobCreateDaysAcceptanceComponent,
    JobCreateFixedDateSelectComponent,
    Missing,
    TranslatePipe,
  ],
  template: `
    @if (jobType() === 'fixed') {
      <h2>{{ 'tk.createVacaLTCStartAndEndDateContract.calendarCard.title' | translate }}</h2>
      <brx-missing [when]="!shifts().length">{{ 'CreateJob.missing.days' | translate }}</brx-missing>
      <brx-job-create-fixed-date-select [initialValue]="fixedDates()" (datesSelected)="onSelectFixedDates($event)" />
      @if (showDaysAcceptance()) {
        <brx-job-create-days-acceptance
          [initialValue]="daysAcceptance()"
          (daysAcceptanceEvent)="onSelectDaysAcceptance($event)"
        />
      }
    } @else {
      <h2>{{ 'CreateJob.period' | translate }}</h2>
      <brx-missing [when]="!blanket().end">{{ 'CreateJob.missing.period' | translate }}</brx-missing>
      <brx-job-create-blanket-date-range
        [initialValue]="initialBlanketDates"
        (dateRangeSelected)="onSelectBlanketDates($event)"
      />
    }
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class JobCreateFixedBlanketWrapperComponent {
  private readonly baseJob = inject(BaseJobStateService);
  private readonly draft = inject(JobDraft);
  private readonly blanketJob = inject(BlanketJobStateService);
  private readonly fixedJob = inject(FixedJobStateService);
  private readonly freelanceJob = inject(FreelanceJobStateService);
  private readonly flowService = inject(CustomerJobCreateFlowService);

  private readonly base = toSignal(this.baseJob.job$, { requireSync: true });
  protected readonly jobType = computed(() => this.base().jobType);
  private readonly fixed = toSignal(this.fixedJob.job$, { requireSync: true });
  protected readonly shifts = computed<Shifts>(() => this.fixed().shifts ?? []);
  protected readonly fixedDates = computed(() => this.shifts().map(({ at }) => parseApiDate(at)));
  protected readonly showDaysAcceptance = computed(
    () => this.shifts().length > 1 && !this.flowService.isDirectContract,
  );
  private readonly freelance = toSignal(this.freelanceJob.job$, { requireSync: true });
  protected readonly daysAcceptance = computed(() => !!this.freelance().mustAcceptAllDays);
  protected readonly blanket = toSignal(this.blanketJob.job$, { requireSync: true });
  protected readonly initialBlanketDates = { startDate: this.blanket().start, endDate: this.blanket().end };
  /** Days are swapped tap by tap: what was there before is not lost in between. */
  private readonly before = this.shifts();
  /** Then a new day gets the hours of the others. */
  private readonly sameScheduleEachDay = hasSameScheduleEachDay(this.before);

  constructor() {
    // Days that were chosen in the calendar, before the job began.
    const { days } = this.draft.values();
    if (!this.fixed().shifts && days.length) this.onSelectFixedDates(days);
  }

  onSelectJobType(jobType: 'fixed' | 'blanket'): void {
    this.baseJob.updateJobProperties({ jobType });
  }

  onSelectFixedDates(dates: readonly Date[]): void {
    const isOn = (day: Date) => (shift: Shifts[number]) => isSameDay(parseApiDate(shift.at), day);
    const left = this.before.filter((shift) => !dates.some((day) => isOn(day)(shift)));
    const common = this.sameScheduleEachDay ? this.before[0]?.parts : undefined;
    const partsOf = (day: Date) => (this.before.find(isOn(day)) ?? left.shift())?.parts;
    const shifts = [...dates].sort(dateSortCallback()).map((day) => ({
      at: toNoon(day),
      parts: common ?? partsOf(day) ?? defaultPartConfig(),
      amountOfCandidates: 1,
    }));
    this.updateFixedJob(shifts);
  }

  onSelectBlanketDates({ startDate, endDate }: BlanketDateRange): void {
    this.updateFixedJob([]);
    this.baseJob.updateJobProperties({ isInstantContract: false, isAutoBackup: false });
    this.blanketJob.updateJobProperties({ start: startDate, end: endDate });
  }

  onSelectDaysAcceptance(mustAcceptAllDays: boolean): void {
    this.freelanceJob.updateJobProperties({ mustAcceptAllDays });
  }

  private updateFixedJob(shifts: Shifts): void {
    this.fixedJob.updateJobProperties({ shifts });
    if (shifts.length < 2) this.onSelectDaysAcceptance(false);
  }
}
