import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BasePage } from '#core/pages/base-page';
import { Picture } from '#design-system/picture/picture';
import { CustomerSubfunctionController } from '../customer-subfunction-controller';
import { JobSheetStep } from '../job-sheet-step';
import { CreateSfxFlow } from './create-sfx-flow';
import type { CreateSfxStepOptions } from './create-sfx-types';

/** The sheet is on its way, and what comes next. */
@Component({
  selector: 'brx-success-create-sfx',
  imports: [JobSheetStep, Picture, TranslatePipe],
  template: `
    <brx-job-sheet-step
      isLast
      canContinue
      [page]="this"
      [heading]="'createsfx.success.title' | translate"
      [progress]="100"
      (next)="goBack()"
    >
      <section class="card message">
        <bxs-picture path="assets/images/icon-add-jobsheet.svg" />
        @if (options()?.contactByBackOffice) {
          <p>{{ 'createsfx.success.contact' | translate }}</p>
        } @else {
          <p>{{ 'createsfx.success.descr' | translate }}</p>
        }
      </section>
    </brx-job-sheet-step>
  `,
})
export class SuccessCreateSfx extends BasePage {
  readonly screenName = 'account-customer-create-sfx';
  override readonly ctrl = inject(CustomerSubfunctionController);
  private readonly sfxFlow = inject(CreateSfxFlow);
  readonly options = input<CreateSfxStepOptions>();

  /** Nothing can be changed any more, so every way leads out. */
  override goBack(): Promise<void> {
    return this.sfxFlow.finish();
  }
}
