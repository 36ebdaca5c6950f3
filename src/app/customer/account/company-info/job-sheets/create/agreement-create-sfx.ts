import { Component, computed, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { CreateSfxStep } from './create-sfx-step';
import { CreateSfxStepBase } from './create-sfx-step-base';

/** What the customer declares before the sheet is sent. */
@Component({
  selector: 'brx-agreement-create-sfx',
  imports: [Checkbox, CreateSfxStep, TranslatePipe],
  template: `
    <brx-create-sfx-step [step]="this" [heading]="'createsfx.agreement.employeeactivity' | translate">
      <p>{{ 'createsfx.agreement.pleaseagree' | translate }}</p>
      <section class="card">
        <bxs-checkbox
          id="chkAgreeTasksCorrect"
          [text]="'createsfx.agreement.declaretasks' | translate"
          [value]="agreeTasksAreCorrect()"
          (valueChanged)="agreeTasksAreCorrect.set(!!$event)"
        />
        <bxs-checkbox
          id="chkAgreeDataCorrect"
          [text]="'createsfx.agreement.declaredata' | translate"
          [value]="agreeDataIsCorrect()"
          (valueChanged)="agreeDataIsCorrect.set(!!$event)"
        />
      </section>
    </brx-create-sfx-step>
  `,
  styles: `
    section {
      display: grid;
      gap: var(--space-4);
    }
  `,
})
export class AgreementCreateSfx extends CreateSfxStepBase {
  readonly stepKeyType = 'agreement';
  readonly agreeTasksAreCorrect = signal(false);
  readonly agreeDataIsCorrect = signal(false);
  readonly isValid = computed(() => this.agreeTasksAreCorrect() && this.agreeDataIsCorrect());
  readonly result = computed(() => ({
    agreeDataIsCorrect: this.agreeDataIsCorrect(),
    agreeTasksAreCorrect: this.agreeTasksAreCorrect(),
  }));
}
