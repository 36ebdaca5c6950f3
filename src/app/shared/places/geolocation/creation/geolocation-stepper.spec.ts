import { TestBed } from '@angular/core/testing';
import type { GeolocationResult } from './geolocation-records';
import { GeolocationStepper, GeolocationSteps } from './geolocation-stepper';

class Step {}

function makeStepper(): GeolocationStepper {
  const steps = [1, 2, 3].map(() => ({ component: Step, isValid: false }));
  TestBed.configureTestingModule({ providers: [GeolocationStepper, { provide: GeolocationSteps, useValue: steps }] });
  return TestBed.inject(GeolocationStepper);
}

it('stays within its steps and announces each move, also one that leads nowhere', () => {
  const stepper = makeStepper();
  const shown: number[][] = [];
  stepper.step$.subscribe(({ stepNumber, validStepsAmount }) => shown.push([stepNumber, validStepsAmount]));
  stepper.goBack();
  stepper.validateCurrentStep(true);
  stepper.goNext();
  stepper.moveBy(5);
  stepper.goNext();
  expect(shown).toEqual([[1, 0], [1, 0], [2, 1], [3, 1]]); // prettier-ignore
});

it('has one result at most', () => {
  const stepper = makeStepper();
  const results: unknown[] = [];
  stepper.complete$.subscribe({ next: (result) => results.push(result), complete: () => results.push('end') });
  const result = { hash: 'a' } as GeolocationResult;
  stepper.complete(result);
  stepper.complete(result);
  stepper.cancel();
  expect(results).toEqual([result, 'end']);
});
