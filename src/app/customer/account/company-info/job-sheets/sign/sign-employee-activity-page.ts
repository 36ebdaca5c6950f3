import { Component, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { JobSheet } from '#core/models/job-sheet';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Flow } from '#shared/flows/flow';
import { JobSheetStep } from '../job-sheet-step';
import { SignJobsheetController } from './sign-jobsheet-controller';
import { SignJobsheetPasswordPage } from './sign-jobsheet-password-page';

/** What the customer declares about the work. */
@Component({
  selector: 'brx-sign-employee-activity',
  imports: [Checkbox, JobSheetStep, TranslatePipe],
  template: `
    <brx-job-sheet-step
      [page]="this"
      [heading]="'createsfx.employeeactivity.title' | translate"
      [progress]="60"
      [canContinue]="agreeEmployeesNoOtherTasks() && agreeDataIsCorrect()"
      [leaving]="signing()"
      (next)="goToNextStep()"
      (exit)="flow.cancel()"
    >
      <p>{{ 'createsfx.employeeactivity.descr' | translate }}</p>
      <section class="card">
        <bxs-checkbox
          [text]="'createsfx.agreement.declaretasks' | translate"
          [value]="agreeEmployeesNoOtherTasks()"
          (valueChanged)="agreeEmployeesNoOtherTasks.set(!!$event)"
        />
        <bxs-checkbox
          [text]="'createsfx.agreement.declaredata' | translate"
          [value]="agreeDataIsCorrect()"
          (valueChanged)="agreeDataIsCorrect.set(!!$event)"
        />
      </section>
    </brx-job-sheet-step>
  `,
  styles: `
    section {
      display: grid;
      gap: var(--space-4);
    }
  `,
})
export class SignEmployeeActivityPage extends BasePage {
  readonly screenName = 'Sign-employee-activity';
  override readonly ctrl = inject(SignJobsheetController);
  protected readonly flow = inject(Flow);

  readonly jobSheet = input.required<JobSheet>();
  readonly signing = action();
  readonly agreeEmployeesNoOtherTasks = signal(false);
  readonly agreeDataIsCorrect = signal(false);

  goToNextStep(): Promise<void> {
    if (this.features['passwordrequiredtosignjobsheet'])
      return this.flow.push(SignJobsheetPasswordPage, { jobSheet: this.jobSheet() });
    return this.signing.run(
      () => this.ctrl.signJobsheet(this.jobSheet(), this.agreeEmployeesNoOtherTasks()),
      () => {
        void this.ctrl.showToast('createsfx.jobsheet.signed', true);
        return this.flow.cancel();
      },
    );
  }
}
