import { Component, computed } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CreateSfxStep } from './create-sfx-step';
import { WorkDetails } from './work-details';
import { WorkDetailsStep } from './work-details-step';

/** What people have to look out for, and why we ask. */
@Component({
  selector: 'brx-working-risks-create-sfx',
  imports: [CreateSfxStep, TranslatePipe, WorkDetails],
  template: `
    <brx-create-sfx-step [step]="this" [heading]="'createsfx.risks.title' | translate">
      <p>{{ 'createsfx.risks.why' | translate }}</p>
      <brx-work-details [step]="this" />
    </brx-create-sfx-step>
  `,
})
export class WorkingRisksCreateSfx extends WorkDetailsStep {
  readonly stepKeyType = 'working-risks';
  readonly result = computed(() => ({ workingRiskIds: this.chosenIds() }));

  protected read(subfunctionId: number) {
    return this.subfunctionCtrl.getWorkingRisks(subfunctionId);
  }
}
