import { Component, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Picture } from '#design-system/picture/picture';
import { CreateSfxStep } from './create-sfx-step';
import { CreateSfxStepBase } from './create-sfx-step-base';

/** What a job sheet is for. */
@Component({
  selector: 'brx-get-started-create-sfx',
  imports: [CreateSfxStep, Picture, TranslatePipe],
  template: `
    <brx-create-sfx-step [step]="this" [heading]="'createsfx.getstarted.title' | translate">
      <section class="card message">
        <bxs-picture path="assets/images/icon-add-jobsheet.svg" />
        <p>{{ 'createsfx.getstarted.descr' | translate }}</p>
      </section>
    </brx-create-sfx-step>
  `,
})
export class GetStartedCreateSfx extends CreateSfxStepBase {
  readonly stepKeyType = 'get-started';
  readonly result = signal({});
  readonly isValid = signal(true);
}
