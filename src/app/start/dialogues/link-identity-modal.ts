import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { ErrorService } from '../../core/errors/error-service';
import { BrxAlertService } from '../../core/navigation/brx-alert-service';
import { AuthenticationService } from '../../core/session/authentication-service';
import { AppTranslateService } from '../../core/texts/app-translate-service';
import { isReportableError } from '../../core/transport/client-api-error';
import { CandidateService } from '../../core/user/candidate-service';
import { Alert } from '../../design-system/alert/alert';
import { Button } from '../../design-system/button/button';
import { Picture } from '../../design-system/picture/picture';
import { SmsCodeVerifierComponent } from '../../shared/forms/sms-code-verifier';
import { BaseModal } from '../../shared/dialogs/base-modal';
import { PageHeader } from '../../shared/frame/page-header/page-header';
import { MessageScreen } from '../../shared/frame/message-screen/message-screen';

const verificationCodeLength = 5;

/** Somebody signed in with a new login and is known by e-mail: a code from that mailbox joins the two. */
@Component({
  selector: 'brx-link-identity',
  imports: [Alert, Button, MessageScreen, PageHeader, Picture, SmsCodeVerifierComponent, TranslatePipe],
  templateUrl: './link-identity-modal.html',
})
export class LinkIdentityModal extends BaseModal {
  private readonly alertService = inject(BrxAlertService);
  private readonly authenticationService = inject(AuthenticationService);
  private readonly candidateService = inject(CandidateService);
  private readonly errorService = inject(ErrorService);
  private readonly translateService = inject(AppTranslateService);

  protected readonly email = this.modalParams.get<string>('email') ?? '';
  protected readonly language = this.modalParams.get<string>('language');
  protected readonly codeLength = verificationCodeLength;
  readonly askForEmailCode = signal(false);
  readonly code = signal<string | null>(null);
  readonly isSending = signal(false);

  /** Mails a code; when that fails, the question before it stays. */
  async requestCode(): Promise<void> {
    await this.send(async () => {
      const { success } = await firstValueFrom(
        this.candidateService.startLinkIdentityCandidateUnitrailByEmail(this.email),
      );
      if (success) this.askForEmailCode.set(true);
    }, true);
  }

  async submitCode(): Promise<void> {
    const code = this.code();
    if (!code) return;
    await this.send(async () => {
      const { success } = await firstValueFrom(
        this.candidateService.linkIdentityCandidateUnitrailByEmail(this.email, code, this.language),
      );
      if (!success) return this.alertService.alertOk(this.translateService.translate('settings.Code is incorrect'));
      await this.authenticationService.refreshToken();
      await this.dismiss({ isSuccess: true });
    });
  }

  private async send(request: () => Promise<void>, reportsAll = false): Promise<void> {
    if (this.isSending()) return;
    this.isSending.set(true);
    try {
      await request();
    } catch (error) {
      if (reportsAll || isReportableError(error))
        await this.alertService.alertOk(this.errorService.getErrorMessage(error));
    } finally {
      this.isSending.set(false);
    }
  }
}
