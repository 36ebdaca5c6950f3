import { Component, computed } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CreateSfxStep } from './create-sfx-step';
import { WorkDetails } from './work-details';
import { WorkDetailsStep } from './work-details-step';

/** What people do. */
@Component({
  selector: 'brx-working-tasks-create-sfx',
  imports: [CreateSfxStep, TranslatePipe, WorkDetails],
  template: `
    <brx-create-sfx-step [step]="this" [heading]="'createsfx.workingtasks.todo' | translate">
      <brx-work-details open [step]="this" />
    </brx-create-sfx-step>
  `,
})
export class WorkingTasksCreateSfx extends WorkDetailsStep {
  readonly stepKeyType = 'working-tasks';
  readonly result = computed(() => ({ workingTaskIds: this.chosenIds(), workingTaskOther: this.otherText() }));

  protected read(subfunctionId: number) {
    return this.subfunctionCtrl.getWorkingTasks(subfunctionId);
  }
}
