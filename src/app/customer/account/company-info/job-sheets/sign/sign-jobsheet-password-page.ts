import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { JobSheet } from '#core/models/job-sheet';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { OAuthScope } from '#core/session/oauth-scope';
import { succeed } from '#core/transport/refusal';
import { Flow } from '#shared/flows/flow';
import { JobSheetStep } from '../job-sheet-step';
import { SignJobsheetController } from './sign-jobsheet-controller';

/** The last step of signing a job sheet: the customer logs in once more. */
@Component({
  selector: 'brx-sign-jobsheet-password',
  imports: [JobSheetStep, TranslatePipe],
  template: `
    <brx-job-sheet-step
      canContinue
      [page]="this"
      [heading]="'createsfx.signjobsheetpassword.title' | translate"
      [progress]="90"
      [leaving]="signing()"
      (next)="signJobsheet()"
      (exit)="flow.cancel()"
    >
      <p>{{ 'createsfx.signjobsheetpassword.descr' | translate }}</p>
    </brx-job-sheet-step>
  `,
})
export class SignJobsheetPasswordPage extends BasePage {
  readonly screenName = 'Sign-jobsheet-password';
  override readonly ctrl = inject(SignJobsheetController);
  protected readonly flow = inject(Flow);

  readonly jobSheet = input.required<JobSheet>();
  readonly signing = action();

  signJobsheet(): Promise<void> {
    return this.signing.run(
      () => this.signWithPermission(),
      (isSigned) => {
        if (!isSigned) return;
        void this.ctrl.showToast('createsfx.jobsheet.signed', true);
        return this.flow.cancel();
      },
    );
  }

  private signWithPermission(): Promise<boolean> {
    return this.authenticationService.withElevatedPermissions(OAuthScope.CustomerElevated, 'signJobsheet', async () =>
      // The step before has asked for the declaration.
      succeed(await this.ctrl.signJobsheet(this.jobSheet(), true)),
    );
  }
}
