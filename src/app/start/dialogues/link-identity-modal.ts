import { Component, DestroyRef, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { quietly } from '#core/errors/quietly';
import { ActiveViews, type ActiveView } from '#core/navigation/active-views';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { ScreenStack } from '#core/navigation/screen-stack';
import { action } from '#core/pages/action';
import { AuthenticationService } from '#core/session/authentication-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Once } from '#core/transport/once';
import { demandSuccess } from '#core/transport/refusal';
import { CandidateService } from '#core/user/candidate-service';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { StartService } from '#domain/start/start-service';
import { SmsCodeVerifierComponent } from '#shared/forms/sms-code-verifier';
import { BaseModal } from '#shared/dialogs/base-modal';
import { PageHeader } from '#shared/frame/page-header/page-header';
import { MessageScreen } from '#shared/frame/message-screen/message-screen';

const verificationCodeLength = 5;

/** Somebody signed in with a new login and is known by e-mail: a code from that mailbox joins the two. */
@Component({
  selector: 'brx-link-identity',
  imports: [Alert, Button, MessageScreen, PageHeader, Picture, SmsCodeVerifierComponent, TranslatePipe],
  templateUrl: './link-identity-modal.html',
})
export class LinkIdentityModal extends BaseModal implements ActiveView {
  readonly screenName = 'Link-identity';
  readonly stack = inject(ScreenStack);
  /** It is no screen of the router. */
  readonly visit = -1;
  private readonly alertService = inject(BrxAlertService);
  private readonly authenticationService = inject(AuthenticationService);
  private readonly candidateService = inject(CandidateService);
  private readonly once = inject(Once);
  private readonly startService = inject(StartService);
  private readonly translateService = inject(AppTranslateService);

  protected readonly email = this.modalParams.get<string>('email') ?? '';
  protected readonly language = this.modalParams.get<string>('language');
  protected readonly codeLength = verificationCodeLength;
  readonly askForEmailCode = signal(false);
  readonly code = signal<string | null>(null);
  readonly sending = action();

  constructor() {
    super();
    ActiveViews.addView(this);
    inject(DestroyRef).onDestroy(() => ActiveViews.removeView(this));
  }

  /** From the code to the question before it. */
  goBack(): void {
    this.askForEmailCode.set(false);
  }

  /** Mails a code; when that fails, the question before it stays. */
  requestCode(): Promise<void> {
    return this.sending.run(
      async () =>
        demandSuccess(
          await firstValueFrom(this.candidateService.startLinkIdentityCandidateUnitrailByEmail(this.email)),
        ),
      () => this.askForEmailCode.set(true),
    );
  }

  async submitCode(): Promise<void> {
    const code = this.code();
    if (!code) return;
    await this.sending.run(
      () =>
        // A code serves once.
        this.once.change(
          ['login', this.email],
          () => this.candidateService.linkIdentityCandidateUnitrailByEmail(this.email, code, this.language),
          () => this.findLink(),
        ),
      async ({ success }) => {
        if (!success) return this.alertService.alertOk(this.translateService.translate('settings.Code is incorrect'));
        await quietly(this.authenticationService.refreshToken());
        await this.dismiss({ isSuccess: true });
      },
    );
  }

  private async findLink() {
    const { newIdentity } = await firstValueFrom(this.startService.verifyAuthIdentityCandidate());
    return !newIdentity?.needsToLink && { success: true };
  }
}
