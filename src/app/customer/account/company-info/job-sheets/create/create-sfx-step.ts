import { Component, input } from '@angular/core';
import { JobSheetStep } from '../job-sheet-step';
import type { CreateSfxStepBase } from './create-sfx-step-base';

/** What all steps of a new job sheet have around their content. */
@Component({
  selector: 'brx-create-sfx-step',
  imports: [JobSheetStep],
  template: `
    <brx-job-sheet-step
      [page]="step()"
      [heading]="heading()"
      [progress]="step().sfxFlow.getProgressBarValue(step().stepKeyType)"
      [canContinue]="step().canContinue() && !secondsLeft()"
      [secondsLeft]="secondsLeft()"
      [leaving]="step().leaving()"
      (next)="step().goToNextStep()"
      (exit)="step().exitFlow()"
    >
      <ng-content />
    </brx-job-sheet-step>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class CreateSfxStep {
  /** The step itself: `[step]="this"`. */
  readonly step = input.required<CreateSfxStepBase>();
  /** Already translated. */
  readonly heading = input.required<string>();
  readonly secondsLeft = input(0);
}
