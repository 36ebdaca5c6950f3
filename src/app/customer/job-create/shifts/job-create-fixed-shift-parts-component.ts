import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { parseApiDate } from '#core/common/dates/dates';
import { NumberInput } from '#design-system/number-input/number-input';
import { JobCreateFlow } from '#domain/jobs/job-create-steps';
import { JobDraft } from '#domain/jobs/job-draft';
import { FixedJobStateService } from '#domain/vacancies/job-states/fixed-job-state-service';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import { Formats } from '#shared/formats/formats';
import { HoursByDay, type HoursOfDay } from '#shared/work/shift-times/hours-by-day';
import { ShiftFaults } from '../vacancy-steps/shift-faults';
import type { ShiftFault } from '../vacancy-steps/shifts-validation-state-service';
import { StepperService } from '../vacancy-steps/stepper-service';
import { periodsOf } from '../wizard/job-hours';
import { ChosenDays } from './chosen-days';

/** From when to when freelancers work on the chosen days, and how many of them. */
@Component({
  selector: 'brx-job-create-fixed-shift-parts',
  imports: [ChosenDays, FormsModule, HoursByDay, NumberInput, ShiftFaults, TranslatePipe],
  template: `
    <brx-chosen-days [periods]="shiftDateRanges" (edit)="editDates()" />
    <section class="card">
      @if (!isDirectOffer) {
        <bxs-number-input
          [label]="'CreateJob.howManyPeople' | translate"
          [min]="1"
          [max]="50"
          [ngModel]="people()"
          (ngModelChange)="setPeople($event)"
        />
      }
      <brx-hours-by-day [ngModel]="hours()" (ngModelChange)="setHours($event)" />
      <brx-shift-faults [of]="faults" [limits$]="limits$" />
    </section>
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
export class JobCreateFixedShiftPartsComponent {
  private readonly fixedJob = inject(FixedJobStateService);
  private readonly formats = inject(Formats);
  private readonly stepper = inject(StepperService);

  /** It is for people who were chosen before. */
  protected readonly isDirectOffer = inject(JobDraft).jobFlowType() === JobCreateFlow.createDirectOffer;
  private readonly job = toSignal(this.fixedJob.job$, { requireSync: true });
  private readonly shifts = computed(() => this.job().shifts ?? []);
  protected readonly people = computed(() => this.job().amountOfCandidates ?? 1);
  protected readonly hours = computed(() =>
    this.shifts().map(({ at, parts }): HoursOfDay => ({ label: this.formats.date(at, 'DD d Mx yy'), parts })),
  );
  protected readonly shiftDateRanges = periodsOf(this.shifts().map(({ at }) => parseApiDate(at)));

  protected readonly limits$ = inject(SharedVacancyFixedFreelanceService).fetchFixedFreelanceVacancyConfig();
  /** The hours tell the others by themselves. */
  protected readonly faults: readonly ShiftFault[] = [
    'hasOverlappingShifts',
    'hasInvalidBreak',
    'hasInvalidShiftDuration',
    'hasNightlyShiftPartsOverlapping',
  ];

  constructor() {
    // The days may have been chosen anew, for one person each.
    this.setPeople(this.people());
  }

  protected editDates(): void {
    this.stepper.goToPreviousStep().subscribe();
  }

  protected setPeople(amountOfCandidates: number): void {
    const shifts = this.shifts().map((shift) => ({ ...shift, amountOfCandidates }));
    this.fixedJob.updateJobProperties({ shifts, amountOfCandidates });
  }

  protected setHours(hours: readonly HoursOfDay[]): void {
    const shifts = this.shifts().map((shift, index) => ({ ...shift, parts: [...hours[index].parts] }));
    this.fixedJob.updateJobProperties({ shifts });
  }
}
