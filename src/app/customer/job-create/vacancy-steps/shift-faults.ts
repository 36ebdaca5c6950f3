import { Component, computed, inject, input } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { combineLatest, filter, map, type Observable, shareReplay, switchMap } from 'rxjs';
import type { ApiStableLimits, ApiUnstableLimits } from '#api/fr/models/freelance-vacancies';
import { Label } from '#design-system/label/label';
import { Formats } from '#shared/formats/formats';
import { type ShiftFault, ShiftsValidationStateService } from './shifts-validation-state-service';

const texts: Readonly<Record<ShiftFault, string>> = {
  hasLessThanMinimumOfDays: 'tk.createVacaLTCDates.contractDays.errorNumberOfDaysTooSmall.label',
  hasInvalidHoursPerweek: 'tk.createVacaLTCDates.hoursPerWeekInput.errorSwitchToKnownSchedule.label',
  hasMissingRosterdescription: 'tk.createVacaLTCDates.aboutScheduleTextArea.error',
  hasInvalidBreak: 'tk.createVacaInvalidBreak.error',
  hasOverlappingShifts: 'tk.createVacaOverlappingShift.error',
  hasNoDaysOrShifts: 'tk.noDaysOrShifts.error',
  hasInvalidShiftDuration: 'tk.createVacaInvalidShiftDuration.error',
  hasInvalidNightSlot: 'tk.shared.workSchedules.shiftsForm.slotPassesNoonAfterMidnight',
  hasNightlyShiftPartsOverlapping: 'tk.createVacaNightMeetsDay.error',
};

/** Says what the stepper's last check found, beside the fields in which it can be mended. */
@Component({
  selector: 'brx-shift-faults',
  imports: [Label, TranslatePipe],
  template: `
    <div role="status">
      @for (fault of found(); track fault) {
        <bxs-label status="danger" icon="circle-exclamation">{{ texts[fault] | translate: params() }}</bxs-label>
      }
    </div>
  `,
  styles: `
    /* Nothing to say takes no room. */
    :host:has(div:empty) {
      position: absolute;
    }

    div {
      display: grid;
      gap: var(--space-2);
    }
  `,
})
export class ShiftFaults {
  private readonly formats = inject(Formats);
  private readonly states = inject(ShiftsValidationStateService);

  /** Which of them can be mended here. */
  readonly of = input.required<readonly ShiftFault[]>();
  readonly limits$ = input.required<Observable<Partial<ApiStableLimits & ApiUnstableLimits>>>();

  protected readonly texts = texts;
  private readonly found$ = toObservable(this.of).pipe(
    switchMap((names) => combineLatest(names.map((name) => this.states.getValidationStateForInput(name)))),
    map((states) => this.of().filter((_, index) => states[index])),
    shareReplay({ bufferSize: 1, refCount: true }),
  );
  protected readonly found = toSignal(this.found$, { initialValue: [] });
  /** Only for the words of a fault: without one they need no request. */
  private readonly limits = toSignal(
    this.found$.pipe(
      filter((found) => found.length > 0),
      switchMap(() => this.limits$()),
    ),
  );
  protected readonly params = computed(() => {
    const { minBreakDuration, minSlotDuration, maxSlotDuration, minDays, minMinutesPerWeek = 0 } = this.limits() ?? {};
    return {
      minimumBreakMinutes: minBreakDuration,
      minSlotDuration: this.formats.duration(minSlotDuration),
      maxSlotDuration: this.formats.duration(maxSlotDuration),
      minimumDays: minDays,
      hoursperweek: minMinutesPerWeek / 60,
    };
  });
}
