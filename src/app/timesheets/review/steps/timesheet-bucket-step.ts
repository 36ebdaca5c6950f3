import { Directive, inject, output, type Type } from '@angular/core';
import { BrxApp } from '#core/app-context/brx-app';
import { SharedTimesheetBucketService } from '../shared-timesheet-bucket-service';

/** What people ask for in a review, and for which of the expenses. */
export interface TimesheetBucketAction {
  readonly type:
    | 'confirm'
    | 'decline'
    | 'edit-hours'
    | 'edit-expense'
    | 'dispute-expense'
    | 'reset-expense'
    | 'open-candidate-review';
  readonly data?: number;
}

/** The side that reviews the day. */
export type TimesheetUser = 'candidate' | 'customer';

/** One thing to look at in a review. It writes to the review itself, and leaves to the screen what opens another. */
@Directive()
export abstract class TimesheetBucketStep {
  readonly componentEventEmitted = output<TimesheetBucketAction>();
  protected readonly bucket = inject(SharedTimesheetBucketService);
  protected readonly user: TimesheetUser = inject(BrxApp).customer ? 'customer' : 'candidate';
}

export interface TimesheetFlow {
  readonly steps: readonly Type<TimesheetBucketStep>[];
}
