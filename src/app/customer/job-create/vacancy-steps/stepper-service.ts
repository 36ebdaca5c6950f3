import { inject, Injectable, Injector } from '@angular/core';
import { BehaviorSubject, defer, distinctUntilChanged, filter, map, type Observable, of, switchMap, tap } from 'rxjs';
import { dummyStep, type StepperStep, type StepperStepName } from './stepper-step';

interface Place {
  readonly steps: readonly StepperStep[];
  readonly index: number;
}

const nowhere: Place = { steps: [dummyStep], index: 0 };
const stepAt = ({ steps, index }: Place): StepperStep | undefined => steps[index];

/** The steps of a freelance vacancy, and how far the customer has come. */
@Injectable({ providedIn: 'root' })
export class StepperService {
  private readonly injector = inject(Injector);
  private readonly place$$ = new BehaviorSubject(nowhere);

  readonly currentStepIndex$ = this.follow(({ index }) => index);
  readonly allSteps$ = this.follow(({ steps }) => steps);
  readonly isFirstStep$ = this.follow(({ steps, index }) => !steps[index - 1]);
  /** Nothing once the customer is past the last step. */
  readonly currentStepperComponent$ = this.follow(stepAt);
  /** The progress, of `stepperLength$`. */
  readonly currentStep$ = this.place$$.pipe(
    filter((place) => !!stepAt(place)),
    map((place) => (stepAt(place)?.noNewStep ? place.index - 1 : place.index)),
    distinctUntilChanged(),
  );
  readonly stepperLength$ = this.follow(({ steps }) => steps.filter(({ noNewStep }) => !noNewStep).length);

  getAllSteps(): Observable<readonly StepperStep[]> {
    return this.allSteps$;
  }

  setAllSteps(steps: readonly StepperStep[]): void {
    this.place$$.next({ ...this.place$$.value, steps });
  }

  goToStepByIndex(index: number): void {
    this.place$$.next({ ...this.place$$.value, index });
  }

  goToStepByComponentName(name: StepperStepName): void {
    const index = this.place$$.value.steps.findIndex((step) => step.name === name);
    if (index >= 0) this.goToStepByIndex(index);
    else console.error(`Step ${name} not found in current create job flow`);
  }

  /** Changes with each step, also there and back. */
  get place(): object {
    return this.place$$.value;
  }

  /** Goes on if this step and the next one agree, and this one is still open then. Starts when subscribed to. */
  goToNextStep(): Observable<boolean> {
    return defer(() => {
      const { place } = this;
      const { steps, index } = this.place$$.value;
      return this.executeNextGuard(steps[index]?.nextGuard).pipe(
        filter(Boolean),
        switchMap(() => this.executeBeforeGuard(steps[index + 1]?.beforeGuard)),
        tap((isOpen) => isOpen && place === this.place && this.goToStepByIndex(index + 1)),
      );
    });
  }

  goToPreviousStep(): Observable<void> {
    return defer(() => of(this.goToStepByIndex(this.place$$.value.index - 1)));
  }

  clear(): void {
    this.place$$.next(nowhere);
  }

  executeBeforeGuard(guard: StepperStep['beforeGuard']): Observable<boolean> {
    return guard?.(this.injector) ?? of(true);
  }

  executeNextGuard(guard: StepperStep['nextGuard']): Observable<boolean> {
    return guard?.(this.injector) ?? of(true);
  }

  private follow<T>(read: (place: Place) => T): Observable<T> {
    return this.place$$.pipe(map(read), distinctUntilChanged());
  }
}
