import { Directive, inject, signal } from '@angular/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import type { BaseController } from '#core/pages/base-controller';
import { BasePage } from '#core/pages/base-page';
import { AppTranslateService } from '#core/texts/app-translate-service';

/** Mails a link with which people choose a new password. The app itself never sees one. */
@Directive()
export abstract class PasswordResetPage extends BasePage {
  abstract override readonly ctrl: BaseController;
  protected readonly brxAlertService = inject(BrxAlertService);
  private readonly translateService = inject(AppTranslateService);

  readonly mailIsSent = signal(false);
  readonly sending = action();

  protected abstract getEmail(): string;
  /** Gives false if people can have no mail, and have been told so. */
  protected abstract requestMail(): Promise<boolean>;

  sendResetPassword(): Promise<void> {
    return this.sending.run(
      () => this.requestMail(),
      (isSent) => {
        if (!isSent) return;
        this.mailIsSent.set(true);
        void this.brxAlertService.alertOk(
          this.translateService.translate('desktop.login.resetPasswordCheckInbox', { email: this.getEmail() }),
        );
      },
    );
  }
}
