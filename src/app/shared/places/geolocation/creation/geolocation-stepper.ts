import { inject, Injectable, InjectionToken, type OnDestroy, type Type } from '@angular/core';
import { defer, map, type Observable, startWith, Subject, takeUntil } from 'rxjs';
import type { GeolocationResult } from './geolocation-records';

export interface GeolocationStep {
  readonly component: Type<unknown>;
  isValid: boolean;
}

export interface ShownStep {
  readonly stepNumber: number;
  readonly component: Type<unknown>;
  readonly validStepsAmount: number;
}

export const GeolocationSteps = new InjectionToken<readonly GeolocationStep[]>('GeolocationSteps');

/** Leads through the steps of one address widget and brings out its result. */
@Injectable()
export class GeolocationStepper implements OnDestroy {
  private readonly steps = inject(GeolocationSteps);
  private readonly announced$ = new Subject<void>();
  private readonly result$ = new Subject<GeolocationResult>();

  /** Counted from 1. */
  activeStepNumber = 1;
  readonly destroy$ = new Subject<void>();
  /** The result, at most once. Ends without one when the user cancels. */
  readonly complete$ = this.result$.asObservable();

  /** The step on screen. Each announcement shows its component anew. */
  readonly step$: Observable<ShownStep> = defer(() => this.announced$.pipe(startWith(undefined))).pipe(
    map(() => ({
      stepNumber: this.activeStepNumber,
      component: this.steps[this.activeStepNumber - 1].component,
      validStepsAmount: this.steps.filter(({ isValid }) => isValid).length,
    })),
    takeUntil(this.destroy$),
  );

  goNext(): void {
    this.moveBy(1);
    this.announced$.next();
  }

  goBack(): void {
    this.moveBy(-1);
    this.announced$.next();
  }

  moveBy(steps: number): void {
    this.activeStepNumber = Math.min(Math.max(this.activeStepNumber + steps, 1), this.steps.length);
  }

  validateCurrentStep(isValid: boolean): void {
    this.steps[this.activeStepNumber - 1].isValid = isValid;
  }

  complete(result: GeolocationResult): void {
    this.result$.next(result);
    this.result$.complete();
  }

  cancel(): void {
    this.result$.complete();
  }

  ngOnDestroy(): void {
    this.destroy$.next();
    this.destroy$.complete();
    this.result$.complete();
  }
}
