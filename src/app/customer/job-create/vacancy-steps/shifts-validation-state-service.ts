import { Injectable } from '@angular/core';
import { BehaviorSubject, distinctUntilChanged, map, type Observable } from 'rxjs';

/** What can be wrong with the hours of a vacancy. */
export type ShiftFault =
  | 'hasOverlappingShifts'
  | 'hasInvalidBreak'
  | 'hasInvalidShiftDuration'
  | 'hasInvalidNightSlot'
  | 'hasNightlyShiftPartsOverlapping'
  | 'hasLessThanMinimumOfDays'
  | 'hasNoDaysOrShifts'
  | 'hasInvalidHoursPerweek'
  | 'hasMissingRosterdescription';

/** Tells the steps of one stepper what the last check found, so that they say it where it is. */
@Injectable()
export class ShiftsValidationStateService {
  private readonly invalid$$ = new BehaviorSubject<readonly ShiftFault[]>([]);

  updateInvalidInputs(names: readonly ShiftFault[]): void {
    this.invalid$$.next(names);
  }

  getValidationStateForInput(name: ShiftFault): Observable<boolean> {
    return this.invalid$$.pipe(
      map((names) => names.includes(name)),
      distinctUntilChanged(),
    );
  }
}
