import type { Injector } from '@angular/core';
import { combineLatest, map, type Observable, of, switchMap } from 'rxjs';
import type { ApiFreelanceSubfunction } from '#api/core/models/references';
import type { ApiSlotLimits, ApiStableLimits, ApiUnstableLimits } from '#api/fr/models/freelance-vacancies';
import {
  hasEmptyParts,
  hasIncompleteParts,
  hasInvalidBreaks,
  hasNightSlotAfterLimit,
  hasNoDays,
  hasOvernightOverlap,
  hasOverlappingParts,
  hasPartsLongerThan,
  hasPartsShorterThan,
  isOutsideLimits,
  isPeriodShorterThan,
} from '#domain/jobs/shift-checks';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { BlanketJobStateService } from '#domain/vacancies/job-states/blanket-job-state-service';
import { FixedJobStateService } from '#domain/vacancies/job-states/fixed-job-state-service';
import { FreelanceJobStateService } from '#domain/vacancies/job-states/freelance-job-state-service';
import {
  type BlanketJobState,
  type FixedJobState,
  isStableBlanketJobState,
  isUnstableBlanketJobState,
} from '#domain/vacancies/job-states/job-states';
import { SharedVacancyBlanketStableFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-blanket-stable-freelance-service';
import { SharedVacancyBlanketUnstableFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-blanket-unstable-freelance-service';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import { isSubfunctionWithFeePerHour, SelectedSubfunctionService } from '../information/selected-subfunction-service';
import { type ShiftFault, ShiftsValidationStateService } from './shifts-validation-state-service';

interface Finding {
  readonly isValid: boolean;
  /** What the customer is told of it, where it can be mended. Without them nothing new is known. */
  readonly faults?: Partial<Record<ShiftFault, boolean>>;
}

type Days = Parameters<typeof hasOverlappingParts>[0];

const shortestRange = 7;

function isShortBlanketRange({ start, end }: BlanketJobState, minimum = shortestRange): boolean {
  return !start || !end || isPeriodShorterThan(start, end, minimum);
}

function findSlotFaults(days: Days, limits: ApiSlotLimits) {
  const hasOverlappingShifts = hasOverlappingParts(days);
  return {
    hasOverlappingShifts,
    hasInvalidBreak: !hasOverlappingShifts && hasInvalidBreaks(days, limits.minBreakDuration),
    hasInvalidShiftDuration:
      hasEmptyParts(days) ||
      hasPartsShorterThan(days, limits.minSlotDuration) ||
      hasPartsLongerThan(days, limits.maxSlotDuration),
  };
}

const hasNone = (faults: object) => !Object.values(faults).some(Boolean);

export function validateFixedShifts({ shifts, amountOfCandidates }: FixedJobState, limits: ApiSlotLimits): Finding {
  if (!shifts) return { isValid: false };
  const faults = {
    ...findSlotFaults(shifts, limits),
    hasInvalidNightSlot: hasNightSlotAfterLimit(shifts),
    hasNightlyShiftPartsOverlapping: hasOvernightOverlap(shifts),
  };
  const isComplete = Number(amountOfCandidates) > 0 && !hasNoDays(shifts) && !hasIncompleteParts(shifts);
  return { faults, isValid: isComplete && hasNone(faults) };
}

export function validateStableBlanketRoster(job: BlanketJobState, limits: ApiStableLimits): Finding {
  const { days = [] } = job;
  const faults = {
    ...findSlotFaults(days, limits),
    hasLessThanMinimumOfDays: isShortBlanketRange(job, limits.minDays),
    hasNoDaysOrShifts: hasNoDays(days) || hasIncompleteParts(days),
  };
  return { faults, isValid: hasNone(faults) };
}

export function validateUnstableBlanketRoster(job: BlanketJobState, limits: ApiUnstableLimits): Finding {
  const { shiftConfig, hoursPerWeek = 0, rosterDescription, startHour } = job;
  if (!shiftConfig) return { isValid: false };
  const most = shiftConfig.maxRosterHours ?? Infinity;
  const faults = {
    hasInvalidHoursPerweek: isOutsideLimits(hoursPerWeek, limits.minMinutesPerWeek / 60, most),
    hasLessThanMinimumOfDays: isShortBlanketRange(job, limits.minDays),
    hasMissingRosterdescription: !rosterDescription,
  };
  return { faults, isValid: startHour !== undefined && hasNone(faults) };
}

export function areDatesChosen(injector: Injector): Observable<boolean> {
  return combineLatest([
    injector.get(BaseJobStateService).job$,
    injector.get(FixedJobStateService).job$,
    injector.get(BlanketJobStateService).job$,
  ]).pipe(
    map(([{ jobType }, { shifts }, blanket]) =>
      jobType === 'fixed' ? !!shifts?.length : jobType === 'blanket' && !isShortBlanketRange(blanket),
    ),
  );
}

export function areShiftsValid(injector: Injector): Observable<boolean> {
  return injector.get(BaseJobStateService).job$.pipe(
    switchMap(({ jobType }) => (jobType === 'fixed' ? checkFixedShifts(injector) : checkRoster(injector))),
    map(({ faults, isValid }) => {
      if (faults) updateShiftValidationFlags(injector, faults);
      return isValid;
    }),
  );
}

function updateShiftValidationFlags(injector: Injector, faults: NonNullable<Finding['faults']>): void {
  const names = Object.keys(faults) as ShiftFault[];
  injector.get(ShiftsValidationStateService).updateInvalidInputs(names.filter((name) => faults[name]));
}

function checkFixedShifts(injector: Injector): Observable<Finding> {
  const limits$ = injector.get(SharedVacancyFixedFreelanceService).fetchFixedFreelanceVacancyConfig();
  return combineLatest([injector.get(FixedJobStateService).job$, limits$]).pipe(
    map(([job, limits]) => validateFixedShifts(job, limits)),
  );
}

function checkRoster(injector: Injector): Observable<Finding> {
  const stable = injector.get(SharedVacancyBlanketStableFreelanceService);
  const unstable = injector.get(SharedVacancyBlanketUnstableFreelanceService);
  return injector.get(BlanketJobStateService).job$.pipe(
    switchMap((job) => {
      if (!(Number(job.amountOfPeople) > 0)) return of({ isValid: false });
      if (isStableBlanketJobState(job))
        return stable
          .fetchBlanketStableFreelanceVacancyConfig()
          .pipe(map((limits) => validateStableBlanketRoster(job, limits)));
      if (isUnstableBlanketJobState(job))
        return unstable
          .fetchBlanketUnstableFreelanceVacancyConfig()
          .pipe(map((limits) => validateUnstableBlanketRoster(job, limits)));
      return of({ isValid: false });
    }),
  );
}

/** The bounds themselves are allowed. Some work has no upper one. */
export function isFeeWithinBounds(fee: number, work?: ApiFreelanceSubfunction): boolean {
  return !!work && fee >= work.minimumFeePerHour && fee <= (work.maximumFeePerHour || Infinity);
}

export function isFeeAllowed(injector: Injector): Observable<boolean> {
  const { subfunctionId } = injector.get(BaseJobStateService).getJobSnapshot();
  const { wagePerHour = 0 } = injector.get(FreelanceJobStateService).getJobSnapshot();
  return injector
    .get(SelectedSubfunctionService)
    .selectedSubFunction$$.pipe(
      map(
        (work) =>
          isSubfunctionWithFeePerHour(work) && work.id === subfunctionId && isFeeWithinBounds(wagePerHour, work),
      ),
    );
}

export function areTermsAccepted(injector: Injector): Observable<boolean> {
  return injector.get(BaseJobStateService).job$.pipe(map((job) => job.termsAndConditionsAccepted === true));
}
