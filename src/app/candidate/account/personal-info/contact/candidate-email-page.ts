/*
 * Supplies the candidate's side of an email change whose steps are driven by the inherited page.
 * startChange asks for a code at the new address, verify sends that code back with the address,
 * and reload reads what is stored afterwards. Beside that, a candidate whose address is
 * unconfirmed can ask for the first mail again, as long as no change has been started. All
 * requests go through the email service with the id of the controller's candidate.
 */
import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { action } from '#core/pages/action';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { CandidateEmailService } from '#domain/account/candidate-email-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { EmailChange } from '#shared/account/settings/email-change';
import { EmailChangePage } from '#shared/account/settings/email-change-page';
import { GroupLoginNote } from '#shared/account/settings/group-login-note';

/** Who hasn't confirmed the address can also have the first mail again, with its link. */
@Component({
  selector: 'brx-settings-email',
  imports: [Alert, Button, EmailChange, GroupLoginNote, TranslatePipe],
  template: `
    <brx-email-change [page]="this" [note]="note">
      @if (hasRequestedResend()) {
        <bxs-alert type="info">{{ 'settings.email.resent' | translate }}</bxs-alert>
      } @else if (!isConfirmed && !isEdited() && !isVerifying()) {
        <section class="card fields">
          <brx-group-login-note>{{ note | translate }}</brx-group-login-note>
          <bxs-button class="secondary outline" [loading]="asking()" (click)="askForFirstMail()">
            {{ 'settings.askverifmail' | translate }}
          </bxs-button>
        </section>
      }
    </brx-email-change>
  `,
})
export class CandidateEmailPage extends EmailChangePage {
  readonly screenName = 'candidate-email';
  override readonly route = CandidateRoutes.personalinfoemail;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly emailService = inject(CandidateEmailService);

  protected readonly note = 'tk.registration.candidate.verifyEmailAddressInfoAlert.text';
  /**
   * Read once when the page is built, so ctrl has to be declared above it. A later reload doesn't
   * change it.
   */
  protected readonly isConfirmed = this.ctrl.candidate.emailOK();
  /**
   * Never set back, so on an open page the button gives way to the notice for good.
   */
  readonly hasRequestedResend = signal(false);
  protected readonly asking = action();
  readonly canStart = () => this.isEdited() && this.isEmailValid();

  constructor() {
    super();
    // Both signals begin with the same address, so the form opens without an edit. A missing
    // address becomes an empty string.
    const { email = '' } = this.ctrl.candidate;
    this.originalEmail.set(email);
    this.email.set(email);
  }

  askForFirstMail(): Promise<void> {
    // The flag is set in the second step, after the request, so the button stays until then and
    // can be used again if the request fails.
    return this.asking.run(
      () => this.emailService.resendEmailVerification(this.ctrl.candidate.id),
      () => this.hasRequestedResend.set(true),
    );
  }

  protected startChange(email: string) {
    return this.emailService.startEmailVerification(this.ctrl.candidate.id, email);
  }

  /** To the new address, which the server doesn't know before its code is right. */
  protected sendAgain() {
    return this.startChange(this.email());
  }

  protected verify(code: string, email: string) {
    // The address goes along with the code, as startChange has not stored it.
    return this.emailService.updateEmail(this.ctrl.candidate.id, code, email);
  }

  protected async reload() {
    await this.ctrl.getCandidate();
    // Taken from the controller only after the refresh. The result is the address if it is
    // confirmed and false if it is not, so a caller can't mistake an unconfirmed one for done.
    const { candidate } = this.ctrl;
    return candidate.emailOK() && candidate.email;
  }
}
