import { Directive, effect, inject, input, untracked, ViewContainerRef } from '@angular/core';
import type { ShownStep } from './geolocation-stepper';

/** Makes the component of a step anew each time the step is announced. */
@Directive({ selector: '[stepperComponentLoader]' })
export class StepperComponentLoader {
  readonly step = input<ShownStep | undefined>(undefined, { alias: 'stepperComponentLoader' });

  constructor() {
    const container = inject(ViewContainerRef);
    effect(() => {
      const step = this.step();
      untracked(() => {
        container.clear();
        if (step) container.createComponent(step.component);
      });
    });
  }
}
