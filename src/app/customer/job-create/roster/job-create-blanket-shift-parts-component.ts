import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { type WeekDay, weekDaysFromMonday } from '#core/common/dates/weekdays';
import { quietly } from '#core/errors/quietly';
import { NumberInput } from '#design-system/number-input/number-input';
import { Toggle } from '#design-system/toggle/toggle';
import { SharedCustomerOpeningHoursService } from '#domain/settings/shared-customer-opening-hours-service';
import { BlanketVacancyService } from '#domain/vacancies/blanket-vacancy-service';
import { BlanketJobStateService } from '#domain/vacancies/job-states/blanket-job-state-service';
import { type BlanketJobState, BlanketType } from '#domain/vacancies/job-states/job-states';
import { SharedVacancyBlanketStableFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-blanket-stable-freelance-service';
import { SharedVacancyBlanketUnstableFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-blanket-unstable-freelance-service';
import { WorkWeekOption } from '#domain/vacancies/work-week-option';
import { type FlexibleHours, FlexibleRosterForm } from '#shared/work/shift-times/flexible-roster-form';
import type { RosterEntry } from '#shared/work/shift-times/roster-days';
import { WeeklyRosterForm } from '#shared/work/shift-times/weekly-roster-form';
import { ChosenDays } from '../shifts/chosen-days';
import { ShiftFaults } from '../vacancy-steps/shift-faults';
import type { ShiftFault } from '../vacancy-steps/shifts-validation-state-service';
import { StepperService } from '../vacancy-steps/stepper-service';
import { LoadState } from '../wizard/load-state';

const { both, week, weekend } = WorkWeekOption;
const usualDay: ShiftPart = { start: 480, stop: 1020, break: 0 };

const faults: Readonly<Record<BlanketType, readonly ShiftFault[]>> = {
  fixed: [
    'hasLessThanMinimumOfDays',
    'hasInvalidBreak',
    'hasOverlappingShifts',
    'hasNoDaysOrShifts',
    'hasInvalidShiftDuration',
  ],
  flexible: ['hasLessThanMinimumOfDays', 'hasMissingRosterdescription'],
};

/** When freelancers work over a period: at the same hours each week, or so many hours a week. */
@Component({
  selector: 'brx-job-create-blanket-shift-parts',
  imports: [
    ChosenDays,
    FlexibleRosterForm,
    FormsModule,
    LoadState,
    NumberInput,
    ShiftFaults,
    Toggle,
    TranslatePipe,
    WeeklyRosterForm,
  ],
  template: `
    <brx-chosen-days [periods]="[{ startat: job().start, endat: job().end }]" (edit)="editDates()" />
    <brx-load-state [loading]="loading()" [failed]="failed()" (retry)="loadConfig()" />
    @if (job().shiftConfig; as config) {
      <section class="card">
        <bxs-toggle
          labelLeft
          spaceBetween
          [label]="'tk.createVacaLTCDates.weeklyWorkingScheduleToggle.label' | translate"
          [ngModel]="isFlexible()"
          (ngModelChange)="changeBlanketType()"
        />
        <bxs-number-input
          [label]="'CreateJob.howManyPeople' | translate"
          [min]="1"
          [max]="50"
          [ngModel]="job().amountOfPeople"
          (ngModelChange)="update({ amountOfPeople: $event })"
        />
        @if (isFlexible()) {
          <brx-flexible-roster-form
            [minHours]="minHoursPerWeek()"
            [maxHours]="config.maxRosterHours ?? 40"
            [ngModel]="flexibleHours()"
            (ngModelChange)="setFlexibleHours($event)"
          />
          <brx-shift-faults [of]="faults.flexible" [limits$]="unstableLimits$" />
        } @else {
          <brx-weekly-roster-form [usual]="usual()" [ngModel]="job().days" (ngModelChange)="update({ days: $event })" />
          <brx-shift-faults [of]="faults.fixed" [limits$]="stableLimits$" />
        }
      </section>
    }
  `,
  styles: `
    :host,
    section {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: var(--space-4);
    }
  `,
})
export class JobCreateBlanketShiftPartsComponent {
  private readonly blanketJob = inject(BlanketJobStateService);
  private readonly openingHours = inject(SharedCustomerOpeningHoursService);
  private readonly stepper = inject(StepperService);
  private readonly vacancies = inject(BlanketVacancyService);

  protected readonly faults = faults;
  protected readonly stableLimits$ = inject(
    SharedVacancyBlanketStableFreelanceService,
  ).fetchBlanketStableFreelanceVacancyConfig();
  protected readonly unstableLimits$ = inject(
    SharedVacancyBlanketUnstableFreelanceService,
  ).fetchBlanketUnstableFreelanceVacancyConfig();

  protected readonly job = toSignal(this.blanketJob.job$, { requireSync: true });
  protected readonly isFlexible = computed(() => this.job().blanketType === BlanketType.flexible);
  protected readonly loading = signal(false);
  protected readonly failed = signal(false);
  protected readonly minHoursPerWeek = signal(0);
  /** The hours of a day that is added. */
  protected readonly usual = signal<readonly ShiftPart[]>([usualDay]);

  protected readonly flexibleHours = computed((): FlexibleHours => {
    const { shiftConfig, hoursPerWeek, rosterDescription, includesNightWork, startHour } = this.job();
    const { includesWorkInWeekend, includesWorkOnWeekday } = this.job();
    return {
      hoursPerWeek: hoursPerWeek || shiftConfig?.defaultFlexibleRosterHours || 0,
      unstableHoursDescription: rosterDescription ?? '',
      nightWork: includesNightWork ?? true,
      startHour: startHour ?? usualDay.start,
      workWeekOption: !includesWorkInWeekend ? week : includesWorkOnWeekday ? both : weekend,
    };
  });

  constructor() {
    void this.loadConfig();
  }

  /** The limits of the hours, and when the customer's place is open. */
  protected async loadConfig(): Promise<void> {
    this.loading.set(true);
    const [shiftConfig, limits, slotLimits, opening] = await Promise.all([
      this.job().shiftConfig ?? quietly(this.vacancies.getBlanketVacancyConfiguration()),
      quietly(this.unstableLimits$),
      quietly(this.stableLimits$),
      quietly(this.openingHours.getKnownOpeningHours()),
    ]);
    this.loading.set(false);
    this.failed.set(!shiftConfig || !limits);
    if (!shiftConfig || !limits) return;
    this.minHoursPerWeek.set(limits.minMinutesPerWeek / 60);
    const openDays = weekDaysFromMonday.filter((day) => opening?.[day]);
    const { start, stop } = opening?.[openDays[0]] ?? usualDay;
    const from = start || usualDay.start;
    // A place may be open longer than anybody works.
    const latest = from + (slotLimits?.maxSlotDuration ?? Infinity);
    this.usual.set([{ start: from, stop: Math.min(stop || usualDay.stop, latest), break: 0 }]);
    this.begin(shiftConfig, openDays);
  }

  /** Fills in the usual week, unless there is a choice from before. */
  private begin(shiftConfig: BlanketJobState['shiftConfig'], openDays: readonly WeekDay[]): void {
    const { blanketType = BlanketType.fixed, days = [], amountOfPeople = 1, hoursPerWeek } = this.job();
    const usualWeek = openDays.map((dayOfWeek): RosterEntry => ({ dayOfWeek, parts: this.usual() }));
    const isNew = !days.length && blanketType === BlanketType.fixed;
    this.update({
      shiftConfig,
      blanketType,
      amountOfPeople,
      days: isNew ? usualWeek : days,
      hoursPerWeek: hoursPerWeek || shiftConfig?.defaultFlexibleRosterHours,
    });
  }

  protected editDates(): void {
    this.stepper.goToPreviousStep().subscribe();
  }

  protected changeBlanketType(): void {
    if (this.isFlexible()) {
      const { shiftConfig } = this.job();
      this.update({ blanketType: BlanketType.fixed, hoursPerWeek: shiftConfig?.defaultFlexibleRosterHours });
    } else {
      this.update({ blanketType: BlanketType.flexible });
      this.setFlexibleHours(this.flexibleHours());
    }
  }

  protected setFlexibleHours(hours: FlexibleHours): void {
    const { hoursPerWeek, unstableHoursDescription, nightWork, startHour, workWeekOption } = hours;
    this.update({
      hoursPerWeek,
      startHour,
      rosterDescription: unstableHoursDescription,
      includesNightWork: nightWork,
      includesWorkOnWeekday: workWeekOption !== weekend,
      includesWorkInWeekend: workWeekOption !== week,
    });
  }

  protected update(fields: Partial<BlanketJobState>): void {
    this.blanketJob.updateJobProperties(fields);
  }
}
