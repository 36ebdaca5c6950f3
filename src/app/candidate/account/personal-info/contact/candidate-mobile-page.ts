/*
 * Changes a mobile number in two steps: a code is requested for the number, and the number is
 * stored once that code is accepted. The phone number and country signals are bound to the input,
 * which is locked while isVerifying is true, so the code is checked against the number it was sent
 * to. requestVerificationCode serves both the first sending and every repeat, and
 * verifyCodeChanged runs as the code boxes change. The candidate is read straight from the service
 * here, both to fill the form and to find out whether a number has already been stored.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { getParsedPhoneNumber, isValidPhoneNumber } from '#core/common/identity/phone-numbers';
import { quietly } from '#core/errors/quietly';
import { Candidate } from '#core/models/candidate';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Once } from '#core/transport/once';
import { succeed } from '#core/transport/refusal';
import { CandidateService } from '#core/user/candidate-service';
import { Button } from '#design-system/button/button';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { MobileNumber, toInternationalNumber } from '#shared/account/settings/mobile-number';
import { RecaptchaService } from '#shared/forms/recaptcha/recaptcha-service';
import { RecaptchaTermsAndPolicyComponent } from '#shared/forms/recaptcha/recaptcha-terms-and-policy';
import { SmsCodeVerifierComponent } from '#shared/forms/sms-code-verifier';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** A new mobile number counts once the code that was sent there is right. */
@Component({
  selector: 'brx-settings-candidate-mobile',
  imports: [
    Button,
    MobileNumber,
    RecaptchaTermsAndPolicyComponent,
    ScreenFrame,
    SmsCodeVerifierComponent,
    TranslatePipe,
  ],
  template: `
    <brx-screen [page]="this" [heading]="'settings.mobile number' | translate">
      <brx-mobile-number [disabled]="isVerifying()" [(number)]="phoneNumber" [(country)]="countryCode" />
      @if (isVerifying()) {
        <section class="card fields">
          <h2>{{ 'tk.registrationLinkLoginsCheckMail.verifCode' | translate }}</h2>
          <!-- Each try begins with empty boxes: a code is checked as soon as all are filled. -->
          @for (attempt of [attempts()]; track attempt) {
            <brx-sms-code-verifier [amountOfFields]="5" (changeCode)="verifyCodeChanged($event)" />
          }
          <p class="soft">{{ 'settings.mobile.infoMessageResendSms' | translate }}</p>
          <bxs-button class="secondary outline" [loading]="requesting()" (click)="requestVerificationCode()">
            {{ 'settings.reaskverifphone' | translate }}
          </bxs-button>
        </section>
      }
      <brx-recaptcha-terms-and-policy />
      @if (!isVerifying()) {
        <bxs-button
          footer
          expand="block"
          [hidden]="phoneNumber() === verifiedNumber()"
          [disabled]="!canRequest()"
          [loading]="requesting()"
          (click)="requestVerificationCode()"
        >
          {{ 'settings.reaskverifphone' | translate }}
        </bxs-button>
      }
    </brx-screen>
  `,
})
export class CandidateMobilePage extends BasePage {
  readonly screenName = 'settings-mobile';
  override readonly route = CandidateRoutes.mobile;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly alertService = inject(BrxAlertService);
  private readonly candidateService = inject(CandidateService);
  private readonly once = inject(Once);
  private readonly recaptchaService = inject(RecaptchaService);

  readonly phoneNumber = signal('');
  readonly countryCode = signal('');
  /** A code has been sent and is waited for. */
  readonly isVerifying = signal(false);
  /**
   * Serves as the key of the one-item loop in the template: when it goes from 1 to 2, Angular
   * drops the old code boxes and creates new ones.
   */
  protected readonly attempts = signal(0);
  readonly requesting = action();
  readonly checking = action();
  /** The number that needs no other code. */
  protected readonly verifiedNumber = signal('');
  /**
   * A stored number that isn't confirmed can be requested without an edit, because verifiedNumber
   * is still empty then.
   */
  protected readonly canRequest = computed(
    () => isValidPhoneNumber(this.phoneNumber(), this.countryCode()) && this.phoneNumber() !== this.verifiedNumber(),
  );

  protected override async brxGetData(): Promise<void> {
    // Loading again would replace a number that is being typed.
    if (this.loaded()) return;
    const candidate = await this.readCandidate();
    // The country of the phone comes first, as it can differ from the one the candidate lives in.
    const country = candidate.countryphone || candidate.country;
    this.countryCode.set(country);
    this.phoneNumber.set(toInternationalNumber(candidate.phone, country));
    // Copied from the signal, not from the raw answer: the two are compared as plain strings and
    // must be written the same way.
    if (candidate.isPhoneOk()) this.verifiedNumber.set(this.phoneNumber());
  }

  requestVerificationCode(): Promise<void> {
    return this.requesting.run(
      async () => {
        // Asked for on every call, because a reCAPTCHA token is good for a single check and
        // expires soon.
        const challenge = await this.recaptchaService.execute('candidateSendSmsCode');
        const { id } = this.ctrl.candidate;
        return firstValueFrom(
          this.candidateService.requestSmsVerificationCodeUnitrail(id, this.countryCode(), this.number(), challenge),
        );
      },
      async ({ success }) => {
        // A refusal leaves the state alone: the first time the number stays open for editing, and
        // after a repeat the boxes for the earlier code remain.
        if (!success) return this.alertService.alertOk(this._('mobilephone.unabletoupdate'));
        this.isVerifying.set(true);
        // Also counts a repeated sending, so digits typed from the earlier code disappear.
        this.attempts.update((count) => count + 1);
        void this.ctrl.showToast('settings.verificationcodesent', true);
      },
    );
  }

  async verifyCodeChanged(code: string | null): Promise<void> {
    // An empty code is nothing to check, and while one check is running a further change must not
    // start another.
    if (!code || this.checking()) return;
    // Declared outside, as it is set in the first step of run and read both in the second and
    // after it.
    let isRight = false;
    await this.checking.run(
      async () => {
        const { id } = this.ctrl.candidate;
        // A code serves once.
        const { success } = await this.once.change(
          ['mobile number', this.phoneNumber()],
          () => this.candidateService.updateMobilePhoneNumber(id, this.countryCode(), this.number(), code),
          async () => (await this.isConfirmed(this.phoneNumber())) && { success: true },
        );
        // The login tells the number too.
        if (success) await quietly(this.authenticationService.refreshToken());
        // Set last, after the token has been refreshed, and false unless the number was accepted.
        isRight = success;
      },
      () => {
        if (!isRight) {
          // Not waited for: the next code may be complete before the alert has faded.
          void this.alertService.alertOk(this._('settings.Code is incorrect'));
          return;
        }
        return this.ctrl.saved(this);
      },
    );
    // Also reached when the check came back without an answer, so the same code can't linger in
    // the boxes.
    if (!isRight) this.attempts.update((count) => count + 1);
  }

  private async isConfirmed(number: string): Promise<boolean> {
    // Reads the server's state and not the controller's, which may still hold the old number.
    const candidate = await this.readCandidate();
    // Being confirmed isn't enough, since that may be true of the previous number: the stored one
    // must also equal the new one, with both in international form.
    return !!candidate.isPhoneOk() && toInternationalNumber(candidate.phone, this.countryCode()) === number;
  }

  private async readCandidate(): Promise<Candidate> {
    // Wrapped in the model because the callers need its isPhoneOk().
    return new Candidate(succeed(await this.candidateService.getCandidate()).candidate);
  }

  /** As the server stores it. */
  private number(): string {
    // Used for the request and for the update, so both name the number alike. The form is E.164,
    // such as +31612345678, with no spaces; if the number can't be parsed, the text goes out as
    // typed.
    return getParsedPhoneNumber(this.phoneNumber(), this.countryCode()).number?.e164 ?? this.phoneNumber();
  }
}
