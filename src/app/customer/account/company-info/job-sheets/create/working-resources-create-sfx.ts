import { Component, computed } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CreateSfxStep } from './create-sfx-step';
import { WorkDetails } from './work-details';
import { WorkDetailsStep } from './work-details-step';

/** What people work with. */
@Component({
  selector: 'brx-working-resources-create-sfx',
  imports: [CreateSfxStep, TranslatePipe, WorkDetails],
  template: `
    <brx-create-sfx-step [step]="this" [heading]="'createsfx.workingresources.touse' | translate">
      <brx-work-details open [step]="this" />
    </brx-create-sfx-step>
  `,
})
export class WorkingResourcesCreateSfx extends WorkDetailsStep {
  readonly stepKeyType = 'working-resources';
  readonly result = computed(() => ({ workingResourceIds: this.chosenIds(), workingResourceOther: this.otherText() }));

  protected read(subfunctionId: number) {
    return this.subfunctionCtrl.getWorkingResources(subfunctionId);
  }
}
