/*
 * Offers candidates a mail with which to reset their password. The shared component shows the
 * screen, and the inherited page gets two things from here: the mail address to show and the
 * request itself. That request asks the server first whether a reset is possible and sends the
 * mail only after a yes.
 */
import { Component, inject } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { answerOf } from '#core/transport/answer-of';
import { CandidateService } from '#core/user/candidate-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { PasswordReset } from '#shared/account/settings/password-reset';
import { PasswordResetPage } from '#shared/account/settings/password-reset-page';

@Component({
  selector: 'brx-candidate-password',
  imports: [PasswordReset],
  template: `<brx-password-reset [page]="this" note="tk.settings.candidate.resetPasswordInfoAlert.text" />`,
})
export class CandidatePasswordPage extends PasswordResetPage {
  readonly screenName = 'Settings-password';
  override readonly ctrl = inject(AccountCandidateController);
  private readonly candidateService = inject(CandidateService);

  /**
   * A candidate without a mail address gives an empty string, so the result is a string in either
   * case.
   */
  protected getEmail(): string {
    return this.ctrl.candidate.email ?? '';
  }

  protected async requestMail(): Promise<boolean> {
    const { canReset } = await firstValueFrom(this.candidateService.checkOptionsSendUnitrailResetPassword());
    if (canReset) await answerOf(this.candidateService.sendUnitrailResetPassword());
    else
      void this.brxAlertService.alertOk({
        header: this._('tk.password.unabletoreset.title'),
        message: this._('tk.password.unabletoreset.message'),
      });
    // False tells the caller that no mail was requested. The alert is not awaited, so that answer
    // doesn't wait until somebody closes it. If one of the awaited calls fails, the promise
    // rejects and nothing is returned.
    return canReset;
  }
}
