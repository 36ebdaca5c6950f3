import type { Injector, Type } from '@angular/core';
import type { Observable } from 'rxjs';

export const StepperStepName = {
  Dummy: 'Dummy',
  BaseInfo: 'BaseInfo',
  CandidateRequirements: 'CandidateRequirements',
  FixedOrBlanketSelector: 'FixedOrBlanketSelector',
  Shifts: 'Shifts',
  FeePerHour: 'FeePerHour',
  Overview: 'Overview',
} as const;
export type StepperStepName = keyof typeof StepperStepName;

type Check = (injector: Injector) => Observable<boolean>;

export interface StepperStep {
  readonly component?: Type<unknown>;
  readonly titleTranslationKey: string;
  readonly name: StepperStepName;
  /** Switches "Continue". Without it the step is always valid. */
  readonly calculateValidity?: Check;
  /** Asked before somebody comes from the step before. */
  readonly beforeGuard?: Check;
  /** Asked before somebody goes on to the next step. */
  readonly nextGuard?: Check;
  /** It goes on with the step before, and counts as one with it. */
  readonly noNewStep?: boolean;
}

export const dummyStep: StepperStep = { titleTranslationKey: 'dummy', name: StepperStepName.Dummy };
